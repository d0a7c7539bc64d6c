import type { NormalizedProduct } from '@/commerce/records/product';

/** The product that a variant is one of; any other is itself. */
export function getMasterIdForPdp(product: Pick<NormalizedProduct, 'id' | 'type' | 'master'>): string {
  return (product.type?.variant && product.master?.id) || product.id;
}
