import { appLink } from '@/foundation/links/appLink';
import { formatProductDeeplink } from '@/foundation/links/formatProductDeeplink';
import { env } from '@/framework/env/env';
import { handleDeeplinkUtmParams } from './utmParameters';

/** The attribution SDK delivers these through its own listener. Their domain can be one of the brand's. */
const isOnelinkUrl = (url: string) =>
  url.includes('onelink') ||
  url.includes('af_deeplink') ||
  env.app.associatedDomains.some((domain) => /^https?:\/\/([^/?#]+)/i.exec(url)?.[1] === domain);

/** The sign-in that is waiting for it takes the return from an identity provider. */
const isSocialAuthUrl = (url: string) => url.includes('/oauth');

/** Whoever writes "zuzir:///orders" means "zuzir://orders". */
export const withoutExtraSlash = (url: string): string =>
  url.startsWith(appLink('/')) ? appLink(url.slice(appLink('/').length)) : url;

/** Takes a URL from the operating system: reports its campaign and rewrites it. Nothing for one that is somebody else's. */
export function acceptLink(address: string | null | undefined): string | undefined {
  if (!address || isOnelinkUrl(address) || isSocialAuthUrl(address)) return undefined;

  const url = withoutExtraSlash(address);
  handleDeeplinkUtmParams(url);
  return formatProductDeeplink(url);
}
