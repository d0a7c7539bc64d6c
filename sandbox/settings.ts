/** The ids and keys that the sandbox's services accept. The app has its own copy, as it would of a real backend's. */
export const settings = {
  siteId: 'VevozaDurodu_US',
  commerceClientId: 'sandbox-commerce-client',
  organizationId: 'f_ecom_sandbox',
  appRedirectUri: 'com.davrinolvesk.sandbox:/oauth',
  storefrontAuth: 'storefront:sandbox',
  searchProxyClientId: 'sandbox-proxy-client',
  searchProxyClientSecret: 'sandbox-proxy-secret',
  einsteinSiteId: 'sandbox-site',
  einsteinClientId: 'sandbox-einstein-client',
  similarItemsClientId: 'sandbox-similar-client',
  reviewsPasskey: 'sandboxReviewsPasskey',
  addressToken: 'sandbox-address-token',
  engagementAppId: 'sandbox-engagement-app',
  engagementApiKey: 'sandbox-engagement-legacy-key',
  engagementToken: 'sandbox-engagement-token',
  klarnaMerchantId: 'sandbox-klarna-merchant',
} as const;
