type BrandKey = 'vevozadurodu' | 'tamsel';

/** The prefix of a brand's environment names, versions and artwork folders. */
export type BrandPrefix = 'qm' | 'tamsel';

/** For each feature, the locales in which it is on. A feature without an entry is off. */
export type FeatureTable = Readonly<Record<string, { locale: readonly string[] }>>;

interface NetworkClientConfig {
  baseURL: string;
  headers: Record<string, string>;
}

interface EngagementConfig {
  baseURL: string;
  cacheTTL: number;
  appId: string;
  apiKey: string;
}

interface CommerceApiConfig {
  clientId: string;
  endpoint: string;
  storeCurrencyCode: string;
  /** Base of the storefront's controllers. */
  orderUrl: string;
  networkClient: NetworkClientConfig;
}

export interface CommercetoolsSettings {
  projectKey: string;
  apiHost: string;
  authHost: string;
  clientId: string;
  clientSecret: string;
  scopes: string | string[];
  storeCurrencyCode?: string;
  locale?: string;
  countryCode?: string;
  /** The attributes that are a product's options; as a text, with commas between them. */
  variantOptions?: string | string[];
}

export interface DataSourceConfig {
  /** "commercecloud", "commercetools", or anything else for the mock. */
  type: string;
  commercetools?: CommercetoolsSettings;
  mobileSitePreference: string[];
  /** "user:password" for storefronts behind Basic authorization. */
  hostAuth?: string;
  hostStagingAuth?: string;
  mulesoftConfig?: { baseUrl: string; headers: { client_id: string; client_secret: string } };
  apiConfig: CommerceApiConfig;
  bazaarvoice?: {
    apiversion: string;
    site_name: string;
    client_id: string;
    endpoint: string;
    passkey: string;
    /** The origin of the hosted review form. */
    displayUrl?: string;
  };
}

interface RecommendationApiConfig {
  clientId: string;
  endpoint: string;
  uri: string;
  /** The code of the retailer's commerce instance. */
  realm: string;
  storeCurrencyCode: string;
  networkClient: NetworkClientConfig;
}

interface SocialLoginConfig {
  host: string;
  base_uri: string;
  org_id: string;
  public_client_id: string;
  ocapi_site: string;
  deeplink_url: string;
  slas_url: string;
  apple: { idp_id: string };
  google: { idp_id: string };
}

export interface AppsFlyerConfig {
  associatedDomains: string[];
  onelinkTemplateId?: string;
  config: {
    devKey: string;
    appId: string;
    isDebug: boolean;
    onInstallConversionDataListener: boolean;
    onDeepLinkListener: boolean;
    timeToWaitForATTUserAuthorization: number;
  };
}

interface GladlyConfig {
  appId: string;
  stylistChatAppId: string;
  env: string;
  dismissText: string;
  font: string;
  fontSize: number;
  headerText: string;
  secondaryFont: string;
  secondaryFontSize: number;
}

interface RetryConfig {
  retries: number;
  factor: number;
  minTimeout: number;
  maxTimeout: number;
  randomize: boolean;
}

/** The settings that the running app reads. A missing optional block leaves its feature off. */
export interface AppSettings {
  version: string;
  envName: string;
  name: BrandKey;
  urlScheme: string;
  siteName: string;
  devSiteName: string;
  stagingSiteName: string;
  /** The storefront's home page, ending with a slash. Klarna's payment page returns to an address under it. */
  homePageUrl: string;
  contactEmail: string;
  contactPhone: string;
  privacyNoticeUrl: string;
  /** How texts name the main brand's web shop. */
  webShopName: string;
  /** The shop's, in which its documents name days, such as "America/New_York". */
  timeZone: string;
  /** The image service's origin, "/is/image/" and the company folder, ending with a slash. */
  imageServiceUrl: string;
  /** The style sheet that serves the storefront's web fonts. */
  storefrontFontsUrl?: string;
  /** The storefront's static pictures, at the storefront itself and at the image CDN. */
  contentLibrary: { url: string; cdnUrl: string };
  /** Where the customisation partner's designer comes from. */
  designerOrigin: { production?: string; development?: string };
  sentryDSN?: string;
  engagementToken: string;
  hiddenEnvs: string[];
  associatedDomains: string[];
  features: FeatureTable;
  adobeAnalytics?: { appId: string };
  cms: { productionURL?: string; developmentURL?: string; geoIpURL?: string };
  siteFeedbackURL?: string;
  applePay: { merchantId: string };
  engagement: EngagementConfig & { salesforceDataSourceId: number };
  engagementImages: { contentHost?: string; assetHost?: string };
  /** The ids of the carousels that have reports of their own. */
  engagementCarousels: { justForYou?: string; trendingStories?: string; featuredCategories?: string };
  engagementLegacy: EngagementConfig;
  dataSource: DataSourceConfig;
  einsteinDataSource?: { apiConfig: RecommendationApiConfig };
  experian: { country: string; networkClient: NetworkClientConfig };
  adyen: { publicKey: string };
  vorerozivoro?: { endpoint: string; apiKey: string; locale: string };
  retry: RetryConfig;
  alchemerDataSource?: { networkClient: { apiKey: string; apiSecret: string; baseURL: string } };
  appsflyer?: AppsFlyerConfig;
  onetrust?: {
    storageLocation: string;
    domainIdentifier: { ios: string; android: string };
    languageCode: string;
  };
  gladlyConfig?: GladlyConfig;
  keychain: {
    TOKEN_ECOMMERCE: string;
    EMAIL_ECOMMERCE: string;
    PASSWORD_ECOMMERCE: string;
    BIOMETRICS_EMAIL_ECOMMERCE: string;
    BIOMETRICS_PASSWORD_ECOMMERCE: string;
  };
  klarna: { termsURI: string };
  klarnaExpress?: { mid: string; env: string; domain: string; cdnUrl: string };
  monetate?: { accountName: string; domain: string; instance: string; shortname: string };
  dynatrace: { appId: string; beaconUrl: string };
  socialLogin: SocialLoginConfig;
  similarItems: { endpoint: string; clientId: string };
  rateApp: { iosStoreAppId?: string; androidStoreAppId?: string };
}

export interface UpdateSettings {
  /** The address of the update service. */
  baseURL: string;
  /** The app's name there. */
  name: string;
  /** The key of the lane that the build is set up for. */
  deploymentKey: string;
}

export interface Environment {
  app: AppSettings;
  /** What the menu of a screen-map app leaves out. The app's own menu reads `app.hiddenEnvs`. */
  hiddenEnvs?: string[];
  codepush?: { ios?: UpdateSettings; android?: UpdateSettings };
}

/** The environments of a build by name. An entry without a file is skipped. */
export type EnvironmentTable = Readonly<Record<string, Environment | null>>;

export type EnvironmentTableOfBuild = (buildSettings: Readonly<Record<string, unknown>>) => EnvironmentTable;
