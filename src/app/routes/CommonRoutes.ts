/*
 * Lists the routes that sit outside the tab collections, such as signing in, products, the bag
 * with its checkout, the inbox and listings. Order matters: the last record has no path and takes
 * whatever nothing before it took. One brand therefore puts its two extra routes in front of the
 * shared list. `routes` adds the result after the tabs and the developer routes, so a path that a
 * tab owns is found there first. The empty path redirects to `shop`, which a tab's routes then
 * resolve.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { SCREEN_TITLE } from '@/foundation/constants/texts';
import { keys, string } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { plainTopBar, screen } from './screen';
import { screens } from './screens';
import { siteRoutes } from './siteRoutes';
import { cartItemsTitle, cartTitle, givenTitle, reviewsTitle, upper } from './titles';

/**
 * A record does not take longer paths: `/product/1/reviews` reaches the reviews although
 * `product/:productId` stands before it.
 */
const baseCommonRoutes: RouteRecord[] = [
  screen({
    path: 'join',
    // `JoinNow` is also the screen of `cart/join` and `shop/join`, so a change to it shows in all
    // three places.
    title: () => upper(keys.screenTitles.createAccount),
    loadComponent: screens.JoinNow,
  }),
  screen({
    path: 'sign-in',
    // This path has a sign-in screen of its own, whereas `cart/sign-in` and `shop/sign-in` open
    // `Account`.
    title: () => upper(keys.screenTitles.signIn),
    // After a password reset its steps and the first form are still on the stack.
    startsOver: true,
    loadComponent: screens.SignIn,
  }),
  screen({
    path: 'sign-in/reset',
    // One of the steps that `startsOver` on `sign-in` has to deal with.
    title: () => upper(keys.screenTitles.resetPassword),
    loadComponent: screens.ResetPassword,
  }),
  screen({
    path: 'sign-in/received',
    title: () => upper(keys.screenTitles.receivedPassword),
    loadComponent: screens.ReceivedPassword,
  }),
  screen({
    path: 'sign-in/employee-sign-in',
    title: () => upper(keys.screenTitles.employee),
    loadComponent: screens.EmployeeSignIn,
  }),
  screen({ path: 'stylequiz', loadComponent: screens.StyleQuiz }),
  screen({ path: 'product/:productId', title: givenTitle(SCREEN_TITLE), loadComponent: screens.PDPScreen }),
  screen({
    path: 'product/:productId/store',
    // The shop tab has the same screen at `shop/product/:productId/store`; this path belongs to no
    // tab.
    title: () => upper(keys.screenTitles.shopStoresFind),
    loadComponent: screens.PDPFindStore,
  }),
  screen({ path: 'product/:productId/reviews', title: reviewsTitle, loadComponent: screens.Reviews }),
  screen({
    path: 'gift-balance',
    title: () => upper(keys.screenTitles.giftCardBalance),
    loadComponent: screens.PDPGiftCardBalance,
  }),
  screen({
    path: 'monogramming',
    title: () => upper(keys.screenTitles.monogramming),
    loadComponent: screens.Monogramming,
  }),
  screen({
    path: 'wardrobe',
    title: () => upper(keys.screenTitles.wardrobe),
    statusBarStyle: { style: 'light' },
    loadComponent: screens.WardrobeScreen,
  }),
  screen({
    path: 'cart/sign-in',
    // Opens the account screen under a sign-in title, not the screen of `sign-in`.
    title: () => upper(keys.screenTitles.signIn),
    loadComponent: screens.Account,
  }),
  screen({
    path: 'cart/join',
    title: () => upper(keys.screenTitles.createAccount),
    loadComponent: screens.JoinNow,
  }),
  screen({
    path: 'cart/checkout',
    // The order review names this path in its `ends`, so a new path here must be copied there.
    title: () => upper(keys.checkout.screenTitle),
    staysOpen: true,
    loadComponent: screens.Checkout,
  }),
  screen({
    path: 'cart/checkout-add-address',
    // Also named in the `ends` of the order review, with a leading slash that is absent here.
    title: () => upper(keys.screenTitles.addNewAddress),
    loadComponent: screens.CheckoutAddAddress,
  }),
  screen({
    path: 'cart/order-review',
    // The text has a place for a title, which `SCREEN_TITLE` fills.
    title: () => string(keys.screenTitles.orderReview, { title: SCREEN_TITLE }),
    // The bag that was checked out is no more, whichever tab its order was placed in.
    ends: ['/cart/checkout', '/cart/checkout-add-address'],
    loadComponent: screens.OrderReview,
  }),
  screen({ path: 'cart/checkout/order-not-placed', loadComponent: screens.OrderNotPlaced }),
  screen({
    path: 'cart/cart-items',
    title: cartItemsTitle,
    topBarStyle: plainTopBar,
    loadComponent: screens.CartItems,
  }),
  screen({
    path: 'cart/cart-items/find-store',
    // Differs from the product's store finder: this one starts from the bag, and its path carries
    // no product id.
    title: () => upper(keys.screenTitles.shopStoresFind),
    loadComponent: screens.CartFindStore,
  }),
  screen({
    path: 'cart/cart-items/find-store/available',
    title: () => upper(keys.screenTitles.storeAvailable),
    loadComponent: screens.FindStoreAvailable,
  }),
  screen({ path: 'cart', title: cartTitle, startsOver: true, loadComponent: screens.Cart }),
  screen({ path: 'inbox', title: () => upper(keys.inbox.title), loadComponent: screens.Inbox }),
  screen({ path: 'inboxMessage', title: givenTitle(''), loadComponent: screens.InboxMessage }),
  screen({
    path: 'cart/lumaro',
    title: () => string(keys.cart.lumaro.screenTitle),
    loadComponent: screens.LumaroInfo,
  }),
  screen({ path: 'cart/klarna', title: () => upper(keys.klarna.title), loadComponent: screens.KlarnaInfo }),
  screen({
    path: 'check-in-qr-code',
    title: () => upper(keys.screenTitles.checkIn),
    loadComponent: screens.CheckInQRCode,
  }),
  screen({ path: 'scan', title: () => upper(keys.screenTitles.scanner), loadComponent: screens.Scanner }),
  { path: '', exact: true, redirect: 'shop' },
  screen({ path: 'external', exact: true, title: givenTitle(SCREEN_TITLE), loadComponent: screens.WebView }),
  screen({ path: 'pindex/:categoryId', loadComponent: screens.ProductIndex }),
  screen({ path: 'pindex/:categoryId/r/:refinementFilter+', loadComponent: screens.ProductIndex }),
  screen({ path: 'pindex', loadComponent: screens.ProductIndex }),
  ...siteRoutes,
  screen({
    path: 'in-store',
    // Shows the same `WebView` as the last record, but needs its own entry for this title.
    title: () => string(keys.screenTitles.storeEvents),
    loadComponent: screens.WebView,
  }),
  // Any other path shows the website's page of the same path.
  screen({ title: givenTitle(SCREEN_TITLE), loadComponent: screens.WebView }),
];

/**
 * This brand adds nothing, so it uses the base array itself.
 */
const TamselCommonRoutes = baseCommonRoutes;

/**
 * The additions must come first, since behind the record without a path they would never be
 * reached. The question mark makes the last segment optional: `/snap` and `/snap/7` both open the
 * camera.
 */
const QMCommonRoutes: RouteRecord[] = [
  screen({ path: 'core/:messageId', exact: true, title: SCREEN_TITLE, loadComponent: screens.CoreStory }),
  screen({ path: 'snap/:lensId?', loadComponent: screens.SnapCamera }),
  ...baseCommonRoutes,
];

/** The routes of no tab: they open on whichever is selected. */
export const CommonRoutes = getBrandObject({ vevozadurodu: QMCommonRoutes, tamsel: TamselCommonRoutes });
