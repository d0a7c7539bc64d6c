import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { GUEST_WISH_LIST_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { AppStore } from '@/framework/app/types';
import { addToProductList } from '@/state/productLists/addToProductList';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { changeBasket } from './changeBasket';
import { addNonTamselItems } from './notices';

/** The backend puts the products on a member's wishlist. A guest's is on the device, out of its reach. */
export async function showOnWishlist({ dispatch, getState }: AppStore, productIds: string[] = []) {
  if (!featureEnabled(Features.WISHLIST)) return;
  const customerId = getCustomerId(getState());
  if (customerId) return fetchProductLists(dispatch, customerId);
  for (const id of productIds) await addToProductList(dispatch, GUEST_WISH_LIST_ID, id);
}

/** Has the backend set aside the lines that this app cannot sell, without showing the bag as loading. */
export async function removeNotOrderableItems(store: AppStore, basketId: string): Promise<NormalizedCart> {
  const { dispatch } = store;
  const check = (basket: CommerceDataSource) => basket.checkNonShoppableItems(basketId);
  const cart = await changeBasket(dispatch, check, { silent: true });
  const { nonTamselItems } = cart;
  if (nonTamselItems?.productIDs.length) {
    addNonTamselItems(dispatch, nonTamselItems);
    await showOnWishlist(store, nonTamselItems.productIDs).catch(logError);
  }
  return cart;
}
