/*
 * Turns a table of route patterns into links that can be opened, each with the text that shows its
 * screen has come up and the way out of it. routeSamples keeps the rows of one brand, fills in
 * what a row leaves out, and takes the path from the row or else builds it from the pattern and a
 * shared table of parameter values. The two expressions at the end stand apart from the table and
 * are for matching against a screen's text. They carry no g flag, so repeated tests with them
 * remember no position.
 */
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';

/**
 * Rows are compared with these exact strings, so a row limited to one of them never appears in the
 * other's list.
 */
export type Brand = 'qm' | 'tamsel';

/**
 * Keyed by the parameter's name in a pattern, without its colon or its trailing + or ?. One value
 * serves every route that uses the name: `id` fills "/for-you/:id", "/discover/:id" and
 * "/feed/:id" alike. Changing a value therefore changes many links at once, and the `shows` of
 * each of those rows must still match the screen that it then opens. A name that is not listed
 * here raises no error; it goes into the path as it stands.
 */
const VALUES: Record<string, string> = {
  categories: sampleCategories.of120,
  categoryId: sampleCategories.of120,
  filter: 'navy',
  id: 'polo-shirt',
  lensId: 'emblem',
  messageId: 'polo-shirt',
  product: samples.polo.id,
  productId: samples.polo.id,
  refinementFilter: 'navy',
};

/**
 * One row of the table. Only `shows` is required: a missing `back` becomes "Back", a missing
 * `only` admits both brands, and a missing `path` is worked out from the pattern. A `path` that is
 * given is used untouched, so it has no leading slash and may carry a query, as
 * "Stores-Details?StoreID=1001" does. The row for "*" needs one, since its pattern without the
 * first character would leave an empty path.
 */
interface Sample {
  /** A text or label of the screen that a bare link leads to, for a guest or a member with an empty bag. */
  shows: RegExp;
  /** The button that leads away. A tab's first screen has the `tabs`; the lens camera's stand-in closes by `itself`. */
  back?: 'Back' | 'Go Back' | RegExp | 'tabs' | 'itself';
  /**
   * Left out for a route that both brands have; naming a brand drops the row from the other's
   * list.
   */
  only?: Brand;
  /** Where filling in the pattern does not give one. */
  path?: string;
}

