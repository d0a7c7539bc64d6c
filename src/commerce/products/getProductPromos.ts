import { compact } from 'es-toolkit/array/compact';
import type { ProductDocument } from '@/commerce/wire/product';

/** The ids of a product's promotions. A set has those of its first product. */
export function getProductPromos(document: ProductDocument): string[] {
  const source = (document.type?.set && document.set_products?.[0]) || document;
  return compact((source.product_promotions ?? []).map(({ promotion_id }) => promotion_id));
}
