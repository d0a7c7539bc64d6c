import { getUrlQueryParam } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';

const PAYPAL_APPROVAL_PATHS = ['/return?isFromCart=', '/customerservice?cid=cs-start-a-return', '/support'];

/** Any site can carry our address in its query, so only the parsed host says whose page it is. */
function hostOf(address: string): string {
  try {
    return new URL(address).host;
  } catch {
    return '';
  }
}

const domainOf = (storefront: string) => hostOf(storefront).replace(/^www\./, '');
const isOnStorefront = (url: string, storefront: string) =>
  `.${hostOf(url)}`.endsWith(`.${domainOf(storefront)}`);

/** What a link says about a payment when its provider's app, and not the page in ours, returns to the shop. */
export function readReturnLink(url: string): 'approved' | 'cancelled' | undefined {
  if (!isOnStorefront(url, env.app.siteName)) return undefined;
  if (/\/cancel\?token=/.test(url) || getKlarnaReturnResult(url) === 'cancel') return 'cancelled';
  return /\/return\?isFromCart=|\/checkoutPaymentReturn\?/.test(url) ? 'approved' : undefined;
}

/** What an address in PayPal's web view says about the payment. Nothing for PayPal's own pages. */
export function readPayPalAddress(
  url: string,
  storefront = env.app.siteName,
): 'approved' | 'cancelled' | undefined {
  if (!isOnStorefront(url, storefront)) return undefined;

  const leadsTo = (path: string) => url.includes(domainOf(storefront) + path);
  if (leadsTo(`/cancel?token=${getUrlQueryParam('token', url)}`) || leadsTo('/404')) return 'cancelled';
  return PAYPAL_APPROVAL_PATHS.some(leadsTo) ? 'approved' : undefined;
}

export interface KlarnaResult {
  klarnaRedirectResult?: string;
  klarnaOrderCanceled?: true;
}

/** What an address in Klarna's web view says about the payment. Nothing for Klarna's own pages. */
export function readKlarnaAddress(
  url: string,
  isCancelDialogOpen: boolean,
  homePage = env.app.homePageUrl,
): KlarnaResult | undefined {
  if (getKlarnaReturnResult(url) === 'cancel') return { klarnaOrderCanceled: true };
  if (hostOf(url) !== hostOf(homePage) || !url.includes(homePage)) return undefined;

  // Confirming the cancel dialog also returns with a redirect result.
  const klarnaRedirectResult = getUrlQueryParam('redirectResult', url);
  return klarnaRedirectResult && !isCancelDialogOpen
    ? { klarnaRedirectResult }
    : { klarnaOrderCanceled: true };
}

export const getKlarnaReturnResult = (url: string): string | null =>
  url.includes('/checkoutPaymentReturn?') ? getUrlQueryParam('result', url) : null;
