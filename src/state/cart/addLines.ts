/*
 * Puts new lines into the basket and tells what came of it. The add runs through changeBasket,
 * which gets the action types for its outcome. It reads the basket first, fits the lines to it and
 * sends them. Only then does it bring other pick-ups along and have a monogram priced, since both
 * work on the basket that already holds the lines.
 */
import type { Dispatch } from 'redux';
import { MonetateSingleton } from '@/analytics/personalization/MonetateSingleton';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource, NewLine } from '@/commerce/types';
import type { Currency } from '@/foundation/money/types';
import { calculateExtras } from './calculateBasket';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';
import { findBagBefore, noteUntilAnswered } from './lostAdds';
import { bringAlong } from './pickUps';
import { assertPickUpsCanFollow, explainShortage } from './shortage';

/** The basket after an add, and what is shown of that: the last product's line, with no more than was added. */
export type FilledCart = NormalizedCart & { addedLine?: CartItem };

/**
 * The growth of a line is its new quantity less what the line with the same `itemId` held before,
 * or less 0 for a new line. A line that went from 2 to 3 with a price of 90 gives 1 and 90 × 1 / 3
 * = 30.
 */
function findAddedLine(held: CartItem[], items: CartItem[], productId?: string): CartItem | undefined {
  for (const line of items) {
    const before = held.find(({ itemId }) => itemId === line.itemId)?.quantity ?? 0;
    const quantity = line.quantity - before;
    const share = ({ value, ...money }: Currency) => ({
      ...money,
      value: value.times(quantity).div(line.quantity),
    });
    if (line.productId === productId && quantity > 0)
      return { ...line, quantity, price: share(line.price), originalPrice: share(line.originalPrice) };
  }
  return undefined;
}

interface AddOptions {
  /** Gives what fits beside the lines that the basket holds. */
  fit?: (held: CartItem[]) => NewLine[];
  skipCalculateBasket?: boolean;
}

/** What every add does: it puts all of the lines that fit into the basket, or none of them. */
export async function addLines(
  dispatch: Dispatch,
  wanted: NewLine[],
  { fit = () => wanted, skipCalculateBasket }: AddOptions = {},
): Promise<FilledCart> {
  // Filled while `add` runs, but handed to changeBasket beforehand, so it must stay this one
  // array.
  const about: string[] = [];

  async function add(basket: CommerceDataSource): Promise<FilledCart> {
    const isPickUp = wanted.some(({ fromStoreId }) => fromStoreId);
    const seen = isPickUp ? (await currentBasket(basket)).items : [];
    const latest = await basket.fetchCart();
    // A bag found here means that an earlier, unanswered add of these lines is in the basket by
    // now: nothing is sent again, and the growth is measured against that earlier bag.
    const before = findBagBefore(wanted, latest);
    const { items: held } = before ?? latest;
    const lines = fit(held);
    const storeId = lines.find(({ fromStoreId }) => fromStoreId)?.fromStoreId;
    if (storeId && !before) await assertPickUpsCanFollow(storeId, seen, held);
    about.push(...lines.map(({ productId }) => productId), ...(storeId ? [DeliveryOption.Store] : []));
    const put = before
      ? latest
      : await noteUntilAnswered(wanted, latest, basket.addLines(lines, latest)).catch(
          explainShortage(lines[0]),
        );
    const added = storeId ? await bringAlong(basket, put, storeId) : put;
    MonetateSingleton.getInstance().reportAddCartRows(added);
    const hasMonogram = lines.some(({ customProperties }) => customProperties?.c_isMonogramProduct);
    const cart = hasMonogram && !skipCalculateBasket ? await calculateExtras(basket, added) : added;
    return { ...cart, addedLine: findAddedLine(held, cart.items, lines.at(-1)?.productId) };
  }

  return changeBasket(dispatch, add, { types: cartActions.add, about });
}
