import { findVariant } from './catalogue';
import { seeded } from './seeded';
import { FULLY_STOCKED_STORE_IDS, findStore, STORE_WITHOUT_STOCK_ID } from './stores';

/** One shop's stock: the warehouse's or, given a store id, that store's. */
export interface Stock {
  /** How many can be ordered. */
  level(variantId: string, storeId?: string): number;
  /** How many of these the warehouse has. */
  inHand(variantId: string): number;
  set(variantId: string, level: number, storeId?: string): void;
  take(variantId: string, quantity: number, storeId?: string): void;
  /** Takes a product or a variant off sale: the shop no longer knows it, but baskets and lists may still hold it. */
  withdraw(id: string): void;
  isWithdrawn(id: string): boolean;
}

/** Most stores lack every third variant. */
function carries(storeId: string, variantId: string): boolean {
  if (!findStore(storeId)?.offersPickUp || storeId === STORE_WITHOUT_STOCK_ID) return false;
  return FULLY_STOCKED_STORE_IDS.includes(storeId) || seeded(`${storeId}/${variantId}`, 3) > 0;
}

function initialLevel(variantId: string, storeId?: string): number {
  const found = findVariant(variantId);
  if (!found) return 0;
  const { product, variant } = found;
  if (!storeId) return variant.initialStock;
  const carried = product.local && !variant.isOnBackOrder && carries(storeId, variantId);
  return carried ? Math.min(variant.initialStock, 12 + seeded(variantId + storeId, 8)) : 0;
}

export function createStock(): Stock {
  const changed = new Map<string, number>();
  const withdrawnIds = new Set<string>();
  const keyOf = (variantId: string, storeId = '') => `${variantId}@${storeId}`;
  const level: Stock['level'] = (variantId, storeId) =>
    withdrawnIds.has(variantId)
      ? 0
      : (changed.get(keyOf(variantId, storeId)) ?? initialLevel(variantId, storeId));
  const set: Stock['set'] = (variantId, next, storeId) => {
    changed.set(keyOf(variantId, storeId), Math.max(0, next));
  };
  return {
    level,
    inHand: (variantId) => (findVariant(variantId)?.variant.isOnBackOrder ? 0 : level(variantId)),
    set,
    take: (variantId, quantity, storeId) => set(variantId, level(variantId, storeId) - quantity, storeId),
    withdraw: (id) => void withdrawnIds.add(id),
    isWithdrawn: (id) => withdrawnIds.has(id),
  };
}
