/*
 * Builds the product properties of Braze events from either a raw product document or a normalized
 * record. It also finds a product's image in the bag and works out the unit price of a line.
 */
import { Decimal } from 'decimal.js';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductDocument } from '@/commerce/wire/product';

export const IMAGE_PROPERTY = 'URLs - alternate10 + lifestyle image';

/** The only brand whose division is reported. */
const TAMSEL_BRAND = 'Tamsel Davrin Olvesk';

export interface BrazeProductProperties {
  MFG?: string;
  Variant?: string;
  Brand?: string;
  'Product Name'?: string;
  'Product Division'?: string;
  'Product Category'?: string;
  'Monogrammed Product'?: boolean;
}

export function getProductProperties(
  product: ProductDocument | NormalizedProduct,
  variantId: string,
): BrazeProductProperties {
  // A product without a list of variants gets no properties at all; an empty list is enough to go
  // on.
  if (!product.variants) return {};

  // Just the normalized record has a `title`. The two shapes keep the name and the master's id
  // under different keys.
  const isRecord = 'title' in product;
  return {
    MFG: isRecord ? product.master?.id : product.master?.master_id,
    Variant: variantId,
    Brand: product.brand,
    'Product Name': isRecord ? product.title : product.name,
    ...(product.brand === TAMSEL_BRAND && { 'Product Division': product.c_TamselDivision }),
    'Product Category': product.c_CategoryCode,
    'Monogrammed Product': Boolean(product.c_monogramEnabled),
  };
}

export function getBagImage(cart: NormalizedCart, productId: string): string | undefined {
  return cart.items.find((line) => line.productId === productId)?.c_IMAGE_URL;
}

/**
 * The product's own id also finds the bag line, so a product that is in no line has no image.
 */
export function getPurchaseProperties(product: ProductDocument, cart: NormalizedCart) {
  return {
    ...getProductProperties(product, product.id),
    [IMAGE_PROPERTY]: getBagImage(cart, product.id),
    'Complete the Look Products': product.c_lookProductIDs,
  };
}

/** The price of one unit after order discounts, with two decimals. */
export function getUnitPriceText({
  brazePrice,
  quantity,
}: Pick<CartItem, 'brazePrice' | 'quantity'>): string {
  // Rounded to two decimals before the division, and without a sign: 150 over 4 gives '37.50'. A
  // quantity of 1 or less skips the division, so a missing price stays '.00'.
  const linePrice = brazePrice ? brazePrice.value.abs().toFixed(2) : '.00';
  return quantity > 1
    ? new Decimal(linePrice).dividedBy(quantity).toFixed(2, Decimal.ROUND_HALF_UP)
    : linePrice;
}
