/*
 * Maps a name to an async function that imports one screen module and picks its named export out
 * of it. Importing the table itself loads none of those modules; a loader does so when it is
 * called, and a repeated call gets the module that is already loaded. Nothing is caught here, so a
 * failed import rejects towards the caller. `screen` in `screen.ts` looks up a route's next steps
 * by the loader function itself, so a route has to pass the very function from this table: a new
 * arrow function around it would find no entry. `satisfies` checks each loader against the route
 * type yet keeps the exact keys, so a misspelt screen name does not compile.
 */
import type { RouteRecord } from '@/framework/router/types';

/** The loader of every screen that a route can show. A screen's code loads when it is first opened. */
export const screens = {
  // Browsing
  Shop: async () => (await import('@/screens/Shop/Shop')).Shop,
  // The parentheses matter: `await` binds more loosely than a dot, so without them the export
  // would be read off the promise and not off the module.
  Category: async () => (await import('@/screens/Category/Category')).Category,
  // In `likelyNext` this is the one screen that leads to the product page through
  // `productPage.load`, and not through a loader of this table.
  ProductIndex: async () => (await import('@/screens/ProductIndex/ProductIndex')).ProductIndex,
  Scanner: async () => (await import('@/screens/Scanner/Scanner')).Scanner,

  // Product
  PDPScreen: async () => (await import('@/screens/PDP/PDPScreen')).PDPScreen,
  PDPFindStore: async () => (await import('@/screens/PDPFindStore/PDPFindStore')).PDPFindStore,
  Reviews: async () => (await import('@/screens/Reviews/Reviews')).Reviews,
  PDPGiftCardBalance: async () =>
    (await import('@/screens/PDPGiftCardBalance/PDPGiftCardBalance')).PDPGiftCardBalance,
  SnapCamera: async () => (await import('@/screens/SnapCamera/SnapCamera')).SnapCamera,
  Monogramming: async () => (await import('@/screens/Monogramming/Monogramming')).Monogramming,

  // Bag
  Cart: async () => (await import('@/screens/Cart/Cart')).Cart,
  // Has no entry in `likelyNext`, so `screen` sets its `leadsTo` to undefined unless the route
  // brings its own. The same holds for the other loaders that the map does not name.
  CartItems: async () => (await import('@/screens/CartItems/CartItems')).CartItems,
  CartFindStore: async () => (await import('@/screens/CartFindStore/CartFindStore')).CartFindStore,
  FindStoreAvailable: async () =>
    (await import('@/screens/FindStoreAvailable/FindStoreAvailable')).FindStoreAvailable,
  LumaroInfo: async () => (await import('@/screens/LumaroInfo/LumaroInfo')).LumaroInfo,

  // Checkout
  Checkout: async () => (await import('@/screens/Checkout/Checkout')).Checkout,
  CheckoutAddAddress: async () =>
    (await import('@/screens/CheckoutAddAddress/CheckoutAddAddress')).CheckoutAddAddress,
  // The last step of the chain in `likelyNext`: `Checkout` leads here, and nothing is listed as
  // following it.
  OrderReview: async () => (await import('@/screens/OrderReview/OrderReview')).OrderReview,
  OrderNotPlaced: async () => (await import('@/screens/OrderNotPlaced/OrderNotPlaced')).OrderNotPlaced,
  KlarnaInfo: async () => (await import('@/screens/KlarnaInfo/KlarnaInfo')).KlarnaInfo,

  // Sign-in
  SignIn: async () => (await import('@/screens/SignIn/SignIn')).SignIn,
  JoinNow: async () => (await import('@/screens/JoinNow/JoinNow')).JoinNow,
  ResetPassword: async () => (await import('@/screens/ResetPassword/ResetPassword')).ResetPassword,
  ReceivedPassword: async () =>
    (await import('@/screens/ReceivedPassword/ReceivedPassword')).ReceivedPassword,
  EmployeeSignIn: async () => (await import('@/screens/EmployeeSignIn/EmployeeSignIn')).EmployeeSignIn,

  // Account
  Account: async () => (await import('@/screens/Account/Account')).Account,
  ManagePassword: async () => (await import('@/screens/ManagePassword/ManagePassword')).ManagePassword,
  AccountProfile: async () => (await import('@/screens/AccountProfile/AccountProfile')).AccountProfile,
  AccountDetails: async () => (await import('@/screens/AccountDetails/AccountDetails')).AccountDetails,
  PersonalDetails: async () => (await import('@/screens/PersonalDetails/PersonalDetails')).PersonalDetails,
  AccountPreferences: async () =>
    (await import('@/screens/AccountPreferences/AccountPreferences')).AccountPreferences,
  AddressBook: async () => (await import('@/screens/AddressBook/AddressBook')).AddressBook,
  DeliveryAddress: async () => (await import('@/screens/DeliveryAddress/DeliveryAddress')).DeliveryAddress,
  AccountPayments: async () => (await import('@/screens/AccountPayments/AccountPayments')).AccountPayments,
  AddCreditCard: async () => (await import('@/screens/AddCreditCard/AddCreditCard')).AddCreditCard,
  PaymentMethods: async () => (await import('@/screens/PaymentMethods/PaymentMethods')).PaymentMethods,
  Support: async () => (await import('@/screens/Support/Support')).Support,
  About: async () => (await import('@/screens/About/About')).About,
  // The folder is `Contact`, while the file and the export are `ContactUs`. The path is written
  // out in each loader, so a moved screen has to be changed here as well.
  ContactUs: async () => (await import('@/screens/Contact/ContactUs')).ContactUs,
  MyOrders: async () => (await import('@/screens/MyOrders/MyOrders')).MyOrders,
  OrderSummary: async () => (await import('@/screens/OrderSummary/OrderSummary')).OrderSummary,
  WebView: async () => (await import('@/screens/WebView/WebView')).WebView,
  Inbox: async () => (await import('@/screens/Inbox/Inbox')).Inbox,
  InboxMessage: async () => (await import('@/screens/InboxMessage/InboxMessage')).InboxMessage,

  // Stores
  FindStore: async () => (await import('@/screens/FindStore/FindStore')).FindStore,
  FindStoreDetails: async () =>
    (await import('@/screens/FindStoreDetails/FindStoreDetails')).FindStoreDetails,
  AccountInStore: async () => (await import('@/screens/AccountInStore/AccountInStore')).AccountInStore,
  // Separate from `FindStore`, `PDPFindStore` and `CartFindStore`, each of which imports a module
  // of its own. All loaders fit the same route type, so the compiler does not notice when a route
  // takes the wrong one.
  AccountFindStore: async () =>
    (await import('@/screens/AccountFindStore/AccountFindStore')).AccountFindStore,
  CheckInQRCode: async () => (await import('@/screens/CheckInQRCode/CheckInQRCode')).CheckInQRCode,

  // Editorial
  Discover: async () => (await import('@/screens/Discover/Discover')).Discover,
  DiscoverStory: async () => (await import('@/screens/DiscoverStory/DiscoverStory')).DiscoverStory,
  CoreStory: async () => (await import('@/screens/CoreStory/CoreStory')).CoreStory,
  QMMag: async () => (await import('@/screens/QMMag/QMMag')).QMMag,
  // The key carries the suffix of the export, as `PDPScreen`, `CalendarScreen` and
  // `WardrobeScreen` do, though its folder is plain `Feed`. `likelyNext` lists it with the bag as
  // its next step.
  FeedScreen: async () => (await import('@/screens/Feed/FeedScreen')).FeedScreen,
  CalendarScreen: async () => (await import('@/screens/Calendar/CalendarScreen')).CalendarScreen,

  // Personal
  ForYou: async () => (await import('@/screens/ForYou/ForYou')).ForYou,
  StyleQuiz: async () => (await import('@/screens/StyleQuiz/StyleQuiz')).StyleQuiz,
  WardrobeScreen: async () => (await import('@/screens/Wardrobe/WardrobeScreen')).WardrobeScreen,
} satisfies Record<string, RouteRecord['loadComponent']>;
