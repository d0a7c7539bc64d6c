/*
 * Turns the figures of a bag or an order into labelled, styled rows for the totals list. It first
 * settles the gift box, discount and shipping questions, then builds the rows in display order,
 * drops those that do not apply and adds the shared styles. The total is taken from the source and
 * not computed from the rows, so a change to one row does not alter it.
 */
import type { Decimal } from 'decimal.js';
import { compact } from 'es-toolkit/array/compact';
import { StyleSheet } from 'react-native';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import { getGiftBoxesTotalPrice, getTotalsPromoPrice } from '@/commerce/cart/totals';
import type { CartItem, CartPromo } from '@/commerce/records/cart';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { Currency } from '@/foundation/money/types';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import type { TotalProps } from '@/qvcomponents/Totals/Total';

/** The figures of a bag or of an order. */
export interface TotalsSource {
  subtotal?: Currency;
  /**
   * Missing and zero differ: an unknown cost shows as $0.00, while a cost of zero shows as free.
   */
  shipping?: Currency;
  tax?: Currency;
  total?: Currency;
  items?: Pick<CartItem, 'isGiftWrapProduct' | 'totalPrice'>[];
  promos?: CartPromo[];
  /**
   * When isFree is set, shipping shows as free whatever the shipping figure says.
   */
  freeShipping?: { isFree: boolean };
  /** Shown in place of the promotions' sum. */
  totalDiscounts?: Decimal;
  /** Shown, as it is, in place of the subtotal. */
  customSubtotal?: Currency;
}

export interface TotalRow extends TotalProps {
  keyName: string;
  /**
   * Text is for values that are already final, such as the word for free or a formatted price.
   */
  value: Currency | string;
}

const ZERO = makeCurrency();

/**
 * Takes the boxes out of the subtotal because they have a row of their own: 105 with 5 of boxes
 * becomes 100. If either amount is negative the subtotal is returned unchanged. The result is a
 * new object, so the source's figure is not altered.
 */
function withoutGiftBoxes(subtotal: Currency, giftBoxes: Currency): Currency {
  if (subtotal.value.isNegative() || giftBoxes.value.isNegative()) return subtotal;
  return { ...subtotal, value: subtotal.value.minus(giftBoxes.value) };
}

/** The money rows in the order they are shown: subtotal, gift boxes, discounts, shipping, tax, total. */
export function totals(
  { items = [], promos = [], subtotal = ZERO, total = ZERO, shipping, tax, ...source }: TotalsSource,
  notEstimate = false,
  isSmall = false,
  isFreeGiftBoxing = false,
): TotalRow[] {
  const free = string(keys.checkout.priceFree).toUpperCase();
  const giftBoxes = getGiftBoxesTotalPrice(items.filter(isGiftWrapItem));
  const hasGiftBoxPromo = promos.some(({ isGiftBoxPromo }) => isGiftBoxPromo);
  // Needs both the shopper's entitlement and a gift box promotion on the bag. With the promotion
  // alone, the box shows its price and the promotion counts among the discounts.
  const isGiftBoxFree = isFreeGiftBoxing && hasGiftBoxPromo;
  // The flag keeps a gift box promotion out of the sum when the box row already says it is free.
  // Otherwise a free 5.00 box would also appear as a discount of 5.00.
  const promosSum = getTotalsPromoPrice(promos, isGiftBoxFree);
  // A Decimal of zero is an object and therefore truthy, so an order's own zero is used and shown
  // as $0.00 instead of falling back to the promotions' sum.
  const discounts = source.totalDiscounts ? makeCurrency({ value: source.totalDiscounts }) : promosSum;
  const isShippingFree = source.freeShipping?.isFree || shipping?.value.isZero();

  // Rows that do not apply evaluate to false and are removed by compact, which keeps the order of
  // the others. The subtotal stays whole when there is a gift box promotion: 105 remains 105,
  // whether or not the box is free.
  const rows = compact<TotalRow | false>([
    {
      keyName: string(keys.cart.subtotal),
      value: source.customSubtotal ?? (hasGiftBoxPromo ? subtotal : withoutGiftBoxes(subtotal, giftBoxes)),
    },
    !giftBoxes.value.isZero() && {
      keyName: string(keys.cart.totalGiftBox),
      value: isGiftBoxFree ? free : getStringPrice(giftBoxes),
    },
    (source.totalDiscounts !== undefined || !promosSum.value.isZero()) && {
      keyName: string(keys.cart.totalPromos),
      value: getStringPrice(discounts),
      keyStyle: styles.discount,
      valueStyle: styles.discount,
    },
    { keyName: string(keys.cart.shipping), value: isShippingFree ? free : (shipping ?? ZERO) },
    { keyName: string(keys.cart.tax), value: tax ?? ZERO },
    {
      keyName: notEstimate ? string(keys.cart.orderTotal).toUpperCase() : string(keys.cart.total),
      value: total,
      style: styles.totalRow,
      valueStyle: !isSmall && styles.bold,
    },
  ]);

  const text = [styles.text, isSmall && styles.small];
  // Each row's own style goes last, so the total's medium font and the discount's colour win over
  // the shared text style.
  return rows.map((row) => ({
    ...row,
    style: [styles.row, row.style],
    keyStyle: [text, row.keyStyle],
    valueStyle: [text, row.valueStyle],
  }));
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  totalRow: { marginTop: 14, paddingTop: 20, borderTopWidth: 1, borderTopColor: palette.separatorPrimary },
  text: {
    fontFamily: fontText,
    fontSize: textSize.lead,
    lineHeight: 20,
    letterSpacing: 0.5,
    color: palette.textPrimary,
  },
  small: { fontSize: textSize.body, lineHeight: 18 },
  bold: { fontFamily: fontTextMedium },
  discount: { color: palette.textTertiary },
});
