import { differenceBy } from 'es-toolkit/array/differenceBy';
import type { Dispatch } from 'redux';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { changeBasket, currentBasket } from './changeBasket';

/**
 * Takes the lines that have sold out from the bag, of which `tell` says so first: the app may be quit at any moment. It
 * takes that back when all of them have to stay. A shopper who has left the bag by then will hear of them at the next visit.
 */
export function removeUnAvailableItems(
  dispatch: Dispatch,
  hasLeft: () => boolean,
  tell: (isTold: boolean) => void,
): Promise<unknown> {
  async function remove(basket: CommerceDataSource) {
    // They may be back in stock by now, or have been removed.
    const held = await basket.fetchCart();
    const soldOut = getUnAvailableItems(held.items);
    if (soldOut.length === 0 || hasLeft()) return held;
    tell(true);
    for (const line of soldOut)
      await basket
        .updateCartItem(line.itemId, { quantity: 0 })
        .then(() => void cartRemovalAnalyticsEvent(line), logError);

    const cart = await currentBasket(basket);
    if (differenceBy(soldOut, cart.items, ({ itemId }) => itemId).length === 0) tell(false);
    return cart;
  }
  return changeBasket(dispatch, remove, { silent: true }).catch(logError);
}
