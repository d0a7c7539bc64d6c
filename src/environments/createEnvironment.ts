/*
 * Builds the whole configuration of one environment from a flat set of settings, a name and a
 * brand. createEnvironment is the entry point: it works out the storefront addresses with their
 * fallbacks, then calls one small function per outside service and places each result in the app
 * block. All of those functions except dataSource return undefined when a setting they depend on
 * is absent, which is how a service is left off. Here the brand decides only the version, the name
 * and the feature table; everything else comes from the settings or from constants.
 */
import { featuresOf } from './features';
import type { Settings } from './settings';
import type { AppSettings, BrandPrefix, DataSourceConfig, Environment } from './types';
import { versionControl } from './versionControl';

/**
 * Goes into the app block as urlScheme. The social login's return address does not use it but is
 * built from the package name, so changing one leaves the other as it was.
 */
export const URL_SCHEME = 'zuzir';

/**
 * Part of the controller address, of the default content library address and of the social login's
 * site, so all three change together with it.
 */
const SITE_ID = 'VevozaDurodu_US';
/**
 * Shared by the Commerce Cloud, commercetools and recommendation blocks, so that they agree on one
 * currency.
 */
const CURRENCY = 'USD';

/**
 * All six settings are needed together; with even one absent there is no block at all, rather than
 * a partly filled one. The data source type is chosen separately, by COMMERCE_DATA_SOURCE.
 */
function commercetools({
  COMMERCETOOLS_PROJECT_KEY: projectKey,
  COMMERCETOOLS_API_URL: apiHost,
  COMMERCETOOLS_AUTH_URL: authHost,
  COMMERCETOOLS_CLIENT_ID: clientId,
  COMMERCETOOLS_CLIENT_SECRET: clientSecret,
  COMMERCETOOLS_SCOPES: scopes,
}: Settings): DataSourceConfig['commercetools'] {
  if (!projectKey || !apiHost || !authHost || !clientId || !clientSecret || !scopes) return undefined;
  return { projectKey, apiHost, authHost, clientId, clientSecret, scopes, storeCurrencyCode: CURRENCY };
}

/**
 * Gathers what the shop's data layer needs. Unlike the other builders it returns a block in any
 * case, because the commerce and search settings it relies on are required ones; the optional
 * parts inside it, commercetools and the reviews, are undefined when their settings are absent.
 */
function dataSource(settings: Settings): DataSourceConfig {
  const {
    COMMERCE_API_URL: endpoint,
    COMMERCE_CLIENT_ID: clientId,
    BAZAARVOICE_URL,
    BAZAARVOICE_PASSKEY,
  } = settings;
  // Without COMMERCE_DATA_SOURCE the type is "commercecloud". The commerce endpoint serves both as
  // the base address and as the origin header, and the client id is sent as a header as well.
  // Reviews need both the address and the passkey, while their display address may be missing.
  return {
    type: settings.COMMERCE_DATA_SOURCE ?? 'commercecloud',
    commercetools: commercetools(settings),
    mobileSitePreference: ['mobileSitePrefContentAsset', 'mobilePaymentSitePrefContentAsset'],
    hostAuth: settings.STOREFRONT_AUTH,
    hostStagingAuth: settings.STOREFRONT_STAGING_AUTH,
    mulesoftConfig: {
      baseUrl: settings.SEARCH_PROXY_URL,
      headers: {
        client_id: settings.SEARCH_PROXY_CLIENT_ID,
        client_secret: settings.SEARCH_PROXY_CLIENT_SECRET,
      },
    },
    apiConfig: {
      clientId,
      endpoint,
      storeCurrencyCode: CURRENCY,
      orderUrl: `${settings.STOREFRONT_URL}/on/demandware.store/Sites-${SITE_ID}-Site`,
      networkClient: {
        baseURL: endpoint,
        headers: { origin: endpoint, 'x-dw-client-id': clientId, 'x-apptype': 'HVAPP' },
      },
    },
    bazaarvoice:
      BAZAARVOICE_URL && BAZAARVOICE_PASSKEY
        ? {
            apiversion: '5.4',
            site_name: 'main_site',
            client_id: 'vevozadurodu',
            endpoint: BAZAARVOICE_URL,
            passkey: BAZAARVOICE_PASSKEY,
            displayUrl: settings.BAZAARVOICE_DISPLAY_URL,
          }
        : undefined,
  };
}

