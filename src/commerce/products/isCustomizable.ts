import type { NormalizedProduct } from '@/commerce/records/product';

/** Whether a product is made to the shopper's own design, and so cannot be bought as it is. */
export const isCustomizable = (
  product: Pick<NormalizedProduct, 'isCYOProduct' | 'isUnMadeProduct'>,
): boolean => Boolean(product.isCYOProduct || product.isUnMadeProduct);
