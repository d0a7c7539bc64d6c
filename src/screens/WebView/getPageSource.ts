/*
 * Turns checked route data into what the web view loads: the opener's HTML alone, or an address
 * with a method and headers.
 */
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { encodeBase64 } from '@/commerce/client/headers';
import type { WebViewRouteData } from '@/foundation/destinations/web';
import { getEnvUri, host, isStorefrontAddress } from '@/foundation/storefront/storefrontHost';
import { env } from '@/framework/env/env';
import type { WebViewSource } from '@/platform/webView/types';

/**
 * Without a credential the result is an empty string, so the header is still present for the
 * storefront, but blank.
 */
function storefrontAuthorization(): string {
  const { envName, dataSource } = env.app;
  const credential = envName.includes('staging') ? dataSource.hostStagingAuth : dataSource.hostAuth;
  return credential ? `Basic ${encodeBase64(credential)}` : '';
}

export function getPageSource(
  { html, uri, headers, method }: WebViewRouteData,
  routePath: string,
): WebViewSource {
  if (html) return { html };

  // Without a given address the route path is put behind the host: "/faq" becomes the storefront's
  // own page of that name. The order of the headers below matters, as the opener's come last and
  // replace those of the same name.
  const address = uri ? getEnvUri(uri) : `${host}${routePath}`;
  return {
    uri: address,
    method,
    headers: {
      credentials: 'same-origin',
      ...(isStorefrontAddress(address) && { Authorization: storefrontAuthorization() }),
      ...(isPlainObject(headers) && headers),
    },
  };
}