function recommendations(settings: Settings): AppSettings['einsteinDataSource'] {
  const { EINSTEIN_URL: endpoint, EINSTEIN_CLIENT_ID: clientId } = settings;
  if (!endpoint || !clientId) return undefined;
  // The realm is the text between "/recs/" and the first hyphen after it: an address ending in
  // "/recs/sandbox-site" gives "sandbox". An address without that shape gives an empty realm
  // instead of an error.
  return {
    apiConfig: {
      clientId,
      endpoint,
      uri: endpoint,
      // The address ends in the site id, which is the realm, a hyphen and the storefront's id.
      realm: endpoint.match(/\/recs\/([^/-]+)-/)?.[1] ?? '',
      storeCurrencyCode: CURRENCY,
      networkClient: { baseURL: endpoint, headers: { origin: endpoint, 'x-cq-client-id': clientId } },
    },
  };
}

function consent({
  ONETRUST_HOST,
  ONETRUST_IOS_ID: ios,
  ONETRUST_ANDROID_ID: android,
}: Settings): AppSettings['onetrust'] {
  // The host and the ids of both platforms are needed, even though a running app is on only one of
  // them, since the block carries the pair.
  if (!ONETRUST_HOST || !ios || !android) return undefined;
  return { storageLocation: ONETRUST_HOST, domainIdentifier: { ios, android }, languageCode: 'en-us' };
}

function attribution(settings: Settings): AppSettings['appsflyer'] {
  const { APPSFLYER_DEV_KEY: devKey, APPSFLYER_LINK_DOMAIN: linkDomain } = settings;
  // Only the developer key decides whether attribution is on. Without a link domain the block
  // still exists, with an empty list of associated domains.
  if (!devKey) return undefined;
  // The app id is the store id with "id" in front, so 0000000000 becomes id0000000000. The last
  // option is the number of seconds that the AppsFlyer SDK waits on iOS for the answer to the
  // tracking prompt.
  return {
    associatedDomains: linkDomain ? [linkDomain] : [],
    onelinkTemplateId: settings.APPSFLYER_TEMPLATE_ID,
    config: {
      devKey,
      appId: `id${settings.APP_STORE_ID ?? ''}`,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 10,
    },
  };
}

function personalization({
  MONETATE_ACCOUNT: accountName,
  MONETATE_DOMAIN: domain,
}: Settings): AppSettings['monetate'] {
  // The account and the domain go together; the instance and the short name are the same for every
  // deployment.
  return accountName && domain
    ? { accountName, domain, instance: 'p', shortname: 'davrin-olvesk' }
    : undefined;
}

function liveChat({ GLADLY_APP_ID, GLADLY_STYLIST_APP_ID }: Settings): AppSettings['gladlyConfig'] {
  if (!GLADLY_APP_ID) return undefined;
  // Without a stylist app id of its own, the stylist chat opens with the general chat's id, so one
  // setting is enough to turn both on.
  return {
    appId: GLADLY_APP_ID,
    stylistChatAppId: GLADLY_STYLIST_APP_ID ?? GLADLY_APP_ID,
    env: 'PROD',
    dismissText: 'X',
    font: 'System',
    fontSize: 16,
    headerText: "Let's Chat",
    secondaryFont: 'System',
    secondaryFontSize: 12,
  };
}

function klarnaExpress({
  KLARNA_MERCHANT_ID: mid,
  KLARNA_CDN_URL: cdnUrl,
  STOREFRONT_URL: domain,
}: Settings): AppSettings['klarnaExpress'] {
  // Only the merchant id and the CDN address switch this on, because the storefront address is a
  // required setting. The terms address is kept apart in the klarna block, which is present either
  // way.
  return mid && cdnUrl ? { mid, cdnUrl, domain, env: 'production' } : undefined;
}

