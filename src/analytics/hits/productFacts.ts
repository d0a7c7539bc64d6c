import type { NormalizedProduct } from '@/commerce/records/product';

/** A set has neither stock nor a division of its own: its members answer for it. */
const membersOf = (product: NormalizedProduct) =>
  product.type?.set ? (product.setProducts ?? []) : [product];

export function getProductStockMessage(product: NormalizedProduct): 'IN_STOCK' | 'OUT_OF_STOCK' {
  const stock = membersOf(product).reduce((sum, { stockLevel }) => sum + (stockLevel || 0), 0);
  return stock ? 'IN_STOCK' : 'OUT_OF_STOCK';
}

export function getProductDivision(product: NormalizedProduct): string {
  return membersOf(product).find((member) => member.c_TamselDivision)?.c_TamselDivision ?? '';
}

export function getProductPageGender(product: NormalizedProduct): string {
  return getProductDivision(product).toLowerCase().replace('children', 'kids');
}

/** Marked down, or full price. */
export function getPriceTypeCode(product: NormalizedProduct | undefined): 'MRKD' | 'FP' {
  return product?.priceType?.includes('sale') ? 'MRKD' : 'FP';
}
