/*
 * Loads a product and reports start and outcome under an id, so that loads of different products
 * keep apart.
 */
import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { productActions } from '@/state/product/productActions';

/** Never rejects: a failure is kept in the product's entry. */
export async function fetchProduct(dispatch: Dispatch, id: string): Promise<void> {
  dispatch({ type: productActions.get.start, id });
  try {
    const product = await commerceDataSource.fetchProduct(id);
    // Filed under the product's own id; start and failure use the id asked for.
    dispatch({ type: productActions.get.done, value: product, id: product.id });
  } catch (error) {
    dispatch({ type: productActions.get.fail, error, id });
  }
}
