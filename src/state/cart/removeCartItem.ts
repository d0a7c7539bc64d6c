import type { Dispatch } from 'redux';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';
import { removeUnAvailableItems } from './removeUnAvailableItems';

export async function removeCartItem(dispatch: Dispatch, itemId: string): Promise<NormalizedCart> {
  const cart = await changeBasket(
    commerceDataSource.customUpdateCartItemQty(itemId, 0),
    cartActions.remove,
    dispatch,
  );
  MonetateSingleton.getInstance().reportAddCartRows(cart);
  void removeUnAvailableItems(dispatch, cart.items);
  return cart;
}