function styleQuiz({
  STYLE_QUIZ_URL: endpoint,
  STYLE_QUIZ_API_KEY: apiKey,
}: Settings): AppSettings['vorerozivoro'] {
  return endpoint && apiKey ? { endpoint, apiKey, locale: 'en' } : undefined;
}

function surveys({
  ALCHEMER_URL: baseURL,
  ALCHEMER_API_KEY: apiKey,
  ALCHEMER_API_SECRET: apiSecret,
}: Settings): AppSettings['alchemerDataSource'] {
  // The key and the secret are both needed along with the address, so a partial set leaves surveys
  // off.
  return baseURL && apiKey && apiSecret ? { networkClient: { apiKey, apiSecret, baseURL } } : undefined;
}

/** Lays a deployment's settings into the configuration that every environment shares. */
export function createEnvironment(envName: string, brand: BrandPrefix, settings: Settings): Environment {
  // Paths are appended with their own leading slash, so this address must not end in one: the
  // default home page is this plus "/", and the privacy notice is this plus "/customerservice".
  const siteName = settings.STOREFRONT_URL;
  // Set from the link domain alone, so the app's associated domains are filled even when no
  // developer key turns attribution on.
  const linkDomains = settings.APPSFLYER_LINK_DOMAIN ? [settings.APPSFLYER_LINK_DOMAIN] : [];
  // The default is the storefront's static library folder for the site id. The CDN address falls
  // back to this result in turn, so with neither setting given both are the same.
  const libraryUrl =
    settings.CONTENT_LIBRARY_URL ?? `${siteName}/on/demandware.static/-/Library-Sites-${SITE_ID}`;
  // The "#" is added here, so the setting holds the bare anchor name; without one the address ends
  // after its query.
  const privacyAnchor = settings.PRIVACY_NOTICE_ANCHOR ? `#${settings.PRIVACY_NOTICE_ANCHOR}` : '';
  // The fallbacks written with ?? apply only to absent values, not to empty strings, and rely on
  // readSettings having dropped the empty ones. The hiddenEnvs list names the release environment
  // and the sandbox ones too; the sandbox table replaces it with an empty list after this call.
  return {
    app: {
      version: versionControl[brand],
      envName,
      name: brand === 'tamsel' ? 'tamsel' : 'vevozadurodu',
      urlScheme: URL_SCHEME,
      siteName,
      devSiteName: settings.STOREFRONT_DEV_URL ?? siteName,
      stagingSiteName: settings.STOREFRONT_STAGING_URL ?? siteName,
      homePageUrl: settings.STOREFRONT_HOME_URL ?? `${siteName}/`,
      contactEmail: settings.CONTACT_EMAIL,
      contactPhone: settings.CONTACT_PHONE,
      privacyNoticeUrl: `${siteName}/customerservice?cid=cs-privacy-notice${privacyAnchor}`,
      webShopName: settings.WEB_SHOP_NAME,
      timeZone: settings.SHOP_TIME_ZONE,
      imageServiceUrl: settings.IMAGE_SERVICE_URL,
      storefrontFontsUrl: settings.STOREFRONT_FONTS_URL,
      contentLibrary: { url: libraryUrl, cdnUrl: settings.CONTENT_LIBRARY_CDN_URL ?? libraryUrl },
      designerOrigin: {
        production: settings.DESIGNER_ORIGIN,
        development: settings.DESIGNER_DEV_ORIGIN ?? settings.DESIGNER_ORIGIN,
      },
      sentryDSN: settings.SENTRY_DSN,
      engagementToken: settings.ENGAGEMENT_TOKEN,
      hiddenEnvs: [
        'tamsel_adhoc',
        'tamsel_dev',
        'tamsel_prod',
        'tamsel_store',
        'qm_adhoc',
        'qm_prod',
        'ru_vizad',
        'qm_dev',
        'qm_staging',
        'default',
      ],
      associatedDomains: linkDomains,
      features: featuresOf[brand],
      adobeAnalytics: settings.ADOBE_APP_ID ? { appId: settings.ADOBE_APP_ID } : undefined,
      cms: {
        productionURL: settings.CMS_URL,
        developmentURL: settings.CMS_DEVELOPMENT_URL,
        geoIpURL: settings.GEO_IP_URL,
      },
      siteFeedbackURL: settings.SITE_FEEDBACK_URL,
      applePay: { merchantId: settings.APPLE_PAY_MERCHANT_ID },
      engagement: {
        baseURL: `${settings.ENGAGEMENT_URL}/keldane/v1`,
        cacheTTL: 0,
        appId: '6',
        apiKey: settings.ENGAGEMENT_API_KEY,
        salesforceDataSourceId: 10,
      },
      engagementImages: {
        contentHost: settings.ENGAGEMENT_CONTENT_HOST,
        assetHost: settings.ENGAGEMENT_ASSET_HOST,
      },
      engagementCarousels: {
        justForYou: settings.ENGAGEMENT_JUST_FOR_YOU_CAROUSEL_ID,
        trendingStories: settings.ENGAGEMENT_TRENDING_STORIES_CAROUSEL_ID,
        featuredCategories: settings.ENGAGEMENT_FEATURED_CATEGORIES_CAROUSEL_ID,
      },
      engagementLegacy: {
        baseURL: `${settings.ENGAGEMENT_URL}/engagement-general/v1`,
        cacheTTL: 0,
        appId: settings.ENGAGEMENT_LEGACY_APP_ID,
        apiKey: settings.ENGAGEMENT_LEGACY_API_KEY,
      },
      dataSource: dataSource(settings),
      einsteinDataSource: recommendations(settings),
      experian: {
        country: 'USA',
        networkClient: { baseURL: settings.EXPERIAN_URL, headers: { 'Auth-Token': settings.EXPERIAN_TOKEN } },
      },
      adyen: { publicKey: settings.ADYEN_PUBLIC_KEY },
      vorerozivoro: styleQuiz(settings),
      retry: { retries: 3, factor: 1, minTimeout: 500, maxTimeout: 500, randomize: false },
      alchemerDataSource: surveys(settings),
      appsflyer: attribution(settings),
      onetrust: consent(settings),
      gladlyConfig: liveChat(settings),
      keychain: {
        TOKEN_ECOMMERCE: 'token-davrinolvesk',
        EMAIL_ECOMMERCE: 'email-davrinolvesk',
        PASSWORD_ECOMMERCE: 'password-davrinolvesk',
        BIOMETRICS_EMAIL_ECOMMERCE: 'biometrics-email-davrinolvesk',
        BIOMETRICS_PASSWORD_ECOMMERCE: 'biometrics-password-davrinolvesk',
      },
      klarna: { termsURI: settings.KLARNA_TERMS_URL },
      klarnaExpress: klarnaExpress(settings),
      monetate: personalization(settings),
      dynatrace: { appId: settings.DYNATRACE_APP_ID ?? '', beaconUrl: settings.DYNATRACE_BEACON_URL ?? '' },
      socialLogin: {
        host: settings.SHOPPER_LOGIN_URL,
        base_uri: 'shopper/auth/v1/organizations/',
        org_id: settings.SHOPPER_LOGIN_ORG_ID,
        public_client_id: settings.COMMERCE_CLIENT_ID,
        ocapi_site: SITE_ID,
        deeplink_url: `${settings.APP_PACKAGE_NAME}:/oauth`,
        slas_url: `${siteName}/slasqmapp`,
        apple: { idp_id: 'apple-login' },
        google: { idp_id: 'Google' },
      },
      similarItems: { endpoint: settings.SIMILAR_ITEMS_URL, clientId: settings.SIMILAR_ITEMS_CLIENT_ID },
      rateApp: { iosStoreAppId: settings.APP_STORE_ID, androidStoreAppId: settings.APP_PACKAGE_NAME },
    },
  };
}
