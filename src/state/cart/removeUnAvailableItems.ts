import type { Dispatch } from 'redux';
import { cartRemovalAnalyticsEvent } from '@/analytics/events/bag';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { logError } from '@/foundation/errors/logError';
import { cartActions } from './cartActions';
import { updateCartItem } from './updateCartItem';

/** Overlapping reads of the bag find the same line, which must be removed, and its gift boxes counted, once. */
const removalsByItemId = new Map<string, Promise<NormalizedCart | undefined>>();

async function removeLine(dispatch: Dispatch, line: CartItem): Promise<NormalizedCart | undefined> {
  try {
    const cart = await updateCartItem(dispatch, line.itemId, { quantity: 0 });
    void cartRemovalAnalyticsEvent(line);
    dispatch({ type: cartActions.newRemovedItem, value: line });
    return cart;
  } catch (error) {
    logError(error);
    return undefined;
  } finally {
    removalsByItemId.delete(line.itemId);
  }
}

/**
 * Takes the lines that can no longer be bought out of the bag, and lists them for its banner.
 * Gives the bag as the last removal left it, or nothing when no line was removed. A removal that
 * fails is logged, and is tried again at the next read.
 */
export async function removeUnAvailableItems(
  dispatch: Dispatch,
  cartItems: CartItem[],
): Promise<NormalizedCart | undefined> {
  // One after another: each removal counts the gift boxes from the bag that the one before it left.
  let last: Promise<NormalizedCart | undefined> = Promise.resolve(undefined);
  for (const line of getUnAvailableItems(cartItems)) {
    const removal =
      removalsByItemId.get(line.itemId) ??
      last.then(async (cart) => (await removeLine(dispatch, line)) ?? cart);
    removalsByItemId.set(line.itemId, removal);
    last = removal;
  }
  return last;
}