/** Every route, by its pattern. `src/app/routes/everyRoute.test.ts` holds this table to the route tables. */
const ROUTES: Record<string, Sample> = {
  '/for-you': { shows: /Sign in for a personalized|recent order/, back: 'tabs', only: 'qm' },
  '/for-you/:id': { shows: /Two buttons, a ribbed collar/, only: 'qm' },
  '/discover': { shows: /The Shirt That Goes Anywhere/, back: 'tabs', only: 'qm' },
  '/discover/:id': { shows: /Two buttons, a ribbed collar/, only: 'qm' },
  '/qmmag': { shows: /Regatta Week/, only: 'qm' },
  '/stores': { shows: /Save a Store/, back: 'tabs', only: 'qm' },
  '/Stores-Details': { shows: /710 Madison Avenue/, only: 'qm', path: 'Stores-Details?StoreID=1001' },
  '/core/:messageId': { shows: /Two buttons, a ribbed collar/, only: 'qm' },
  '/snap/:lensId?': { shows: /For You/, back: 'itself', only: 'qm' },
  '/feed': { shows: /Borrowed, and Never Returned/, back: 'tabs', only: 'tamsel' },
  '/feed/:id': { shows: /Two buttons, a ribbed collar/, only: 'tamsel' },
  '/feed/core/:messageId': { shows: /Two buttons, a ribbed collar/, only: 'tamsel' },
  '/calendar': { shows: /The Regatta Capsule/, back: 'tabs', only: 'tamsel' },
  '/account/store-locator': { shows: /Find a Store/, only: 'tamsel' },
  '/shop': { shows: /Women/, back: 'tabs' },
  '/shop/sign-in': { shows: /Welcome back|Please sign in/ },
  '/shop/join': { shows: /Create Account/ },
  '/shop/product/:productId/reviews': { shows: /Based on 25 Reviews/ },
  '/shop/product/:productId/store': { shows: /Find in store/i },
  '/shop/native-pindex/:categoryId': { shows: /Filter & Sort/ },
  '/shop/product/:productId': { shows: /The Everyday Cotton Polo Shirt/ },
  '/shop/pindex/:categoryId': { shows: /Filter & Sort/ },
  '/shop/pindex/:categoryId/r/:refinementFilter+': { shows: /Filter & Sort/ },
  '/shop/pindex/r/:refinementFilter+': { shows: /Filter & Sort/ },
  '/shop/pindex': { shows: /Filter & Sort/ },
  '/shop/:categoryId': { shows: /The Linen Shop/, path: 'shop/men' },
  '/account': { shows: /Welcome back|Please sign in/, back: 'tabs' },
  '/account/manage-password': { shows: /Current Password|Please sign in/i },
  '/account/profile': { shows: /Month picker|Please sign in/ },
  '/account/details': { shows: /Payment Options/ },
  '/account/personal-details': { shows: /First Name|Please sign in/i },
  '/account/preferences': { shows: /Push Notifications/ },
  '/account/in-store': { shows: /Scan barcode/ },
  '/account/address-book': { shows: /Default Address|Please sign in/ },
  '/account/support': { shows: /Terms of use/ },
  '/account/about': { shows: /All rights reserved/ },
  '/account/contact': { shows: /How Can We Help/ },
  '/account/payments': { shows: /Default Payment|Please sign in/ },
  '/account/delivery-addresses': { shows: /Address Line 1|Please sign in/ },
  '/account/add-credit-card': { shows: /Name on Card|Please sign in/ },
  '/account/orders': { shows: /purchase number|Please sign in/i },
  '/account/order-summary': { shows: /couldn't load the order|Please sign in/ },
  '/account/wallet': { shows: /Add New Payment Method|Please sign in/ },
  '/account/foundations': { shows: /QM Foundations/ },
  '/account/foundations/headerWithOneLine': { shows: /Header With One Line/ },
  '/account/foundations/headerWithTwoLines': { shows: /Header With Two Lines/ },
  '/account/foundations/HeaderWithoutBackButton': { shows: /Header Without Back Button/, back: 'Go Back' },
  '/account/foundations/HeaderWithOnlyIcons': { shows: /Go Back/, back: 'Go Back' },
  '/quick-access': { shows: /Go to \/join/ },
  '/join': { shows: /Create Account/ },
  '/sign-in': { shows: /Forgot Password/ },
  '/sign-in/reset': { shows: /Enter account email address/ },
  '/sign-in/received': { shows: /Thanks for submitting/ },
  '/sign-in/employee-sign-in': { shows: /Use your employee discount/ },
  '/stylequiz': { shows: /A new way to customize|Forgot Password/, back: /^(Skip for now|Back)$/ },
  '/product/:productId': { shows: /The Everyday Cotton Polo Shirt/ },
  '/product/:productId/store': { shows: /Find in store/i },
  '/product/:productId/reviews': { shows: /Based on 25 Reviews/ },
  '/gift-balance': { shows: /Gift Card Balance/i },
  '/monogramming': { shows: /404 Not Found/ },
  '/wardrobe': { shows: /Wardrobe/i },
  '/cart/sign-in': { shows: /Welcome back|Please sign in/ },
  '/cart/join': { shows: /Create Account/ },
  '/cart/checkout': { shows: /bag is empty/i },
  '/cart/checkout-add-address': { shows: /Street Address/ },
  '/cart/order-review': { shows: /404 Not Found/ },
  '/cart/checkout/order-not-placed': { shows: /Order Not Placed/i },
  '/cart/cart-items': { shows: /Done/i },
  '/cart/cart-items/find-store': { shows: /Find in store/i },
  '/cart/cart-items/find-store/available': { shows: /404 Not Found/ },
  '/cart': { shows: /bag is empty/i },
  '/inbox': { shows: /Inbox/i },
  '/inboxMessage': { shows: /404 Not Found/ },
  '/cart/lumaro': { shows: /Lumaro/i },
  '/cart/klarna': { shows: /Klarna/i },
  '/check-in-qr-code': { shows: /Check.in/i },
  '/scan': { shows: /Scanner/i },
  '/external': { shows: /Web page/ },
  '/pindex/:categoryId': { shows: /Filter & Sort/ },
  '/pindex/:categoryId/r/:refinementFilter+': { shows: /Filter & Sort/ },
  '/pindex': { shows: /Filter & Sort/ },
  '/:categories+/:product.html': { shows: /The Everyday Cotton Polo Shirt/ },
  '/:product.html': { shows: /The Everyday Cotton Polo Shirt/ },
  '/:categories+/r/:filter+': { shows: /Filter & Sort/ },
  '/:categories+': { shows: /Filter & Sort/ },
  '/in-store': { shows: /Web page/ },
  '/': { shows: /Women/, back: 'tabs' },
  '*': { shows: /Web page/, path: 'customerservice' },
};

/**
 * The defaults are set while destructuring: a row without `only` takes the brand asked for, so the
 * comparison holds and the row stays. Rows come out in the order of the table. To build a path,
 * the leading slash goes and each parameter is replaced together with its + or ?, so
 * "/snap/:lensId?" gives "snap/emblem", and "/" gives an empty path. A name ends at the first
 * character that is not a letter, digit or underscore, which is why "/:product.html" looks up
 * `product` and keeps ".html".
 */
export const routeSamples = (brand: Brand) =>
  Object.entries(ROUTES)
    .filter(([, { only = brand }]) => only === brand)
    .map(([pattern, { shows, back = 'Back', path }]) => ({
      pattern,
      shows,
      back,
      path: path ?? pattern.slice(1).replace(/:(\w+)[+?]?/g, (_, name: string) => VALUES[name] ?? name),
    }));

/** What a slip in the code leaves on screen: a value that is none, an unfilled placeholder, a text's key, a code name. */
export const SLIPS = /\b(undefined|null|NaN|Invalid Date)\b|\[object |\{\{|\[missing |[Vv]evoza/;

/** What says that there is nothing. Of a read that failed nobody knows that. */
export const EMPTY =
  /\b(no|not have any|don.t have any) (active|past|orders|saved|addresses|items|reviews|results|messages|stores|content)|\(0\)/i;
