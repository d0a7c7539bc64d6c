import { commerceDataSource } from '@/commerce/dataSource';
import type { CartItem } from '@/commerce/records/cart';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';

/** What is in stock of the line's product: in its store when it is picked up. Nothing when that cannot be read. */
async function readStock({ productId, c_fromStoreId: storeId }: CartItem): Promise<number | undefined> {
  if (!storeId) return (await commerceDataSource.fetchProduct(productId)).stockLevel;
  const product = await commerceDataSource.getAvailableStoreProduct(productId, storeId);
  return Number(product.c_bopis_storeInventory?.[0]?.ATS);
}

/** Tells why a line could not have more units. */
export async function describeShortage(line: CartItem): Promise<string> {
  const count = await readStock(line).catch((error) => void logError(error));
  return count && count !== line.quantity
    ? string(keys.cart.onlySoManyLeft, { count })
    : string(keys.cart.noneLeft);
}
