import { RNCache } from './RNCache';

/** The id that the cache holds is ahead of any basket record whose basket was merged or made anew meanwhile. */
export const getLatestBasketId = async (basketId: string): Promise<string> =>
  (await RNCache.getInstance().get('basketId')) ?? basketId;
