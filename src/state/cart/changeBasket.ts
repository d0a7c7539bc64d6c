import type { Dispatch } from 'redux';
import { isMissing, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { createSessionQueue } from '@/framework/session/createSessionQueue';
import { withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { cartActions } from './cartActions';

const inTurn = createSessionQueue();

/**
 * The task works with the client that it is given, which stays that of the shopper whose turn it is. A member's session
 * can turn out to have ended when it is asked for.
 */
export const takeTurn = <Result>(task: (basket: CommerceDataSource) => Promise<Result>): Promise<Result> =>
  inTurn(async () =>
    task(
      isDataSource(commerceDataSource)
        ? await withinSession(commerceDataSource.forShopper())
        : commerceDataSource,
    ),
  );

/** Reads the bag without showing it as loading, and keeps the one held when that fails. */
export function catchUpWithBasket(dispatch: Dispatch): Promise<void> {
  return takeTurn((basket) => basket.fetchCart()).then(
    (value) => void dispatch({ type: cartActions.get.done, value }),
    recordFailure,
  );
}

/** The basket as the changes before this one have left it. */
export const currentBasket = (basket: CommerceDataSource) => basket.fetchCart({ noNewRequest: true });

interface ChangeOptions {
  types?: AsyncActionTypes<{ value: NormalizedCart | null }>;
  /** The bag is not shown as loading meanwhile. */
  silent?: boolean;
}

/**
 * Puts the outcome of a turn's change in the store. A change that failed without being refused may have been
 * made all the same, and what is missing was removed or ordered elsewhere. Either way the bag is read again, as
 * the shopper must not repeat a change for want of seeing how the bag stands.
 */
export async function reportChange<Cart extends NormalizedCart | null>(
  dispatch: Dispatch,
  change: Promise<Cart>,
  { types = cartActions.update, silent }: ChangeOptions = {},
): Promise<Cart> {
  try {
    return await asyncAction(change, types, dispatch, { silent });
  } catch (error) {
    if (!isRefusal(error) || isMissing(error)) void catchUpWithBasket(dispatch);
    throw error;
  }
}

/** Changes the bag when the changes before it have ended. */
export const changeBasket = <Cart extends NormalizedCart | null>(
  dispatch: Dispatch,
  change: (basket: CommerceDataSource) => Promise<Cart>,
  options?: ChangeOptions,
): Promise<Cart> => takeTurn((basket) => reportChange(dispatch, change(basket), options));

export const sayLineIsGone = () => Notification.showToast(string(keys.cart.lineGone), { type: 'error' });

/**
 * Changes a line as it stands by then. The shopper is told of one that was taken out elsewhere. What was still to happen to
 * a line that they have removed themselves goes with it.
 */
export const changeLine = (
  dispatch: Dispatch,
  itemId: string,
  change: (basket: CommerceDataSource, line: CartItem) => Promise<NormalizedCart>,
  options?: ChangeOptions,
): Promise<NormalizedCart> =>
  changeBasket(
    dispatch,
    async (basket) => {
      const cart = await currentBasket(basket);
      const line = cart.items.find((item) => item.itemId === itemId);
      if (!line) return cart;
      try {
        return await change(basket, line);
      } catch (error) {
        if (!isMissing(error)) throw error;
        sayLineIsGone();
        return basket.fetchCart();
      }
    },
    options,
  );
