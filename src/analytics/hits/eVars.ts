/*
 * Builds the variables attached to a product's entry, with one function for each source: product
 * page, bag line and wishlist item. The same keys recur across them, but their values come from
 * different fields.
 */
import type { ProductVariables } from '@/analytics/dispatcher/AnalyticsTypes';
import { findLineProduct } from '@/commerce/cart/lines';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import { getPriceTypeCode, getProductDivision, getProductStockMessage } from './productFacts';

// The merchandising eVars. Their order is the order in which they are written into the products string.

export function getProductAnalyticsEvars(
  product: NormalizedProduct,
  webCategory?: string,
  findingMethod?: string,
  crossSellType?: string,
): ProductVariables {
  // eVar20 takes the first non-empty of web category, finding method and 'browse'. Brand, category
  // code, finding method and cross-sell type are left out when empty, whereas an empty string
  // would still be written, as in 'eVar25='.
  return {
    eVar20: webCategory || findingMethod || 'browse',
    eVar22: product.title,
    eVar24: getPriceTypeCode(product),
    eVar25: getProductStockMessage(product),
    eVar105: getProductDivision(product),
    ...(product.brand && { eVar106: product.brand }),
    ...(product.c_CategoryCode && { eVar107: product.c_CategoryCode }),
    eVar149: `${product.id}:${product.title}`,
    ...(findingMethod && { eVar224: findingMethod }),
    ...(crossSellType && { eVar227: crossSellType }),
  };
}

export function normalizeCartItemAnalyticsEvars(
  line: CartItem,
  productDetails?: NormalizedProduct[],
): ProductVariables {
  const product = findLineProduct(line, productDetails);
  // When no product matches, the price type comes out as 'FP' and the stock message is left empty,
  // so an unknown stock isn't reported as OUT_OF_STOCK.
  return {
    eVar20: line.c_CategoryCode ?? '',
    eVar22: line.title,
    eVar24: getPriceTypeCode(product),
    eVar25: product ? getProductStockMessage(product) : '',
    eVar28: line.productId,
    eVar149: `${product ? getMasterIdForPdp(product) : line.productId}:${line.title}`,
  };
}

/** A wish's variables carry the raw price type and stock level, where a bag line's carry codes and words. */
export function getWishlistItemAnalyticsEvars(
  item: ProductListItem,
  product?: NormalizedProduct,
): ProductVariables {
  const title = item.product?.title || product?.title || '';
  // eVar28 is filled only when the item is a variant; for other items it is an empty string.
  return {
    eVar20: 'wishlist',
    eVar22: title,
    eVar24: product?.priceType ?? '',
    eVar25: product?.stockLevel?.toString() ?? '',
    eVar28: item.product?.type?.variant ? item.productId : '',
    eVar149: `${item.productId}:${title}`,
  };
}
