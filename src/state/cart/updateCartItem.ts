import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CartItemChanges } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

function reportLineChange(dispatch: Dispatch, change: Promise<NormalizedCart>) {
  const withStore = change.then(async (cart) => {
    await setPrefStoreFromCart(dispatch, cart).catch(logError);
    return cart;
  });
  return changeBasket(withStore, cartActions.update, dispatch);
}

export function updateCartItem(dispatch: Dispatch, itemId: string, changes: CartItemChanges) {
  return reportLineChange(dispatch, commerceDataSource.updateCartItem(itemId, changes));
}

/** Makes the line a pick-up at the store. */
export function updateCartItemShipment(
  dispatch: Dispatch,
  itemId: string,
  productId: string,
  quantity: number,
  storeId: string,
) {
  return reportLineChange(
    dispatch,
    commerceDataSource.updateCartItemShipment(itemId, productId, quantity, storeId),
  );
}

/** Sets a line's gift box or message, without showing the bag as loading. */
export async function addGift(dispatch: Dispatch, itemId: string, giftFields: CartItemChanges) {
  const cart = await commerceDataSource.addGiftToCart(itemId, giftFields);
  dispatch({ type: cartActions.update.done, value: cart });
  return cart;
}
