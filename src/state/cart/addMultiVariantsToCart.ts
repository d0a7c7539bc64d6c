import sumBy from 'lodash/sumBy';
import type { Dispatch } from 'redux';
import { comparePDPAndCartItemPersonalizeOptions } from '@/commerce/products/personalization';
import type { CartItem } from '@/commerce/records/cart';
import type { Personalization } from '@/commerce/records/selection';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource, NewLine } from '@/commerce/types';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { addLines, type FilledCart } from './addLines';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';
import { removeUnAvailableItems } from './removeUnAvailableItems';

interface Addition {
  lines: (NewLine & { quantity: number })[];
  /** The monogram of the lines that have one. */
  personalization?: Personalization;
  /** The most units that a line may hold. */
  maxQuantity: number;
}

/** The home-delivery line that holds the same variant with the same monogram, or with none. */
function findMatchingLine(
  held: CartItem[],
  { productId, customProperties }: NewLine,
  monogram: Personalization = {},
) {
  const hasSameMonogram = (line: CartItem) =>
    customProperties?.c_isMonogramProduct
      ? line.c_isMonogramProduct && comparePDPAndCartItemPersonalizeOptions(monogram, line)
      : !line.c_isMonogramProduct;
  return held.find(
    (line) =>
      line.productId === productId && line.shipmentId === DeliveryOption.Home && hasSameMonogram(line),
  );
}

/** Adds several lines, all or none. What would go beyond a line's limit is left out, and the shopper is told so. */
export async function addMultiVariantsToCart(
  dispatch: Dispatch,
  { lines, personalization, maxQuantity }: Addition,
): Promise<FilledCart> {
  async function addAll(basket: CommerceDataSource) {
    const { items } = await currentBasket(basket);
    const fitting = lines.flatMap((line) => {
      const held = findMatchingLine(items, line, personalization)?.quantity ?? 0;
      const quantity = Math.min(line.quantity, maxQuantity - held);
      return quantity > 0 ? [{ ...line, quantity }] : [];
    });
    const limit = string(keys.cart.upTo, { count: maxQuantity });
    if (fitting.length === 0) throw new ExplainedError(limit);

    const cart = await addLines(basket, fitting);
    if (sumBy(fitting, 'quantity') < sumBy(lines, 'quantity'))
      Notification.showToast(limit, { type: 'error' });
    return cart;
  }

  const cart = await changeBasket(dispatch, addAll, { types: cartActions.add });
  void removeUnAvailableItems(dispatch, cart.items);
  return cart;
}
