import type { CartItem } from '@/commerce/records/cart';
import { isEqual } from '@/foundation/utils/isEqual';

/** Only a basket check tells of promotions, so any other answer leaves what the last one has told. */
export function isSameLine(line: CartItem, earlier: CartItem): boolean {
  const { isBasketCallData, c_appliedProductPromotion } = line.isBasketCallData ? line : earlier;
  return isEqual({ ...line, isBasketCallData, c_appliedProductPromotion }, earlier);
}
