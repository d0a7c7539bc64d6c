/*
 * Supplies complete settings for both brands against one local server, with nearly every service
 * address derived from a single origin. The origin and the card key are worked out once, when the
 * module loads, so the page or test must set the __SANDBOX__ global before the first import. Its
 * optional settings are spread last over the defaults and win over them. They do not pass through
 * readSettings, so an override is taken exactly as given, even when empty.
 */
import type { Settings } from './settings';
import type { UpdateSettings } from './types';

/**
 * Declared with var because only var declarations become typed properties of globalThis; let or
 * const would not. When the object is present its origin and card key are expected, while settings
 * may hold just the few entries to change.
 */
declare global {
  /** Set by the page that the sandbox serves, and by the test environment. */
  var __SANDBOX__: { origin: string; cardPublicKey: string; settings?: Partial<Settings> } | undefined;
}

// On a phone there is no page: `npm start` hands the same two values to the bundler.
const origin =
  globalThis.__SANDBOX__?.origin ?? process.env.EXPO_PUBLIC_SANDBOX_URL ?? 'http://localhost:4100';
/**
 * The page's value comes first, then the bundler's variable. Expo replaces EXPO_PUBLIC_ variables
 * in the bundle by their literal text, so the name must stay written out in full after process.env
 * and cannot be looked up dynamically.
 */
const cardPublicKey = globalThis.__SANDBOX__?.cardPublicKey ?? process.env.EXPO_PUBLIC_SANDBOX_CARD_KEY ?? '';

/** The local sandbox shop. Its ids and keys open nothing else. */
export const sandboxSettings: Settings = {
  APP_PACKAGE_NAME: 'com.davrinolvesk.sandbox',
  CONTACT_EMAIL: 'care@davrinolvesk.example',
  CONTACT_PHONE: '1-800-555-0142',
  WEB_SHOP_NAME: 'davrinolvesk.example',
  SHOP_TIME_ZONE: 'America/New_York',
  IMAGE_SERVICE_URL: `${origin}/images/is/image/DavrinOlvesk/`,
  STOREFRONT_URL: origin,
  // With a path, since the providers' pages share this origin and must not be taken for the storefront.
  STOREFRONT_HOME_URL: `${origin}/us/`,
  STOREFRONT_AUTH: 'storefront:sandbox',
  COMMERCE_API_URL: `${origin}/qmdapi/dw/shop/v20_10/`,
  COMMERCE_CLIENT_ID: 'sandbox-commerce-client',
  SHOPPER_LOGIN_URL: `${origin}/slas/`,
  SHOPPER_LOGIN_ORG_ID: 'f_ecom_sandbox',
  SEARCH_PROXY_URL: `${origin}/proxy/dtc/digital/v1/`,
  SEARCH_PROXY_CLIENT_ID: 'sandbox-proxy-client',
  SEARCH_PROXY_CLIENT_SECRET: 'sandbox-proxy-secret',
  ENGAGEMENT_URL: `${origin}/engagement`,
  ENGAGEMENT_API_KEY: 'sandbox-engagement-key',
  ENGAGEMENT_TOKEN: 'sandbox-engagement-token',
  ENGAGEMENT_LEGACY_APP_ID: 'sandbox-engagement-app',
  ENGAGEMENT_LEGACY_API_KEY: 'sandbox-engagement-legacy-key',
  ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID: '5b0e7c1a-3f42-4d86-9a17-c2e84f6d0b31',
  ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID: '9d64a2f8-71c5-4e0b-b3d9-08a5e7c41f62',
  ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID: 'e2c81b57-0a9d-47f3-8c64-5f1b39d7a4e0',
  EINSTEIN_URL: `${origin}/einstein/v3/personalization/recs/sandbox-site`,
  EINSTEIN_CLIENT_ID: 'sandbox-einstein-client',
  STYLE_QUIZ_URL: `${origin}/style-quiz/api/v4/runtime/conversations`,
  STYLE_QUIZ_API_KEY: 'sandboxStyleQuizKey0',
  SIMILAR_ITEMS_URL: `${origin}/similar/`,
  SIMILAR_ITEMS_CLIENT_ID: 'sandbox-similar-client',
  BAZAARVOICE_URL: `${origin}/reviews`,
  BAZAARVOICE_PASSKEY: 'sandboxReviewsPasskey',
  BAZAARVOICE_DISPLAY_URL: `${origin}/reviews/display`,
  ALCHEMER_URL: `${origin}/surveys/v5/`,
  ALCHEMER_API_KEY: 'sandbox-survey-token',
  ALCHEMER_API_SECRET: 'sandbox-survey-secret',
  DESIGNER_ORIGIN: origin,
  EXPERIAN_URL: `${origin}/experian/address`,
  EXPERIAN_TOKEN: 'sandbox-address-token',
  CMS_URL: `${origin}/cms/production`,
  CMS_DEVELOPMENT_URL: `${origin}/cms/development`,
  GEO_IP_URL: `${origin}/cms`,
  SITE_FEEDBACK_URL: origin,
  ADYEN_PUBLIC_KEY: cardPublicKey,
  APPLE_PAY_MERCHANT_ID: 'merchant.com.davrinolvesk.sandbox',
  KLARNA_TERMS_URL: `${origin}/providers/klarna/terms`,
  KLARNA_MERCHANT_ID: 'sandbox-klarna-merchant',
  KLARNA_CDN_URL: `${origin}/providers/klarna`,
  SENTRY_DSN: `${origin}/crashes`,
  ADOBE_APP_ID: 'sandbox-adobe-app',
  APPSFLYER_DEV_KEY: 'sandbox-appsflyer-key',
  APPSFLYER_LINK_DOMAIN: 'go.davrinolvesk.example',
  APPSFLYER_TEMPLATE_ID: 'sbox',
  MONETATE_ACCOUNT: 'a-00000000',
  MONETATE_DOMAIN: 'app.davrinolvesk.example',
  ONETRUST_HOST: 'consent.davrinolvesk.example',
  ONETRUST_IOS_ID: 'sandbox-consent-ios',
  ONETRUST_ANDROID_ID: 'sandbox-consent-android',
  GLADLY_APP_ID: 'sandbox-chat',
  GLADLY_STYLIST_APP_ID: 'sandbox-stylist-chat',
  APP_STORE_ID: '0000000000',
  ...globalThis.__SANDBOX__?.settings,
};

/** The recommendation services tell the apps apart by these, and offer each only what it sells. */
export const tamselSandboxSettings: Settings = {
  ...sandboxSettings,
  EINSTEIN_CLIENT_ID: 'sandbox-einstein-tamsel-client',
  SIMILAR_ITEMS_CLIENT_ID: 'sandbox-similar-tamsel-client',
};

/**
 * Each platform gets its own app name and key, while the update address is shared: "ios" gives a
 * name ending in "shop-ios" and a key with "ios" in the middle. Both brands use the same result.
 */
export const sandboxUpdates = (os: 'ios' | 'android'): UpdateSettings => ({
  baseURL: `${origin}/updates`,
  name: `davrin-olvesk/shop-${os}`,
  deploymentKey: `sandbox-${os}-staging`,
});
