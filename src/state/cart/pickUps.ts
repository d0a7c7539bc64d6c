import type { Dispatch } from 'redux';
import { chosenStoreOf, isPickUpReady, pickUpShipment } from '@/commerce/cart/pickup';
import { unlessMade } from '@/commerce/client/unlessMade';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { recordFailure } from '@/platform/failures/recordFailure';
import { changeBasket, currentBasket } from './changeBasket';
import { explainShortage } from './shortage';

// The backend keeps a store for each line and one for their shipment, and changes only what it is asked to. That all of them
// are the same is for the app to see to.

/** Has the line wait at the store or, without one, delivered. */
export const moveLine = (
  basket: CommerceDataSource,
  { itemId, productId, quantity }: CartItem,
  fromStoreId?: string,
): Promise<NormalizedCart> =>
  (fromStoreId
    ? basket.updateCartItemShipment(itemId, productId, quantity, fromStoreId)
    : basket.updateCartItem(itemId, { quantity, c_fromStoreId: null })
  ).catch(explainShortage({ productId, fromStoreId }));

/** Moves the pick-ups that are elsewhere, and then their shipment, if they have one: `chosenStoreOf` relies on that order. */
async function gather(
  basket: CommerceDataSource,
  cart: NormalizedCart,
  storeId?: string,
): Promise<NormalizedCart> {
  const isAway = (line: CartItem) => line.bopis && line.c_fromStoreId !== storeId;
  let latest = cart;
  for (const { itemId } of cart.items.filter(isAway)) {
    const line = latest.items.find((item) => item.itemId === itemId && isAway(item));
    if (line) latest = await moveLine(basket, line, storeId);
  }
  const shipment = latest.shipments.find(isPickUp);
  return storeId && shipment && shipment.c_fromStoreId !== storeId
    ? sendShipment(basket, storeId, () => basket.updateShipment(pickUpShipment(storeId)))
    : latest;
}

const sendShipment = (
  basket: CommerceDataSource,
  storeId: string,
  send: () => Promise<NormalizedCart>,
): Promise<NormalizedCart> =>
  unlessMade(basket, send(), ({ shipments }) => shipments.find(isPickUp)?.c_fromStoreId === storeId);

/**
 * Has the other pick-ups follow a line that has moved. That one stays where it is now, whatever becomes of them: the next look
 * at the bag brings them along.
 */
export const bringAlong = (
  basket: CommerceDataSource,
  cart: NormalizedCart,
  storeId?: string,
): Promise<NormalizedCart> =>
  gather(basket, cart, storeId).catch((error) => {
    recordFailure(error);
    Notification.showToast(string(keys.cart.pickUpsLeftBehind), { type: 'error' });
    return basket.fetchCart().catch(() => cart);
  });

/**
 * Has all pick-ups wait at one store, and gives them a shipment there. Nothing is sent where that is so: another device may
 * have moved them since the bag was read.
 */
export async function keepPickUps(basket: CommerceDataSource, held: NormalizedCart): Promise<NormalizedCart> {
  if (isPickUpReady(held)) return held;
  const cart = await basket.fetchCart();
  const storeId = chosenStoreOf(cart);
  if (!storeId || isPickUpReady(cart)) return cart;
  const gathered = await gather(basket, cart, storeId);
  return gathered.shipments.some(isPickUp)
    ? gathered
    : sendShipment(basket, storeId, () => basket.setShipment(pickUpShipment(storeId)));
}

export const preparePickUp = (dispatch: Dispatch) =>
  changeBasket(dispatch, async (basket) => {
    await keepPickUps(basket, await currentBasket(basket));
    return basket.calculateBasket();
  });
