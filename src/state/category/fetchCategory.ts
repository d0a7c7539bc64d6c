/*
 * Fetches a category and reports the outcome to the store, then also returns the category or
 * throws the wrapped failure to the caller.
 */
import type { Dispatch } from 'redux';
import { wrapFailure } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCategory } from '@/commerce/records/category';
import { categoryActions } from './categoryActions';

/** Loads a category's tree; without an id, the whole tree. */
export async function fetchCategory(dispatch: Dispatch, categoryId?: string): Promise<NormalizedCategory> {
  // An empty id counts as none, too.
  const id = categoryId || 'root';
  try {
    const category = await commerceDataSource.fetchCategory(id);
    // Success is filed under the id that came back, a failure under the id asked for.
    dispatch({ type: categoryActions.get.done, value: category, id: category.id });
    return category;
  } catch (error) {
    dispatch({ type: categoryActions.get.fail, error, id });
    throw wrapFailure(error);
  }
}
