import { createSelector } from 'reselect';
import { CUSTOMER_WISH_LIST_TYPE, GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import type { AppState } from '@/state/types';
import { getCustomerId } from './account';

const getLists = (state: AppState) => state.productLists.data.value;

export const getProductListsLoading = (state: AppState) => state.productLists.data.loading;
export const getProductListsError = (state: AppState) => state.productLists.data.error;
export const getProductSetsCollection = (state: AppState) => state.productLists.productSetsCollection;

const getMemberWishlist = createSelector([getLists, getCustomerId], (lists = {}, customerId) =>
  customerId ? Object.values(lists).find(({ type }) => type === CUSTOMER_WISH_LIST_TYPE) : undefined,
);

/** The member's wish list; for a guest, and until the member's has loaded, the list on the device. */
export const getWishlistData = createSelector(
  [getLists, getMemberWishlist],
  (lists, memberWishlist) => memberWishlist ?? lists?.[GUEST_WISH_LIST_ID],
);

/** The list that a change goes to. Nothing while a member's has not loaded. */
export const getWishlistId = (state: AppState) =>
  getCustomerId(state) ? getMemberWishlist(state)?.id : GUEST_WISH_LIST_ID;

/** Nothing until some list has loaded. */
export const getWishlistProductIds = createSelector(
  [getLists, getWishlistData],
  (lists, wishlist) => lists && (wishlist?.items.map(({ productId }) => productId) ?? []),
);

const getItemsByProductId = createSelector(
  [getWishlistData],
  (wishlist) => new Map(wishlist?.items.map((item) => [item.productId, item])),
);

export const getWishlistItem = (state: AppState, productId: string) =>
  getItemsByProductId(state).get(productId);

/** For a heart, which then redraws only when its own product comes or goes. */
export const getIsInWishlist = (state: AppState, productId: string) =>
  getItemsByProductId(state).has(productId);
