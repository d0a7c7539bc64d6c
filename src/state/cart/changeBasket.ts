import type { Dispatch } from 'redux';
import { isMissing, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { doNothing } from '@/foundation/utils/noop';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { cartActions } from './cartActions';

/** Reads the bag without showing it as loading, and keeps the one held when that fails. */
export function catchUpWithBasket(dispatch: Dispatch): Promise<void> {
  return commerceDataSource
    .fetchCart()
    .then((value) => void dispatch({ type: cartActions.get.done, value }), doNothing);
}

/**
 * Reports a change to the bag. One that failed without being refused may have been made all the same,
 * and a line that is missing was removed or ordered elsewhere. Either way the bag is read again, as the
 * shopper must not repeat a change for want of seeing how the bag stands.
 */
export async function changeBasket(
  change: Promise<NormalizedCart>,
  types: AsyncActionTypes<{ value: NormalizedCart }>,
  dispatch: Dispatch,
): Promise<NormalizedCart> {
  try {
    return await asyncAction(change, types, dispatch);
  } catch (error) {
    if (!isRefusal(error) || isMissing(error)) void catchUpWithBasket(dispatch);
    throw error;
  }
}
