import { sumBy } from 'es-toolkit/math/sumBy';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { getCurrentNumberOfGiftWrappedItems, getItemIdOfGiftWrap } from './giftWrap';

type Basket = Pick<CommerceDataSource, 'updateCartItem' | 'addGiftToCart'>;

/** The basket in which boxing a line anew has brought no boxes: its shop keeps no line for them. */
let idWithoutBoxes: string | undefined;

/**
 * Has the basket hold a gift box for each unit that is packed in one. A line and its boxes change one after the other, so an
 * outage in between leaves the boxes for a change that was not made.
 */
export async function keepGiftBoxes(basket: Basket, cart: NormalizedCart): Promise<NormalizedCart> {
  const boxed = cart.items.filter((line) => line.c_hasGiftBox);
  const quantity = sumBy(boxed, (line) => line.quantity);
  if (quantity === getCurrentNumberOfGiftWrappedItems(cart.items) || cart.id === idWithoutBoxes) return cart;

  let latest = cart;
  // It went with its last box, and the backend brings it back for a line that is boxed anew.
  if (!getItemIdOfGiftWrap(cart.items))
    for (const c_hasGiftBox of [false, true])
      latest = await basket.addGiftToCart(boxed[0]?.itemId ?? '', { c_hasGiftBox });
  const boxesId = getItemIdOfGiftWrap(latest.items);
  if (!boxesId) idWithoutBoxes = cart.id;
  return boxesId && quantity !== getCurrentNumberOfGiftWrappedItems(latest.items)
    ? basket.updateCartItem(boxesId, { quantity })
    : latest;
}
