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

/** What an address in PayPal's web view says about the payment. Nothing for PayPal's own pages. */
export function readPayPalAddress(
  url: string,
  storefront = env.app.siteName,
): 'approved' | 'cancelled' | undefined {
  const domain = hostOf(storefront).replace(/^www\./, '');
  if (!`.${hostOf(url)}`.endsWith(`.${domain}`)) return undefined;

  const leadsTo = (path: string) => url.includes(domain + path);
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
