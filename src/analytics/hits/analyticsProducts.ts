/*
 * Turns products, bag lines and wishlist items into the one AnalyticsProduct shape that the
 * products string is written from. Amounts pass through amountText, and a bag line's total is
 * first divided down to the price of one piece.
 */
import { Decimal } from 'decimal.js';
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import { findLineProduct } from '@/commerce/cart/lines';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import type { Currency } from '@/foundation/money/types';
import { normalizeCartItemAnalyticsEvars } from './eVars';

/**
 * A missing amount reads as '0', the same as a real price of zero.
 */
export const amountText = (amount: Currency | undefined) => amount?.value?.toString() ?? '0';

/** With spare digits, so that 100 over 3 multiplies back to 100 in the products string, not to 99.999... */
const UnitPrice = Decimal.clone({ precision: Decimal.precision * 2 });

/** The products string multiplies a price by its quantity, so a line's total goes in as that of one piece. */
export const unitPriceText = (lineTotal: Currency | undefined, quantity: number) =>
  new UnitPrice(amountText(lineTotal)).dividedBy(quantity).toString();

export function normalizeProductAnalyticsProperties(
  product: NormalizedProduct,
  quantity?: number,
  useMasterId?: boolean,
): AnalyticsProduct {
  // A quantity of 0 or none counts as 1.
  return {
    category: product.c_CategoryCode ?? '',
    identifier: useMasterId ? getMasterIdForPdp(product) : product.id,
    name: product.title,
    price: amountText(product.price),
    quantity: quantity || 1,
  };
}

export function normalizeCartItemAnalyticsProperties(
  line: CartItem,
  productDetails?: NormalizedProduct[],
  withEvars?: boolean,
): AnalyticsProduct {
  const product = findLineProduct(line, productDetails);
  // Falling back to 1 also keeps unitPriceText from dividing by zero. A total of 90 for 3 pieces
  // gives a price of '30'.
  const quantity = line.quantity || 1;
  // Without a matching product the line's own id stands in for the master id.
  return {
    category: line.c_CategoryCode ?? '',
    identifier: product ? getMasterIdForPdp(product) : line.productId,
    name: line.title,
    price: unitPriceText(line.price, quantity),
    quantity,
    ...(withEvars && { eVars: normalizeCartItemAnalyticsEvars(line, productDetails) }),
  };
}

export function normalizeCartItemsAnalyticsProperties(
  lines: CartItem[] | undefined,
  productDetails?: NormalizedProduct[],
  withEvars?: boolean,
): AnalyticsProduct[] | undefined {
  // Undefined lines stay undefined, while an empty bag gives an empty list.
  return lines?.map((line) => normalizeCartItemAnalyticsProperties(line, productDetails, withEvars));
}

export function normalizeWishlistItemAnalyticsProperties(item: ProductListItem): AnalyticsProduct {
  // Sets no category, and an item without product data gets an empty name and the price '0'.
  return {
    identifier: item.productId ?? '',
    name: item.product?.title ?? '',
    price: amountText(item.product?.price),
    quantity: item.quantity || 1,
  };
}
