import type { CartItem, NormalizedCart } from '@/commerce/records/cart';

/** The pick-up lines (or, on request, all the lines) that are not waiting at this store. */
export function findDifferentStoreBOPIS(
  cart: Pick<NormalizedCart, 'items'>,
  storeId: string,
  includeAllLines = false,
): CartItem[] {
  return cart.items.filter((line) => (includeAllLines || line.bopis) && line.c_fromStoreId !== storeId);
}
