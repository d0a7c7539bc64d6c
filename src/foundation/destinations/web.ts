import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import type { WebViewError } from '@/platform/webView/types';
import type { PageMessageHandler, PageScreen } from '@/screens/WebView/types';
import type { Destination } from './destination';

/** What an opener may tell the web view. Without any of it, the storefront's page of the route path shows. */
export interface WebViewRouteData {
  uri?: string;
  /** Wins over `uri`. */
  html?: string;
  title?: string;
  /** For the first request, over the default headers. */
  headers?: Record<string, string>;
  method?: 'POST';
  /** The page keeps its own header and footer. */
  showNav?: boolean;
  injectedJavaScript?: string;
  injectedJavaScriptBeforeContentLoad?: string;
  /**
   * Runs in the storefront's pages alone, as it may hold what is the shopper's own. The other two run in every
   * page that the shopper goes on to. Made anew for each page, it tells what is so by then.
   */
  storefrontScript?: () => string;
  /** May answer with `loading` to cover or uncover the page. A failure is shown to the shopper. */
  onMessage?: PageMessageHandler;
  onError?: (error: WebViewError, screen: PageScreen) => void;
  /** Asked before every navigation; false stops it. */
  onLoadWithRequest?: (request: { url: string }, screen: PageScreen) => boolean;
  startInLoadingState?: boolean;
  /** The return and exchange page goes on building itself after it has loaded, so the loader stays a while. */
  androidExchangeOrderView?: boolean;
  basicAuthCredential?: { username: string; password: string };
  /** Left when a load ends. */
  dynatraceAction?: DynatraceAction;
}

export const toWebView = (data: WebViewRouteData): Destination => ['/external', data];

/** The storefront's page of this path, in the web view. */
export const toStorefrontPage = (pathOnSite: string, data?: WebViewRouteData): Destination => [
  pathOnSite,
  data,
];

export const toPrivacyPolicy = (): Destination => toStorefrontPage('/privacy-policy-122619.html');

export const FAQ_PATH = '/faq';

export const toFaq = (data?: WebViewRouteData) => toStorefrontPage(FAQ_PATH, data);

export const toTermsOfUse = (title: string) =>
  toStorefrontPage('/customerservice?cid=cs-company-info-use-terms', { title });

export const toPrivacyNotice = (title: string, anchor = '') =>
  toStorefrontPage(`/customerservice?cid=cs-privacy-notice${anchor}`, { title });

export const toAccountDeletion = (title: string) =>
  toStorefrontPage('/contact-our-data-protection-officer/contact-our-data-protection-officer.html', {
    title,
  });
