import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductList } from '@/commerce/records/productList';
import { CUSTOMER_WISH_LIST_TYPE, GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { AppStore } from '@/framework/app/types';
import { holdSession, withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistId } from '@/state/selectors/wishlist';
import { GuestWishlist } from './GuestWishlist';
import { mergeGuestWishlist } from './mergeGuestWishlist';
import { productListsActions } from './productListsActions';
import { updateProductDetailsData } from './updateProductDetailsData';

const NEW_WISH_LIST = {
  type: CUSTOMER_WISH_LIST_TYPE,
  name: 'Wishlist',
  description: 'Wishlist products',
  public: false,
};

const isWishList = ({ id, type }: ProductList) => Boolean(id) && type === CUSTOMER_WISH_LIST_TYPE;

/** Overlapping loads would each make a wish list, and each send the guest's items. */
const inTurn = createQueue();

async function loadCustomerLists(customerId: string): Promise<ProductList[]> {
  const checkSession = holdSession();
  const lists = await commerceDataSource.customFetchProductLists(
    customerId,
    { expand: 'images,prices,product' },
    true,
  );
  const wishList =
    lists.find(isWishList) ?? (await commerceDataSource.createProductList(customerId, NEW_WISH_LIST));
  // The wishes on the device would be the next guest's.
  checkSession();
  if (!wishList || !isWishList(wishList)) return lists;
  return [await mergeGuestWishlist(customerId, wishList), ...lists.filter((list) => list !== wishList)];
}

async function loadLists(customerId?: string): Promise<ProductList[]> {
  const customerLists = customerId ? await loadCustomerLists(customerId) : [];
  const guestList = (await GuestWishlist.load().catch(recordFailure)) ?? [];
  return customerLists.concat(guestList);
}

function findProductSets(dispatch: Dispatch, lists: ProductList[]): void {
  const products = lists
    .filter((list) => isWishList(list) || list.id === GUEST_WISH_LIST_ID)
    .flatMap(({ items }) => items.flatMap(({ product }) => product ?? []));
  void updateProductDetailsData(dispatch, products);
}

async function readLists(dispatch: Dispatch, customerId?: string): Promise<void> {
  const lists = await asyncAction(loadLists(customerId), productListsActions.getAllLists, dispatch);
  findProductSets(dispatch, lists);
}

/** Loads the guest list and, for a member, their lists, with the guest's items merged into the wish list. */
export async function fetchProductLists(dispatch: Dispatch, customerId?: string): Promise<void> {
  if (!featureEnabled(Features.WISHLIST)) return;
  await withPlainFailure(() => inTurn(() => readLists(dispatch, customerId)));
}

/**
 * The list that a change goes to. A member's is read first when it has not loaded yet, or could not be. It rejects when
 * the member signs out meanwhile: the change was none of the next shopper's.
 */
export async function requireWishlistId({ dispatch, getState }: AppStore): Promise<string> {
  const findId = () => getWishlistId(getState());
  const read = async () => findId() || (await readLists(dispatch, getCustomerId(getState())));
  if (!findId()) await withinSession(inTurn(read));
  return required(findId(), 'The wishlist cannot be read');
}

export async function getGuestWishlist(dispatch: Dispatch): Promise<void> {
  if (!featureEnabled(Features.WISHLIST)) return;
  const list = await withPlainFailure(() =>
    asyncAction(GuestWishlist.load(), productListsActions.getGuestWishlist, dispatch, { silent: true }),
  );
  findProductSets(dispatch, [list]);
}
