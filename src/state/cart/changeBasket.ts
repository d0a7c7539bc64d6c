import type { Dispatch } from 'redux';
import { keepGiftBoxes } from '@/commerce/cart/keepGiftBoxes';
import { isMissing, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { settlePresses } from '@/foundation/hooks/useSettledOnLeave';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { doNothing } from '@/foundation/utils/noop';
import type { AppStore } from '@/framework/app/types';
import { createSessionQueue } from '@/framework/session/createSessionQueue';
import { onSessionEnd, withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import type { AsyncActionTypes } from '@/state/async/types';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { getCanCheckOut, getCart } from '@/state/selectors/cart';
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

/** What the shopper has asked for and not yet got. */
const asked = new Set<Promise<unknown>>();
onSessionEnd(() => asked.clear());

/** Has what the shopper changes of the bag count from the press on, also while something else comes before its turn. */
export function countFromPress<Result>(change: Promise<Result>): Promise<Result> {
  const forget = () => void asked.delete(change);
  asked.add(change);
  change.then(forget, forget);
  return change;
}

/**
 * The way from the bag to paying: gives the bag once the changes to it have ended, those included whose presses have yet to
 * pause. Gives none where the shopper has to see the bag first, as it holds nothing to order, or as a change that they asked
 * for was not made.
 */
export async function readBagAtRest({ getState }: AppStore): Promise<NormalizedCart | undefined> {
  try {
    for (;;) {
      settlePresses();
      const changes = [...asked];
      const cart = getCart(getState());
      await Promise.all([...changes, takeTurn(async () => undefined).catch(recordFailure)]);
      if (changes.length === 0 && cart === getCart(getState()))
        return cart && getCanCheckOut(getState()) ? cart : undefined;
    }
  } catch {
    // Whoever made the change tells of its failure.
    return undefined;
  }
}

/**
 * Reads the bag without showing it as loading. Should that fail, the one held stays, with the error that has it read at the
 * next return.
 */
export async function catchUpWithBasket(dispatch: Dispatch): Promise<void> {
  const reading = takeTurn(async (basket) => {
    const cart = await basket.fetchCart();
    return keepGiftBoxes(basket, cart).catch((error) => {
      recordFailure(error);
      return currentBasket(basket);
    });
  });
  const types = { ...cartActions.get, fail: cartActions.update.fail };
  await asyncAction(reading, types, dispatch, { silent: true }).then(
    (cart) => void setPrefStoreFromCart(dispatch, cart).catch(recordFailure),
    doNothing,
  );
}

/** The basket as the changes before this one have left it. */
export const currentBasket = (basket: CommerceDataSource) => basket.fetchCart({ noNewRequest: true });

/** The line by now, as another device may have changed what a request repeats of it, or takes elsewhere. */
export async function latestOf(basket: CommerceDataSource, held: CartItem): Promise<CartItem> {
  const { items } = await basket.fetchCart();
  return items.find(({ itemId }) => itemId === held.itemId) ?? held;
}

export interface ChangeOptions {
  types?: AsyncActionTypes<{ value: NormalizedCart | null }>;
  /** The bag is not shown as loading meanwhile. */
  silent?: boolean;
  /** For what the shopper changes of the bag: the ids of its lines, products, shipment or promo codes. */
  about?: string[];
  /** Another attempt at what has failed. The shopper has heard of that, so it keeps nobody from paying. */
  isRepeated?: boolean;
}

/**
 * Puts the outcome of a turn's change in the store. A change that failed without being refused may have been
 * made all the same, and what is missing was removed or ordered elsewhere. Either way the bag is read again, as
 * the shopper must not repeat a change for want of seeing how the bag stands.
 */
export async function reportChange<Cart extends NormalizedCart | null>(
  dispatch: Dispatch,
  change: Promise<Cart>,
  { types = cartActions.update, ...options }: ChangeOptions = {},
): Promise<Cart> {
  try {
    return await asyncAction(change, types, dispatch, options);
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
): Promise<Cart> => {
  const turn = takeTurn((basket) => reportChange(dispatch, change(basket), options));
  return options?.about && !options.isRepeated ? countFromPress(turn) : turn;
};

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
    { about: [itemId], ...options },
  );
