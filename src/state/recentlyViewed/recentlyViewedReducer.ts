/*
 * Loads and adds share one result, so a failed add leaves its error beside the products already
 * listed. A successful add delivers a single product, which is why it has its own handler that
 * merges it into the list.
 */
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { RecentlyViewedState } from '@/state/types';
import { putFirst } from './putFirst';
import { recentlyViewedActions } from './recentlyViewedActions';

export const recentlyViewedReducer = mapReducersArray<RecentlyViewedState>(
  [
    persistentAsyncReducer(recentlyViewedActions.load, 'list'),
    persistentAsyncReducer(recentlyViewedActions.add, 'list', {
      // A list that has yet to load will bring the product along.
      success: (state, { value: product }) =>
        state.list.value ? { list: successAPIResult(putFirst(product, state.list.value)) } : state,
    }),
  ],
  { list: emptyAPIResult() },
);
