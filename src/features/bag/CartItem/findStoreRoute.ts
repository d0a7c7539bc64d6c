import type { CartItem } from '@/commerce/records/cart';
import type { CartFindStoreRouteData } from '@/foundation/destinations/stores';
import { getPickUpProductIds, getProductIdsForFindInStore } from './lineRules';

/** The route data that looks for a store with the whole bag. */
export const findStoreForBag = (lines: CartItem[]): CartFindStoreRouteData => ({
  allProductIds: getProductIdsForFindInStore(lines),
  isFromCart: true,
  pickUpListId: getPickUpProductIds(lines),
});
