/*
 * Applies and removes promotions on the cart. Both requests report through the same
 * `cartActions.promo`, so the action type does not tell an apply from a removal.
 */
import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { asyncAction } from '@/state/async/asyncAction';
import { cartActions } from './cartActions';

export async function applyPromo(dispatch: Dispatch, code: string): Promise<void> {
  await asyncAction(commerceDataSource.applyPromo(code), cartActions.promo, dispatch);
}

/**
 * Takes the id of the coupon's entry in the cart, not the code that the shopper typed.
 */
export async function removePromo(dispatch: Dispatch, couponItemId: string): Promise<void> {
  await asyncAction(commerceDataSource.removePromo(couponItemId), cartActions.promo, dispatch);
}
