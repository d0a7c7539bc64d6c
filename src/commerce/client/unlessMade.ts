import type { NormalizedCart } from '@/commerce/records/cart';
import { recordFailure } from '@/platform/failures/recordFailure';
import { isMissing, isRefusal } from './errors';

interface BasketReader {
  fetchCart(): Promise<NormalizedCart>;
}

/**
 * A change that seems to fail may only have lost its answer, and what it was to remove may have gone before: it counts
 * when the basket has it.
 */
export async function unlessMade(
  basket: BasketReader,
  change: Promise<NormalizedCart>,
  isMade: (cart: NormalizedCart) => boolean,
): Promise<NormalizedCart> {
  try {
    return await change;
  } catch (failure) {
    const isRefused = isRefusal(failure) && !isMissing(failure);
    const latest = isRefused ? undefined : await basket.fetchCart().catch(recordFailure);
    if (latest && isMade(latest)) return latest;
    throw failure;
  }
}
