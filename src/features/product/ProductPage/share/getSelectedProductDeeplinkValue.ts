/*
 * Joins category, title slug and id into a path, preferring the variant's id.
 */
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { path } from '@/foundation/utils/path';

/** The product's path inside a shared link. */
export function getSelectedProductDeeplinkValue(
  product?: NormalizedProduct,
  variant?: ProductVariant,
): string {
  if (!product) return '';
  const category = product.c_CategoryCode ? path`${product.c_CategoryCode}/` : '';
  // Only whitespace is replaced here, one hyphen for each character; the path tag handles the
  // rest.
  const slug = product.title.toLowerCase().replace(/\s/g, '-');
  return category + path`${slug}/${variant?.id ?? product.id}.html`;
}
