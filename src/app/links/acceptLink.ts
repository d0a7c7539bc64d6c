import { formatProductDeeplink } from '@/foundation/links/formatProductDeeplink';
import { handleDeeplinkUtmParams } from './utmParameters';

/** The attribution SDK delivers these through its own listener. */
const isOnelinkUrl = (url: string) => url.includes('onelink') || url.includes('af_deeplink');

/** The sign-in that is waiting for it takes the return from an identity provider. */
const isSocialAuthUrl = (url: string) => url.includes('/oauth');

/** Takes a URL from the operating system: reports its campaign and rewrites it. Nothing for one that is somebody else's. */
export function acceptLink(url: string | null | undefined): string | undefined {
  if (!url || isOnelinkUrl(url) || isSocialAuthUrl(url)) return undefined;

  handleDeeplinkUtmParams(url);
  return formatProductDeeplink(url);
}
