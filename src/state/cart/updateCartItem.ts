import type { Dispatch } from 'redux';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import type { CartItemChanges } from '@/commerce/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { calculateExtras } from './calculateBasket';
import { type ChangeOptions, changeBasket, changeLine, currentBasket, latestOf } from './changeBasket';
import { bringAlong, moveLine } from './pickUps';
import { assertPickUpsCanFollow, assertPickUpsCanMove, explainShortage } from './shortage';

/** What to change of a line. A function works it out from the line as it stands when the change takes its turn. */
type LineChange<Changes = CartItemChanges> = CartItemChanges | ((line: CartItem) => Changes);

const changesOf = <Changes>(line: CartItem, change: LineChange<Changes>) =>
  typeof change === 'function' ? change(line) : change;

async function withItsStore(dispatch: Dispatch, change: Promise<NormalizedCart>) {
  const cart = await change;
  setPrefStoreFromCart(dispatch, cart).catch(recordFailure);
  return cart;
}

export const updateCartItem = (dispatch: Dispatch, itemId: string, change: LineChange) =>
  withItsStore(
    dispatch,
    changeLine(dispatch, itemId, async (basket, held) => {
      const isAboutQuantity = changesOf(held, change).quantity !== held.quantity;
      const line = isAboutQuantity ? held : await latestOf(basket, held);
      const changes = changesOf(line, change);
      const source = {
        productId: changes.product_id ?? line.productId,
        fromStoreId: changes.c_fromStoreId === null ? undefined : line.c_fromStoreId,
      };
      return basket.updateCartItem(itemId, changes).catch(explainShortage(source));
    }),
  );

/** Makes the line a pick-up at the store or, without one, has it delivered. */
export const updateCartItemShipment = (dispatch: Dispatch, itemId: string, storeId?: string) =>
  withItsStore(
    dispatch,
    changeLine(
      dispatch,
      itemId,
      async (basket, held) => {
        const { items: seen } = await currentBasket(basket);
        const line = await latestOf(basket, held);
        const { items } = await currentBasket(basket);
        if (storeId) await assertPickUpsCanFollow(storeId, seen, items, itemId);
        const cart = await moveLine(basket, line, storeId);
        return storeId ? bringAlong(basket, cart, storeId) : cart;
      },
      // The other pick-ups come along.
      { about: [itemId, ...(storeId ? [DeliveryOption.Store] : [])] },
    ),
  );

/** Has all pick-ups wait at the store or, without one, delivered: all of them, or none. */
export const movePickUps = (dispatch: Dispatch, storeId?: string): Promise<NormalizedCart> =>
  withItsStore(
    dispatch,
    changeBasket(
      dispatch,
      async (basket) => {
        const cart = await basket.fetchCart();
        await assertPickUpsCanMove(cart.items, storeId);
        const first = cart.items.find((line) => line.bopis && line.c_fromStoreId !== storeId);
        return bringAlong(basket, first ? await moveLine(basket, first, storeId) : cart, storeId);
      },
      { about: [DeliveryOption.Store] },
    ),
  );

/**
 * Sets a line's gift box or message, without showing the bag as loading. Nothing is sent when there turns out
 * to be nothing to change.
 */
export const addGift = (
  dispatch: Dispatch,
  itemId: string,
  change: LineChange<CartItemChanges | undefined>,
  options?: Pick<ChangeOptions, 'isRepeated'>,
) =>
  changeLine(
    dispatch,
    itemId,
    async (basket, held) => {
      const line = await latestOf(basket, held);
      const fields = changesOf(line, change);
      if (!fields) return currentBasket(basket);
      const { productId, quantity } = line;
      const cart = await basket.addGiftToCart(itemId, { product_id: productId, quantity, ...fields });
      // A box has a price, too.
      return 'c_hasGiftBox' in fields ? calculateExtras(basket, cart) : cart;
    },
    { silent: true, ...options },
  );
