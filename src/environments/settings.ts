/**
 * Every host, id and secret that differs between deployments. A release build reads each from the
 * build's environment variable of the same name; the sandbox has its own values.
 */
export const requiredSettings = [
  'APP_PACKAGE_NAME',
  'CONTACT_EMAIL',
  'CONTACT_PHONE',
  'WEB_SHOP_NAME',
  'SHOP_TIME_ZONE',
  'IMAGE_SERVICE_URL',
  'STOREFRONT_URL',
  'COMMERCE_API_URL',
  'COMMERCE_CLIENT_ID',
  'SHOPPER_LOGIN_URL',
  'SHOPPER_LOGIN_ORG_ID',
  'SEARCH_PROXY_URL',
  'SEARCH_PROXY_CLIENT_ID',
  'SEARCH_PROXY_CLIENT_SECRET',
  'ENGAGEMENT_URL',
  'ENGAGEMENT_API_KEY',
  'ENGAGEMENT_TOKEN',
  'ENGAGEMENT_LEGACY_APP_ID',
  'ENGAGEMENT_LEGACY_API_KEY',
  'SIMILAR_ITEMS_URL',
  'SIMILAR_ITEMS_CLIENT_ID',
  'EXPERIAN_URL',
  'EXPERIAN_TOKEN',
  'ADYEN_PUBLIC_KEY',
  'APPLE_PAY_MERCHANT_ID',
  'KLARNA_TERMS_URL',
] as const;

/** Leaving one of these out leaves its service off. */
const optionalSettings = [
  'COMMERCE_DATA_SOURCE',
  'COMMERCETOOLS_PROJECT_KEY',
  'COMMERCETOOLS_API_URL',
  'COMMERCETOOLS_AUTH_URL',
  'COMMERCETOOLS_CLIENT_ID',
  'COMMERCETOOLS_CLIENT_SECRET',
  'COMMERCETOOLS_SCOPES',
  'STOREFRONT_DEV_URL',
  'STOREFRONT_STAGING_URL',
  'STOREFRONT_HOME_URL',
  'STOREFRONT_FONTS_URL',
  'STOREFRONT_AUTH',
  'STOREFRONT_STAGING_AUTH',
  'CONTENT_LIBRARY_URL',
  'CONTENT_LIBRARY_CDN_URL',
  'DESIGNER_ORIGIN',
  'DESIGNER_DEV_ORIGIN',
  'PRIVACY_NOTICE_ANCHOR',
  'ENGAGEMENT_CONTENT_HOST',
  'ENGAGEMENT_ASSET_HOST',
  'ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID',
  'ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID',
  'ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID',
  'EINSTEIN_URL',
  'EINSTEIN_CLIENT_ID',
  'BAZAARVOICE_URL',
  'BAZAARVOICE_PASSKEY',
  'BAZAARVOICE_DISPLAY_URL',
  'KLARNA_MERCHANT_ID',
  'KLARNA_CDN_URL',
  'STYLE_QUIZ_URL',
  'STYLE_QUIZ_API_KEY',
  'ALCHEMER_URL',
  'ALCHEMER_API_KEY',
  'ALCHEMER_API_SECRET',
  'SENTRY_DSN',
  'CMS_URL',
  'CMS_DEVELOPMENT_URL',
  'GEO_IP_URL',
  'SITE_FEEDBACK_URL',
  'GOOGLE_MAPS_ANDROID_KEY',
  'GOOGLE_MAPS_IOS_KEY',
  'ADOBE_APP_ID',
  'APPSFLYER_DEV_KEY',
  'APPSFLYER_LINK_DOMAIN',
  'APPSFLYER_TEMPLATE_ID',
  'MONETATE_ACCOUNT',
  'MONETATE_DOMAIN',
  'DYNATRACE_APP_ID',
  'DYNATRACE_BEACON_URL',
  'ONETRUST_HOST',
  'ONETRUST_IOS_ID',
  'ONETRUST_ANDROID_ID',
  'GLADLY_APP_ID',
  'GLADLY_STYLIST_APP_ID',
  'APP_STORE_ID',
] as const;

/**
 * Taken from the list itself, whose "as const" keeps each name as a literal type. Adding a name to
 * a list is therefore enough to extend Settings.
 */
type RequiredSetting = (typeof requiredSettings)[number];
type OptionalSetting = (typeof optionalSettings)[number];

/**
 * Required names are plain strings and optional ones may be undefined, so the compiler makes
 * readers handle a missing optional setting.
 */
export type Settings = Record<RequiredSetting, string> & Partial<Record<OptionalSetting, string>>;

/**
 * Returns normally only when nothing is missing, which lets the compiler treat the partial object
 * as complete Settings afterwards.
 */
function assertComplete(settings: Partial<Settings>): asserts settings is Settings {
  // Collects every missing name before throwing, so one failed build shows the full list, in the
  // order of requiredSettings.
  const missing = requiredSettings.filter((name) => !settings[name]);
  if (missing.length > 0) {
    throw new Error(`A release build needs these build settings: ${missing.join(', ')}`);
  }
}

/** Picks the known settings out of `source`, and stops when a required one is missing. */
export function readSettings(source: Readonly<Record<string, unknown>>): Settings {
  const settings: Partial<Settings> = {};
  // Only listed names are looked up, so the source may hold other entries, which are ignored.
  for (const name of [...requiredSettings, ...optionalSettings]) {
    const value = source[name];
    // Values that are empty or not strings are left out altogether. That lets the ?? fallbacks in
    // createEnvironment work: an empty STOREFRONT_HOME_URL counts as absent, and the home page
    // becomes the storefront address plus a slash.
    if (typeof value === 'string' && value !== '') settings[name] = value;
  }
  // Must come after the loop and before the return, which would not compile with a partial object.
  assertComplete(settings);
  return settings;
}
