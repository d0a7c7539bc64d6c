import { env } from '@/framework/env/env';

const PRODUCTION_PREFIX = 'zuzir://';

/** The app link for the target of a search redirect; empty when it is neither an app link nor a storefront page. */
export function convertUniversalToDeeplink(target: string): string {
  const { envName, urlScheme, siteName } = env.app;
  const prefix = `${urlScheme}://`;
  // A staging build has a scheme of its own, but shares the redirects written for production.
  const url =
    envName.includes('staging') && !target.includes(urlScheme)
      ? target.replace(PRODUCTION_PREFIX, prefix)
      : target;
  if (url.startsWith(urlScheme)) return url;
  return url.includes(siteName) ? url.replace(`${siteName}/`, prefix) : '';
}
