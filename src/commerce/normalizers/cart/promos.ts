/*
 * Puts together the promotions of a basket in a fixed order: automatic order discounts, coupons,
 * discounts on gift boxes. The discounts are read from the raw basket but the coupons from the
 * first-stage record, so `normalizePromos` needs both for a full list. With neither it gives an
 * empty one.
 */
import { compact } from 'es-toolkit/array/compact';
import { isGiftBoxId } from '@/commerce/cart/giftWrap';
import { amountOf } from '@/commerce/normalizers/money';
import type { CartPromo } from '@/commerce/records/cart';
import type { PriceAdjustmentDocument, ProductItemDocument, PurchaseDocument } from '@/commerce/wire/basket';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { Currency } from '@/foundation/money/types';

const formDecimalType = (value?: number): Currency => makeCurrency({ value });

/** Some promotions come with a price of zero and name their amount in the applied discount instead. */
function discountOf({ price, applied_discount: applied }: PriceAdjustmentDocument): number | undefined {
  // A price of 0 with an applied amount of 15 gives -15, and `Math.abs` makes it negative
  // whichever sign the amount has. Without an applied amount the price stands, even at 0.
  const amount = amountOf(applied?.amount);
  return amountOf(price) === 0 && amount ? -Math.abs(amount) : amountOf(price);
}

/** The automatic order discounts, then the coupons with their texts. */
export function pullOrderPriceAdjustments(
  adjustments?: PriceAdjustmentDocument[] | null,
  coupons: CartPromo[] = [],
): CartPromo[] {
  // Empty entries must go first, as the destructuring below would throw on null.
  const present = compact(adjustments ?? []);
  const automatic = present
    .filter(({ coupon_code }) => !coupon_code)
    .map((adjustment) => ({
      id: adjustment.promotion_id,
      code: 'implicit',
      valid: true,
      text: adjustment.item_text,
      value: formDecimalType(discountOf(adjustment)),
    }));
  // An adjustment with a coupon code lends only its text to the coupon of that code; id, validity
  // and value stay the coupon's own. Without such an adjustment the text is undefined.
  const entered = coupons.map((coupon) => ({
    ...coupon,
    text: present.find(({ coupon_code }) => coupon_code === coupon.code)?.item_text,
  }));
  return [...automatic, ...entered];
}

/** The discounts on gift boxes. */
export function pullItemsPromos(lines: ProductItemDocument[] = []): CartPromo[] {
  // Discounts on other products are passed over, so they don't appear in the list.
  return lines
    .filter(({ product_id }) => isGiftBoxId(product_id))
    .flatMap(({ price_adjustments }) => price_adjustments ?? [])
    .map((adjustment) => ({
      id: adjustment.promotion_id,
      code: adjustment.coupon_code || '',
      valid: true,
      isGiftBoxPromo: true,
      text: adjustment.item_text,
      value: formDecimalType(amountOf(adjustment.price)),
    }));
}

export function normalizePromos(basket?: PurchaseDocument, cart?: { promos?: CartPromo[] }): CartPromo[] {
  return [
    ...pullOrderPriceAdjustments(basket?.order_price_adjustments, cart?.promos),
    ...pullItemsPromos(basket?.product_items),
  ];
}
