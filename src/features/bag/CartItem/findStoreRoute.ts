import type { CartItem } from '@/commerce/records/cart';
import { getPickUpProductIds, getProductIdsForFindInStore } from './lineRules';

export const FIND_STORE_PATH = '/cart/cart-items/find-store';

/** The route data that looks for a store with the whole bag. */
export const findStoreForBag = (lines: CartItem[]) => ({
  allProductIds: getProductIdsForFindInStore(lines),
  isFromCart: true,
  pickUpListId: getPickUpProductIds(lines),
});
