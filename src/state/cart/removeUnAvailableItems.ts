import type { Dispatch } from 'redux';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';

/**
 * Takes the lines that can no longer be bought out of the cart, as part of a change that is under way, and
 * lists them for the bag's banner. A removal that fails is logged, and is tried again at the next read.
 */
export async function dropSoldOutLines(
  dispatch: Dispatch,
  basket: CommerceDataSource,
  cart: NormalizedCart,
): Promise<NormalizedCart> {
  let left = cart;
  for (const line of getUnAvailableItems(cart.items)) {
    try {
      left = await basket.updateCartItem(line.itemId, { quantity: 0 });
      void cartRemovalAnalyticsEvent(line);
      dispatch({ type: cartActions.newRemovedItem, value: line });
    } catch (error) {
      logError(error);
    }
  }
  return left;
}

/** Does so in a turn of its own, when the lines have any that can no longer be bought. */
export async function removeUnAvailableItems(dispatch: Dispatch, lines: CartItem[]): Promise<void> {
  if (getUnAvailableItems(lines).length === 0) return;
  // Overlapping reads find the same lines, which have gone by the second turn.
  await changeBasket(dispatch, async (basket) =>
    dropSoldOutLines(dispatch, basket, await currentBasket(basket)),
  ).catch(logError);
}
