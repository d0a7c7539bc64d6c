import { sumBy } from 'es-toolkit/math/sumBy';
import type { Dispatch } from 'redux';
import { comparePDPAndCartItemPersonalizeOptions } from '@/commerce/products/personalization';
import type { CartItem } from '@/commerce/records/cart';
import type { Personalization } from '@/commerce/records/selection';
import type { NewLine } from '@/commerce/types';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { addLines, type FilledCart } from './addLines';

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
  return held.find((line) => line.productId === productId && !line.bopis && hasSameMonogram(line));
}

/** Adds several lines, all or none. What would go beyond a line's limit is left out, and the shopper is told so. */
export async function addMultiVariantsToCart(
  dispatch: Dispatch,
  { lines, personalization, maxQuantity }: Addition,
): Promise<FilledCart> {
  const limit = string(keys.cart.upTo, { count: maxQuantity });
  let fitting = lines;

  function fit(held: CartItem[]) {
    fitting = lines.flatMap((line) => {
      const room = maxQuantity - (findMatchingLine(held, line, personalization)?.quantity ?? 0);
      return room > 0 ? [{ ...line, quantity: Math.min(line.quantity, room) }] : [];
    });
    if (fitting.length === 0) throw new ExplainedError(limit);
    return fitting;
  }

  const cart = await addLines(dispatch, lines, { fit });
  if (sumBy(fitting, ({ quantity }) => quantity) < sumBy(lines, ({ quantity }) => quantity))
    Notification.showToast(limit, { type: 'error' });
  return cart;
}
