/*
 * Holds the steps that change a request before it is sent: the locale, the detour of searches to
 * the proxy, and the app's own headers. The request steps return a copy or the request itself, so
 * a retry can start from the unchanged original.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { getMulesoftURLParams, shouldUseMulesoft } from '@/commerce/client/searchProxy';
import type { CommerceRequest, RequestHeaders } from '@/commerce/client/types';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { getUserAgent } from '@/foundation/requests/getUserAgent';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { env } from '@/framework/env/env';

const LOCALIZED_PATHS = /\/(categories|items|shipments)/;

export function withLocale(request: CommerceRequest, baseURL = ''): CommerceRequest {
  const { url } = request;
  if (typeof url !== 'string' || !baseURL.includes('qmdapi') || !LOCALIZED_PATHS.test(url)) return request;
  return { ...request, url: `${url}${url.includes('?') ? '&' : '?'}locale=en-US` };
}

/** Sends a product search to the proxy, when that is switched on, without the shop API's headers. */
export async function viaSearchProxy(request: CommerceRequest): Promise<CommerceRequest> {
  const { url } = request;
  // The address is tested first, so other requests cost no storage read.
  if (typeof url !== 'string' || !url.includes('/product_search') || !(await shouldUseMulesoft())) {
    return request;
  }
  const { apiConfig, mulesoftConfig } = env.app.dataSource;
  if (!mulesoftConfig) return request;
  // The names are kept with undefined values so that they override the defaults of the same name;
  // leaving them out would let the defaults through.
  const withoutDefaults = mapValues(apiConfig.networkClient.headers, () => undefined);
  // The visitor parameters begin with "&", so "/product_search" becomes
  // "/product_search?&_br_uid_2=…". A start given by the caller replaces the 0.
  return {
    ...request,
    baseURL: mulesoftConfig.baseUrl,
    url: `${url}${url.includes('?') ? '' : '?'}${await getMulesoftURLParams({})}`,
    params: { start: 0, ...request.params },
    headers: { ...withoutDefaults, 'x-apptype': undefined, ...mulesoftConfig.headers },
  };
}

export async function appHeaders(): Promise<RequestHeaders> {
  return {
    'user-agent': getUserAgent(),
    'x-employee-tnc': String((await getStorageValue(AsyncStorageKeys.IsEmployee)) === 'true'),
    'x-enable-sts-sdd': String(featureEnabled(Features.SDD)),
  };
}
