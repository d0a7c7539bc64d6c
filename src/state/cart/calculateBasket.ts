import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CalculateBasketOptions } from '@/commerce/types';
import { asyncAction } from '@/state/async/asyncAction';
import { cartActions } from './cartActions';

/** Has the backend work out prices, promotions and tax again. */
export function calculateBasket(
  dispatch: Dispatch,
  basketId?: string,
  options?: CalculateBasketOptions,
  silent = false,
) {
  return asyncAction(
    commerceDataSource.calculateBasket(basketId, options),
    cartActions.calculate,
    dispatch,
    silent,
  );
}

/** Has the backend set aside the lines that this app cannot sell, without showing the bag as loading. */
export async function removeNotOrderableItems(dispatch: Dispatch, basketId: string) {
  const cart = await commerceDataSource.checkNonShoppableItems(basketId);
  dispatch({ type: cartActions.update.done, value: cart });
  return cart;
}
