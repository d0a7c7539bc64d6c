import type { NormalizedProduct } from '@/commerce/records/product';

/** How many there are: in the store when it is to be picked up there, else online. Nothing while that is not known. */
export function stockOf(
  product?: Pick<NormalizedProduct, 'c_bopis_storeInventory' | 'inventory' | 'stockLevel'>,
  storeId?: string,
): number | undefined {
  if (!storeId) return product?.inventory && product.stockLevel;
  const inventory = product?.c_bopis_storeInventory;
  return inventory && (Number(inventory.find(({ bopisStore }) => bopisStore === storeId)?.ATS) || 0);
}
