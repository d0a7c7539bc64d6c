import { compact } from 'es-toolkit/array/compact';
import { keyBy } from 'es-toolkit/array/keyBy';
import type { Dispatch } from 'redux';
import { MAX_IDS_PER_REQUEST } from '@/commerce/client/mixins/ProductMixin';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { commerceDataSource } from '@/commerce/dataSource';
import { getProductForAddToProductListApi } from '@/commerce/productLists/getProductForAddToProductListApi';
import type { NormalizedProduct } from '@/commerce/records/product';
import { getElementsByNumberGroup } from '@/foundation/utils/lists';
import { holdSession } from '@/framework/session/session';
import { asyncAction } from '@/state/async/asyncAction';
import { productListsActions } from './productListsActions';
import { updateProductDetailsData } from './updateProductDetailsData';

async function fetchProducts(
  dispatch: Dispatch,
  ids: string[],
  read: () => Promise<NormalizedProduct[]>,
  silent?: boolean,
): Promise<NormalizedProduct[]> {
  const reading = repeatOnFailure(read).then((products) => ({
    ...Object.fromEntries(ids.map((id) => [id, null])),
    ...keyBy(products, ({ id }) => id),
  }));
  const answer = await asyncAction(reading, productListsActions.getProducts, dispatch, { silent });
  return compact(Object.values(answer));
}

/** Reads what the wishes are drawn with, from the top of the list. What cannot be read leaves the rest alone. */
export async function fetchListProducts(dispatch: Dispatch, ids: string[]): Promise<void> {
  const checkSession = holdSession();
  const products: NormalizedProduct[] = [];
  // Of an empty list nothing is missing any more, which its one empty batch reports.
  const batches = ids.length > 0 ? getElementsByNumberGroup(ids, MAX_IDS_PER_REQUEST) : [[]];
  for (const [index, batch] of batches.entries()) {
    const read = () => commerceDataSource.fetchAvailableProducts(batch);
    // A further start would take back that an earlier batch has failed.
    const found = await fetchProducts(dispatch, batch, read, index > 0).catch(() => []);
    checkSession();
    products.push(...found);
  }
  void updateProductDetailsData(dispatch, products);
}

/** The product of a new wish, unless it is sold no more. */
export async function fetchWishedProduct(dispatch: Dispatch, id: string, known?: NormalizedProduct) {
  const read = async () => compact([await getProductForAddToProductListApi(id, known)]);
  const products = await fetchProducts(dispatch, [id], read, true);
  void updateProductDetailsData(dispatch, products);
  return products[0];
}
