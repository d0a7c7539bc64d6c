import type { Dispatch } from 'redux';
import { isMissing, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { holdSession, withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { cartActions } from './cartActions';

const inTurn = createQueue();

/**
 * Runs one task at a time on the basket, which nothing else reads or changes meanwhile. The task works with the client
 * that it is given, which stays that of the shopper whose turn it is; one that asks for another turn waits forever.
 * After a sign-out it is refused: by then the basket is the next shopper's, who hears of no outcome either.
 */
export function takeTurn<Result>(task: (basket: CommerceDataSource) => Promise<Result>): Promise<Result> {
  const checkSession = holdSession();
  const turn = inTurn(async () => {
    checkSession();
    return task(
      isDataSource(commerceDataSource) ? await commerceDataSource.forShopper() : commerceDataSource,
    );
  });
  return withinSession(turn);
}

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
 * Changes the bag when the changes before it have ended, and puts the outcome in the store. A change that
 * failed without being refused may have been made all the same, and what is missing was removed or ordered
 * elsewhere. Either way the bag is read again, as the shopper must not repeat a change for want of seeing
 * how the bag stands.
 */
export function changeBasket<Cart extends NormalizedCart | null>(
  dispatch: Dispatch,
  change: (basket: CommerceDataSource) => Promise<Cart>,
  { types = cartActions.update, silent }: ChangeOptions = {},
): Promise<Cart> {
  return takeTurn(async (basket) => {
    try {
      return await asyncAction(change(basket), types, dispatch, { silent });
    } catch (error) {
      if (!isRefusal(error) || isMissing(error)) void catchUpWithBasket(dispatch);
      throw error;
    }
  });
}

/** A change that seems to fail may only have lost its answer: it counts when the basket has it. */
export async function unlessMade(
  basket: CommerceDataSource,
  change: Promise<NormalizedCart>,
  isMade: (cart: NormalizedCart) => boolean,
): Promise<NormalizedCart> {
  try {
    return await change;
  } catch (failure) {
    const latest = isRefusal(failure) ? undefined : await basket.fetchCart().catch(recordFailure);
    if (latest && isMade(latest)) return latest;
    throw failure;
  }
}

/** Changes a line as it stands by then. One that has left the bag is left alone. */
export const changeLine = (
  dispatch: Dispatch,
  itemId: string,
  change: (basket: CommerceDataSource, line: CartItem) => Promise<NormalizedCart> | undefined,
  options?: ChangeOptions,
): Promise<NormalizedCart> =>
  changeBasket(
    dispatch,
    async (basket) => {
      const cart = await currentBasket(basket);
      const line = cart.items.find((item) => item.itemId === itemId);
      return (line && (await change(basket, line))) ?? cart;
    },
    options,
  );
