import { differenceBy } from 'es-toolkit/array/differenceBy';
import { sortBy } from 'es-toolkit/array/sortBy';
import type { Dispatch } from 'redux';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { MESSAGE_FIELDS } from '@/commerce/cart/giftMessage';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { calculateExtras } from './calculateBasket';
import { changeBasket, currentBasket } from './changeBasket';

/** Has nothing be packed in a box any more: otherwise each look at the bag would bring the boxes back. */
async function removeGiftBoxes(basket: CommerceDataSource, boxes: CartItem): Promise<NormalizedCart> {
  let cart = await currentBasket(basket);
  for (const line of cart.items.filter(({ c_hasGiftBox }) => c_hasGiftBox))
    cart = await basket.addGiftToCart(line.itemId, {
      gift: MESSAGE_FIELDS.some(({ name }) => line[name]),
      c_hasGiftBox: false,
    });
  return cart.items.some(({ itemId }) => itemId === boxes.itemId)
    ? basket.updateCartItem(boxes.itemId, { quantity: 0 })
    : calculateExtras(basket, cart);
}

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
    const soldOut = sortBy(getUnAvailableItems(held.items), [isGiftWrapItem]);
    if (soldOut.length === 0 || hasLeft()) return held;
    tell(true);
    for (const line of soldOut)
      await (isGiftWrapItem(line)
        ? removeGiftBoxes(basket, line)
        : basket.updateCartItem(line.itemId, { quantity: 0 })
      ).then(() => void cartRemovalAnalyticsEvent(line), logError);

    const cart = await currentBasket(basket);
    if (differenceBy(soldOut, cart.items, ({ itemId }) => itemId).length === 0) tell(false);
    return cart;
  }
  return changeBasket(dispatch, remove, { silent: true }).catch(logError);
}
