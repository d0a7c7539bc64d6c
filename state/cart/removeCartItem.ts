/*
 * Removes a line by setting its quantity to 0, then passes the cart that comes back to Monetate,
 * to the clean-up of unavailable items and to the caller.
 */
import type { Dispatch } from 'redux';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { asyncAction } from '@/state/async/asyncAction';
import { cartActions } from './cartActions';
import { removeUnAvailableItems } from './removeUnAvailableItems';

export async function removeCartItem(dispatch: Dispatch, itemId: string): Promise<NormalizedCart> {
  const cart = await asyncAction(
    commerceDataSource.customUpdateCartItemQty(itemId, 0),
    cartActions.remove,
    dispatch,
  );
  MonetateSingleton.getInstance().reportAddCartRows(cart);
  // Not awaited, so the caller gets its cart without waiting for this clean-up to finish.
  void removeUnAvailableItems(dispatch, cart.items);
  return cart;
}
