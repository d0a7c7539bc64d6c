/*
 * Holds the addresses of the storefront's order and gift card services and builds the options for
 * requests to it. The cookies are read anew for each set of options, so they are those of the
 * current session.
 */
import { env } from '@/framework/env/env';
import { getCookies } from './cookies';
import { AUTHORIZATION } from './headers';
import type { RequestHeaders, RequestOptions } from './types';

const { endpoint, orderUrl } = env.app.dataSource.apiConfig;

export const ORDER_HISTORY_URL = `${orderUrl}/default/SterlingOrderHistoryService-OrderHistoryService`;
export const ORDER_DETAILS_URL = `${orderUrl}/default/SterlingOrderHistoryService-OrderDetailsService`;
export const GIFT_CARD_BALANCE_URL = `${orderUrl}/en_US/FirstDataGCService-ReturnGCBalance`;

export const getSessionCookies = (): Promise<string> => getCookies(endpoint);

/** The session's cookies belong to the shop API's host, so the storefront gets them by hand. */
export async function storefrontOptions(headers: RequestHeaders): Promise<RequestOptions> {
  // `omit` keeps the platform from adding cookies of its own beside the header. The caller's
  // headers are spread first, so an `Authorization` or `Cookie` among them is replaced.
  return {
    credentials: 'omit',
    headers: { ...headers, Authorization: AUTHORIZATION, Cookie: await getSessionCookies() },
  };
}
