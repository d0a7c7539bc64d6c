/*
 * Keeps category results in `data`, which starts out empty, each under the id its action carries.
 */
import { mappedAsyncReducer, mapReducersArray } from '@/state/async/mapReducers';
import type { CategoryState } from '@/state/types';
import { categoryActions } from './categoryActions';

export const categoryReducer = mapReducersArray<CategoryState>(
  [mappedAsyncReducer(categoryActions.get, 'data')],
  { data: {} },
);
