import get from 'lodash/get';
import type { Dispatch } from 'redux';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CartItemChanges } from '@/commerce/types';
import { logError } from '@/foundation/errors/logError';
import { setPrefStoreFromCart } from '@/state/bopis/setPrefStoreFromCart';
import { calculateAddedMonogram } from './calculateBasket';
import { changeBasket, changeLine, currentBasket, unlessMade } from './changeBasket';

/** What to change of a line. A function works it out from the line as it stands when the change takes its turn. */
type LineChange<Changes = CartItemChanges> = CartItemChanges | ((line: CartItem) => Changes);

const changesOf = <Changes>(line: CartItem, change: LineChange<Changes>) =>
  typeof change === 'function' ? change(line) : change;

async function withItsStore(dispatch: Dispatch, change: Promise<NormalizedCart>) {
  const cart = await change;
  setPrefStoreFromCart(dispatch, cart).catch(logError);
  return cart;
}

export const updateCartItem = (dispatch: Dispatch, itemId: string, change: LineChange) =>
  withItsStore(
    dispatch,
    changeLine(dispatch, itemId, (basket, line) => basket.updateCartItem(itemId, changesOf(line, change))),
  );

/** Makes the line a pick-up at the store. */
export const updateCartItemShipment = (dispatch: Dispatch, itemId: string, storeId: string) =>
  withItsStore(
    dispatch,
    changeLine(dispatch, itemId, (basket, { productId, quantity }) =>
      basket.updateCartItemShipment(itemId, productId, quantity, storeId),
    ),
  );

/** Has every line that was to be picked up delivered. */
export const deliverPickUps = (dispatch: Dispatch): Promise<NormalizedCart> =>
  changeBasket(dispatch, async (basket) => {
    let cart = await currentBasket(basket);
    for (const { itemId, quantity } of cart.items.filter(({ bopis }) => bopis))
      cart = await basket.updateCartItem(itemId, { quantity, c_fromStoreId: null });
    return cart;
  });

/**
 * Sets a line's gift box or message, without showing the bag as loading. Nothing is sent when there turns out
 * to be nothing to change.
 */
export const addGift = (
  dispatch: Dispatch,
  itemId: string,
  change: LineChange<CartItemChanges | undefined>,
) =>
  changeLine(
    dispatch,
    itemId,
    async (basket, line) => {
      const fields = changesOf(line, change);
      if (!fields) return currentBasket(basket);
      const { productId, quantity } = line;
      const gift = basket.addGiftToCart(itemId, { product_id: productId, quantity, ...fields });
      const cart = await unlessMade(basket, gift, ({ items }) => {
        const latest = items.find((each) => each.itemId === itemId);
        return Object.entries(fields).every(([name, value]) => (get(latest, name) || '') === (value || ''));
      });
      // A box has a price, too.
      return 'c_hasGiftBox' in fields ? calculateAddedMonogram(basket, cart) : cart;
    },
    { silent: true },
  );
