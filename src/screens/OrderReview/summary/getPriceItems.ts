import { Decimal } from 'decimal.js';
import { partition } from 'es-toolkit/array/partition';
import { isGiftWrapItem } from '@/commerce/cart/giftWrap';
import type { PlacedOrder, PlacedOrderItem } from '@/commerce/records/order';
import { type TotalRow, totals } from '@/features/bag/Totals/totalRows';
import { makeCurrency } from '@/foundation/money/makeCurrency';

/** What a line's own reductions took off its list price, and its share of the order's promotions. */
function discountOn({ originalPrice, price, totalPrice = price }: PlacedOrderItem): Decimal {
  const orderShare = Decimal.max(0, price.value.minus(totalPrice.value));
  return originalPrice.value.minus(price.value).plus(orderShare);
}

const discountOnGiftBox = ({ promotions }: PlacedOrderItem) => promotions?.[0]?.price?.value.abs() ?? 0;

/** The money rows of an order: everything at its list price, with all reductions in the one discounts row. */
export function getPriceItems(order: PlacedOrder, isFreeGiftBoxing: boolean): TotalRow[] {
  const { tax, total, promos, subtotal, shipping } = order;
  const [giftBoxes, lines] = partition(order.productItems, isGiftWrapItem);
  const isGiftBoxFree = isFreeGiftBoxing && promos.some(({ isGiftBoxPromo }) => isGiftBoxPromo);
  const discounts = [...lines.map(discountOn), ...(isGiftBoxFree ? [] : giftBoxes.map(discountOnGiftBox))];

  const figures = {
    tax,
    total,
    promos,
    subtotal,
    shipping,
    // A reduced box must not show its reduction twice, in its own row and among the discounts.
    items: giftBoxes.map((box) => ({ ...box, totalPrice: box.originalPrice })),
    customSubtotal: makeCurrency({ value: Decimal.sum(0, ...lines.map((line) => line.originalPrice.value)) }),
    totalDiscounts: Decimal.sum(0, ...discounts),
  };
  return totals(figures, true, true, isFreeGiftBoxing);
}
