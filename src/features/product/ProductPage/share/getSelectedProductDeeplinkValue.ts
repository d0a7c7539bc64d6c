import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';

/** The product's path inside a shared link. */
export function getSelectedProductDeeplinkValue(
  product?: NormalizedProduct,
  variant?: ProductVariant,
): string {
  if (!product) return '';
  const slug = product.title.toLowerCase().replace(/\s/g, '-');
  return `${product.c_CategoryCode}/${slug}/${variant?.id ?? product.id}.html`;
}
