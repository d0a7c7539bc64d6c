import { RNCache } from '@/foundation/storage/RNCache';

const BASKET_ID = 'basketId';

export function getCachedBasketId(): Promise<string | undefined> {
  return RNCache.getInstance().get(BASKET_ID);
}

export function cacheBasketId(basketId: string | undefined): Promise<void> {
  return RNCache.getInstance().set(BASKET_ID, basketId);
}

/** The cache is ahead of any cart record when a basket was just handed over to a new guest token. */
export async function getLatestBasketId(basketId: string): Promise<string> {
  return (await getCachedBasketId()) ?? basketId;
}
