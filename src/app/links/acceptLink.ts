import { formatProductDeeplink } from '@/foundation/links/formatProductDeeplink';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { handleDeeplinkUtmParams } from './utmParameters';

/** The attribution SDK delivers these through its own listener. */
const isOnelinkUrl = (url: string) => url.includes('onelink') || url.includes('af_deeplink');

/** The sign-in that is waiting for it takes the return from an identity provider. */
const isSocialAuthUrl = (url: string) => url.includes('/oauth');

/**
 * Takes a URL from the operating system: reports its campaign, rewrites it and remembers it for the listing,
 * which reads its filters from there. Nothing for a URL that is somebody else's to handle.
 */
export async function acceptLink(url: string | null | undefined): Promise<string | undefined> {
  if (!url || isOnelinkUrl(url) || isSocialAuthUrl(url)) return undefined;

  handleDeeplinkUtmParams(url);
  const link = formatProductDeeplink(url);
  await setStorageValue(AsyncStorageKeys.ActiveRouteURL, link);
  return link;
}
