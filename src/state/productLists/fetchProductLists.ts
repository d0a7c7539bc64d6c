import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductList } from '@/commerce/records/productList';
import { CUSTOMER_WISH_LIST_TYPE } from '@/foundation/constants/commerce';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { AppStore } from '@/framework/app/types';
import { holdSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistId } from '@/state/selectors/wishlist';
import { fetchListProducts } from './fetchListProducts';
import { GuestWishlist } from './GuestWishlist';
import { inTurn } from './inTurn';
import { mergeGuestWishlist } from './mergeGuestWishlist';
import { productListsActions } from './productListsActions';

const NEW_WISH_LIST = {
  type: CUSTOMER_WISH_LIST_TYPE,
  name: 'Wishlist',
  description: 'Wishlist products',
  public: false,
};

const isWishList = ({ id, type }: ProductList) => Boolean(id) && type === CUSTOMER_WISH_LIST_TYPE;

/** The wish list comes first. */
async function loadCustomerLists(customerId: string): Promise<ProductList[]> {
  const checkSession = holdSession();
  const lists = await commerceDataSource.customFetchProductLists(customerId, {
    expand: 'images,prices,product',
  });
  const wishList =
    lists.find(isWishList) ?? (await commerceDataSource.createProductList(customerId, NEW_WISH_LIST));
  // The wishes on the device would be the next guest's.
  checkSession();
  if (!wishList || !isWishList(wishList)) return lists;
  const merged = await mergeGuestWishlist(customerId, wishList).catch(recordFailure);
  return [merged ?? wishList, ...lists.filter((list) => list !== wishList)];
}

async function readLists(dispatch: Dispatch, customerId?: string): Promise<void> {
  const loading = customerId ? loadCustomerLists(customerId) : GuestWishlist.load().then((list) => [list]);
  const [wishList] = await asyncAction(loading, productListsActions.getAllLists, dispatch);
  // No change waits for the products.
  const ids = wishList?.items.map(({ productId }) => productId) ?? [];
  fetchListProducts(dispatch, ids).catch(recordFailure);
}

/** Loads the guest's list or a member's lists, with the guest's items merged into the wish list. */
export async function fetchProductLists(dispatch: Dispatch, customerId?: string): Promise<void> {
  if (!featureEnabled(Features.WISHLIST)) return;
  await withPlainFailure(() => inTurn(() => readLists(dispatch, customerId)));
}

export const getGuestWishlist = (dispatch: Dispatch): Promise<void> => fetchProductLists(dispatch);

/**
 * The list that a change goes to. A member's is read first when it has not loaded yet, or could not be. It rejects when
 * the member signs out meanwhile: the change was none of the next shopper's.
 */
export async function requireWishlistId({ dispatch, getState }: AppStore): Promise<string> {
  const findId = () => getWishlistId(getState());
  if (!findId()) await inTurn(async () => findId() || readLists(dispatch, getCustomerId(getState())));
  return required(findId(), 'The wishlist cannot be read');
}
