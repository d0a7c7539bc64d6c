import isPlainObject from 'lodash/isPlainObject';
import type { Dispatch } from 'redux';
import { revivePrices } from '@/commerce/products/revivePrices';
import type { NormalizedProduct } from '@/commerce/records/product';
import { doNothing } from '@/foundation/utils/noop';
import { recordFailure } from '@/platform/failures/recordFailure';
import { storage } from '@/platform/storage/storage';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import { recentlyViewedActions } from './recentlyViewedActions';

const STORAGE_KEY = 'RECENTLY_VIEWED_ITEMS';
const MAX_PRODUCTS = 5;

// An add reads the list before it writes it, so two at once would lose one.
const inTurn = createQueue();

/** Whoever holds the phone has seen them. */
const forThisPhone = { silent: true, isForEverybody: true };

/** A damaged list reads as empty, and the next add replaces it. */
async function readList(): Promise<NormalizedProduct[]> {
  try {
    const parsed: unknown = JSON.parse((await storage.getItem(STORAGE_KEY)) || '[]');
    const products: NormalizedProduct[] = Array.isArray(parsed) && parsed.every(isPlainObject) ? parsed : [];
    products.forEach(revivePrices);
    return products;
  } catch (error) {
    recordFailure(error);
    return [];
  }
}

async function putFirst(product: NormalizedProduct): Promise<NormalizedProduct[]> {
  const others = (await readList()).filter(({ id }) => id !== product.id);
  const products = [product, ...others].slice(0, MAX_PRODUCTS);
  await storage.setItem(STORAGE_KEY, JSON.stringify(products));
  return products;
}

/** Never rejects: a failure is kept in the slice. */
export async function addRecentlyViewed(dispatch: Dispatch, product: NormalizedProduct): Promise<void> {
  const adding = inTurn(() => putFirst(product));
  await asyncAction(adding, recentlyViewedActions.add, dispatch, forThisPhone).catch(doNothing);
}

export async function loadRecentlyViewed(dispatch: Dispatch): Promise<void> {
  await asyncAction(inTurn(readList), recentlyViewedActions.load, dispatch, forThisPhone).catch(doNothing);
}
