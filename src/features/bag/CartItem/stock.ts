import { commerceDataSource } from '@/commerce/dataSource';
import type { CartItem } from '@/commerce/records/cart';
import { keys, string } from '@/foundation/i18n/i18n';

/** What is in stock of the line's product: in its store when it is picked up. */
export async function readStock({ productId, c_fromStoreId: storeId }: CartItem): Promise<number> {
  if (!storeId) return (await commerceDataSource.fetchProduct(productId)).stockLevel ?? 0;
  const product = await commerceDataSource.getAvailableStoreProduct(productId, storeId);
  return Number(product.c_bopis_storeInventory?.[0]?.ATS ?? 0);
}

export const describeStock = (count: number | undefined) =>
  count ? string(keys.cart.onlySoManyLeft, { count }) : string(keys.cart.noneLeft);
