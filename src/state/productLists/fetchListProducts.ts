import compact from 'lodash/compact';
import keyBy from 'lodash/keyBy';
import type { Dispatch } from 'redux';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { commerceDataSource } from '@/commerce/dataSource';
import { getProductForAddToProductListApi } from '@/commerce/productLists/getProductForAddToProductListApi';
import type { NormalizedProduct } from '@/commerce/records/product';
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
    ...keyBy(products, 'id'),
  }));
  const answer = await asyncAction(reading, productListsActions.getProducts, dispatch, { silent });
  const products = compact(Object.values(answer));
  void updateProductDetailsData(dispatch, products);
  return products;
}

/** Reads what the wishes are drawn with. */
export const fetchListProducts = (dispatch: Dispatch, ids: string[]) =>
  fetchProducts(dispatch, ids, () => commerceDataSource.fetchAvailableProducts(ids));

/** The product of a new wish, unless it is sold no more. */
export async function fetchWishedProduct(dispatch: Dispatch, id: string, known?: NormalizedProduct) {
  const read = async () => compact([await getProductForAddToProductListApi(id, known)]);
  const [product] = await fetchProducts(dispatch, [id], read, true);
  return product;
}
