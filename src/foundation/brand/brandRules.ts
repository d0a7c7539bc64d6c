import { getBrandObject } from './getBrandObject';

interface BrandRules {
  /** An iPhone's user is asked at launch whether the app may track them. */
  asksForTrackingAtLaunch: boolean;
  /** The location is followed while the app is closed, too. */
  tracksInBackground: boolean;
  /** The first tab shows the stories, so they load at launch. */
  opensWithStories: boolean;
  /** A tab shows a feed, whose filters are kept for the member. */
  hasFeed: boolean;
  /** Stories can hold polls. */
  hasPolls: boolean;
  /** A sign-in can bring up the style quiz, and the settings always lead to it. */
  hasStyleQuiz: boolean;
  /** The stores have a tab of their own. Otherwise the account leads to them. */
  hasStoresTab: boolean;
  /** Members have a code that a store's staff scan. */
  hasPersonalCode: boolean;
  /** The settings open the camera with the brand's lenses. */
  hasLensCamera: boolean;
  hasLiveChat: boolean;
  hasFaq: boolean;
  /** The search suggests while the shopper types, knows trending terms and scans tags. */
  hasSearchSuggestions: boolean;
  /** Product searches can go through the proxy. */
  hasSearchProxy: boolean;
  /** Categories are shown only when the backend has them in its menu. */
  hidesCategoriesOffTheMenu: boolean;
  hasQuickFilters: boolean;
  /** Members, but no employees, pay nothing for gift boxes. */
  hasFreeGiftBoxes: boolean;
  /** The pictures on an order's card open the products. */
  opensProductsOfOrders: boolean;
  /** The shop has products that this app does not sell. Only the backend can tell them, so it checks each new line. */
  sellsPartOfTheShop: boolean;
  /** What is delivered with white gloves has to leave the bag before the checkout. */
  sellsNoWhiteGlove: boolean;
  /** The checkout's payment step offers Apple Pay, and not the bag alone. */
  hasApplePayInCheckout: boolean;
}

/** What the running brand's app does or leaves out. */
export const brandRules: BrandRules = getBrandObject({
  vevozadurodu: {
    asksForTrackingAtLaunch: true,
    tracksInBackground: true,
    opensWithStories: true,
    hasFeed: false,
    hasPolls: false,
    hasStyleQuiz: true,
    hasStoresTab: true,
    hasPersonalCode: true,
    hasLensCamera: true,
    hasLiveChat: true,
    hasFaq: true,
    hasSearchSuggestions: true,
    hasSearchProxy: true,
    hidesCategoriesOffTheMenu: true,
    hasQuickFilters: true,
    hasFreeGiftBoxes: true,
    opensProductsOfOrders: true,
    sellsPartOfTheShop: false,
    sellsNoWhiteGlove: true,
    hasApplePayInCheckout: false,
  },
  tamsel: {
    asksForTrackingAtLaunch: false,
    tracksInBackground: false,
    opensWithStories: false,
    hasFeed: true,
    hasPolls: true,
    hasStyleQuiz: false,
    hasStoresTab: false,
    hasPersonalCode: false,
    hasLensCamera: false,
    hasLiveChat: false,
    hasFaq: false,
    hasSearchSuggestions: false,
    hasSearchProxy: false,
    hidesCategoriesOffTheMenu: false,
    hasQuickFilters: false,
    hasFreeGiftBoxes: false,
    opensProductsOfOrders: false,
    sellsPartOfTheShop: true,
    sellsNoWhiteGlove: false,
    hasApplePayInCheckout: true,
  },
});
