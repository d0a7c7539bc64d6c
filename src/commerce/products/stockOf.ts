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

/** Whether it can be delivered: from stock, or on back-order. */
export const isDeliverable = ({
  available,
  inventory,
}: Pick<NormalizedProduct, 'available' | 'inventory'>): boolean => available || Boolean(inventory?.orderable);

/** Whether there is less than asked for. What is delivered may also be on back-order, and is sold without being there. */
export function isShortOf(
  product: Parameters<typeof stockOf>[0],
  quantity: number,
  storeId?: string,
): boolean {
  const stock = stockOf(product, storeId) ?? quantity;
  if (stock >= quantity) return false;
  const { orderable, backorderable, preorderable } = product?.inventory ?? {};
  return Boolean(storeId) || !orderable || (stock > 0 && !backorderable && !preorderable);
}
