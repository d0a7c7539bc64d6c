import { groupBy } from 'es-toolkit/array/groupBy';
import { createSelector, weakMapMemoize } from 'reselect';
import { getWishedId } from '@/commerce/productLists/listItems';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import { CUSTOMER_WISH_LIST_TYPE, GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import type { AppState, ProductListsState } from '@/state/types';
import { getCustomerId } from './account';

const getLists = (state: AppState) => state.productLists.data.value;
const getProducts = (state: AppState) => state.productLists.products.value;

export const getProductListsLoading = (state: AppState) => state.productLists.data.loading;
export const getProductListsError = ({ productLists: { data, products } }: AppState) =>
  data.error ?? products.error;
export const getProductSetsCollection = (state: AppState) => state.productLists.productSetsCollection;

const getMemberWishlist = createSelector([getLists, getCustomerId], (lists = {}, customerId) =>
  customerId ? Object.values(lists).find(({ type }) => type === CUSTOMER_WISH_LIST_TYPE) : undefined,
);

/** The list that a change goes to. Nothing while a member's has not loaded. */
export const getWishlistId = (state: AppState) =>
  getCustomerId(state) ? getMemberWishlist(state)?.id : GUEST_WISH_LIST_ID;

/** The member's wish list; for a guest, and until the member's has loaded, the list on the device. */
const getWishes = createSelector(
  [getLists, getMemberWishlist],
  (lists, memberWishlist) => memberWishlist ?? lists?.[GUEST_WISH_LIST_ID],
);

/** The same parts give the same object, so that a card is drawn anew only when its own wish changes. */
const withProduct = weakMapMemoize((item: ProductListItem, product?: NormalizedProduct | null) => ({
  ...item,
  product: product ?? undefined,
  isWithdrawn: product === null,
}));

/** Null when it is sold no more. What a member's list says of a product stands in for one that could not be read. */
const productOf = ({ productId, product }: ProductListItem, read: ProductListsState['products']['value']) =>
  read && (productId in read ? read[productId] : product);

/** The wish list as it is drawn. Nothing until something has been read of its products. */
export const getWishlistData = createSelector([getWishes, getProducts], (wishes, products) => {
  const items = wishes?.items.map((item) => withProduct(item, productOf(item, products))) ?? [];
  const isUnread = items.length > 0 && !items.some(({ product, isWithdrawn }) => product || isWithdrawn);
  return wishes && !isUnread ? { ...wishes, items } : undefined;
});

/** Nothing until some list has loaded. */
export const getWishlistProductIds = createSelector(
  [getLists, getWishes],
  (lists, wishes) => lists && (wishes?.items.map(({ productId }) => productId) ?? []),
);

const getItemsByWishedId = createSelector(
  [getWishes],
  (wishes) =>
    new Map(Object.entries(groupBy(wishes?.items ?? [], ({ productId }) => getWishedId(productId)))),
);

/** One, but for an e-gift card that earlier versions have saved under both of its ids. */
export const getWishlistItems = (state: AppState, productId: string): ProductListItem[] =>
  (getItemsByWishedId(state).get(getWishedId(productId)) ?? []).map((item) => {
    const product = productOf(item, getProducts(state));
    return product === undefined ? item : withProduct(item, product);
  });

export const getWishlistItem = (state: AppState, productId: string): ProductListItem | undefined =>
  getWishlistItems(state, productId)[0];

/** For a heart, which then redraws only when its own product comes or goes. */
export const getIsInWishlist = (state: AppState, productId: string) =>
  getItemsByWishedId(state).has(getWishedId(productId));
