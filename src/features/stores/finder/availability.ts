import { commerceDataSource } from '@/commerce/dataSource';
import { stockOf } from '@/commerce/products/stockOf';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { NormalizedStore } from '@/commerce/records/store';
import type { FoundStore, StoreAvailability } from '@/features/stores/types';

export function availabilityAt(
  storeId: string,
  answer: NormalizedProduct | NormalizedProduct[],
): StoreAvailability {
  if (!Array.isArray(answer)) return { available: Boolean(stockOf(answer, storeId)) };

  const counted = answer.filter((product) => stockOf(product, storeId) !== undefined);
  if (counted.length === 0) return { available: false };
  const items = counted.filter((product) => stockOf(product, storeId));
  return {
    available: items.length > 0,
    itemsAvailable: { items, total: counted.length, current: items.length },
  };
}

function readStock(productIds: string | string[], storeIds: string) {
  if (!Array.isArray(productIds)) return commerceDataSource.getAvailableStoreProduct(productIds, storeIds);
  // A product that is both delivered and picked up has two lines, and is one item all the same.
  const ids = [...new Set(productIds)];
  return ids.length > 0 ? commerceDataSource.getAvailableStoreProduct(ids, storeIds) : [];
}

/** The stores, each with what it has of the products. One request serves them all. */
export async function getAvailableStores(
  stores: NormalizedStore[],
  productIds: string | string[],
): Promise<FoundStore[]> {
  const answer = await readStock(productIds, stores.map(({ id }) => id).join(','));
  return stores.map((store) => ({ ...store, product: availabilityAt(store.id, answer) }));
}
