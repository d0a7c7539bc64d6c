import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';

/** The product's path inside a shared link. */
export function getSelectedProductDeeplinkValue(
  product?: NormalizedProduct,
  variant?: ProductVariant,
): string {
  if (!product) return '';
  const category = product.c_CategoryCode ? `${product.c_CategoryCode}/` : '';
  const slug = product.title.toLowerCase().replace(/\s/g, '-');
  return `${category}${slug}/${variant?.id ?? product.id}.html`;
}
