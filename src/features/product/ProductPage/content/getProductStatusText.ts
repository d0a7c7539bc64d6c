/*
 * Picks one status line by priority: unavailable, then low stock, then the badge, then
 * monogramming.
 */
import { isDeliverable } from '@/commerce/products/stockOf';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { LOW_STOCK_LEVEL } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';

/** The line under the price; empty when there is nothing to say. */
export function getProductStatusText(
  product: NormalizedProduct,
  originalProduct: NormalizedProduct,
  variant?: ProductVariant,
): string {
  // Without a variant, the product alone decides.
  if (!isDeliverable(product) || (variant && !variant.available) || product.c_isInStoreOnly) {
    return string(keys.pdp.currentlyUnavailable);
  }
  // A stock level of 0 or none fails the first test and falls through to the badge.
  if (product.stockLevel && product.stockLevel <= LOW_STOCK_LEVEL) return string(keys.cart.lowStock);
  // The badge is read from the original product, but the monogram flag from the one passed first.
  return originalProduct.pdpBadgeText || (product.c_monogramEnabled ? string(keys.pdp.monogrammable) : '');
}
