import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

export async function applyPromo(dispatch: Dispatch, code: string): Promise<void> {
  await changeBasket(commerceDataSource.applyPromo(code), cartActions.promo, dispatch);
}

export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  await changeBasket(commerceDataSource.removePromo(couponItemId), cartActions.promo, dispatch);
}
