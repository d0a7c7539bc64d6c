/*
 * Removes a line by setting its quantity to zero within changeBasket, then reports the rows of the
 * resulting bag to Monetate. A rejected change skips the report and reaches the caller.
 */
import type { Dispatch } from 'redux';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

export async function removeCartItem(dispatch: Dispatch, itemId: string): Promise<NormalizedCart> {
  const cart = await changeBasket(dispatch, (basket) => basket.customUpdateCartItemQty(itemId, 0), {
    types: cartActions.remove,
    about: [itemId],
  });
  MonetateSingleton.getInstance().reportAddCartRows(cart);
  return cart;
}
