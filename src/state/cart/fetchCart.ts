/*
 * Reads the basket when its turn among the basket's changes comes, and reports the outcome through
 * the `get` action.
 */
import type { Dispatch } from 'redux';
import type { NormalizedCart } from '@/commerce/records/cart';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { cartActions } from './cartActions';
import { takeTurn } from './changeBasket';

/** Reads the bag. With `silent` it is not shown as loading meanwhile. */
export async function fetchCart(dispatch: Dispatch, silent = false): Promise<NormalizedCart> {
  const cart = await asyncAction(
    takeTurn((basket) => basket.fetchCart()),
    cartActions.get,
    dispatch,
    { silent },
  );
  // Not awaited, so the caller has the cart without waiting for the preferred store, and a failure
  // here is recorded instead of failing the read.
  setPrefStoreFromCart(dispatch, cart).catch(recordFailure);
  return cart;
}
