import type { Dispatch } from 'redux';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import type { CartItem } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';

/**
 * Takes the lines that can no longer be bought out of the bag, and lists them for its banner. A removal that fails is
 * logged, and is tried again at the next read.
 */
export async function removeUnAvailableItems(dispatch: Dispatch, lines: CartItem[]): Promise<void> {
  if (getUnAvailableItems(lines).length === 0) return;
  const removed: CartItem[] = [];

  async function removeAll(basket: CommerceDataSource) {
    // Overlapping reads find the same lines, which have gone by the second turn.
    const cart = await currentBasket(basket);
    for (const line of getUnAvailableItems(cart.items))
      await basket.updateCartItem(line.itemId, { quantity: 0 }).then(() => removed.push(line), logError);
    return currentBasket(basket);
  }

  function report() {
    for (const line of removed) {
      void cartRemovalAnalyticsEvent(line);
      dispatch({ type: cartActions.newRemovedItem, value: line });
    }
  }

  await changeBasket(dispatch, removeAll).then(report, logError);
}
