import { uniqBy } from 'es-toolkit/array/uniqBy';
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { NormalizedProduct } from '@/commerce/records/product';
import { doNothing } from '@/foundation/utils/noop';
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';
import { createQueue } from '@/platform/utils/createQueue';
import { asyncAction } from '@/state/async/asyncAction';
import { putFirst } from './putFirst';
import { recentlyViewedActions } from './recentlyViewedActions';

const STORAGE_KEY = 'RECENTLY_VIEWED_ITEMS';

/** Only the id, since what a product costs is the shop's to say. Earlier versions kept the whole product. */
type ViewedProduct = Pick<NormalizedProduct, 'id'>;

// An add reads the list before it writes it, so two at once would lose one.
const inTurn = createQueue();

/** A damaged list reads as empty, and the next add replaces it. */
async function readList(): Promise<ViewedProduct[]> {
  const stored = parseJson(await storage.getItem(STORAGE_KEY));
  return Array.isArray(stored) && stored.every(isPlainObject) ? stored.map(({ id }) => ({ id })) : [];
}

async function remember(product: NormalizedProduct): Promise<NormalizedProduct> {
  const list = putFirst<ViewedProduct>({ id: getMasterIdForPdp(product) }, await readList());
  await storage.setItem(STORAGE_KEY, JSON.stringify(list));
  return product;
}

async function readProducts(): Promise<NormalizedProduct[]> {
  const ids = (await readList()).map(({ id }) => id);
  const products = await commerceDataSource.fetchProducts(ids);
  const viewed = ids.flatMap((id) => products.find((product) => product.id === id) ?? []);
  // Earlier versions kept variants as well.
  return uniqBy(viewed, getMasterIdForPdp);
}

const forThisPhone = { silent: true, isForEverybody: true };

/** Never rejects: a failure is kept in the slice. */
export async function addRecentlyViewed(dispatch: Dispatch, product: NormalizedProduct): Promise<void> {
  const adding = inTurn(() => remember(product));
  await asyncAction(adding, recentlyViewedActions.add, dispatch, forThisPhone).catch(doNothing);
}

export async function loadRecentlyViewed(dispatch: Dispatch): Promise<void> {
  await asyncAction(inTurn(readProducts), recentlyViewedActions.load, dispatch, forThisPhone).catch(
    doNothing,
  );
}
