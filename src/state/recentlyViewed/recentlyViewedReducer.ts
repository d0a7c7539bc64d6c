import { emptyAPIResult } from '@/state/async/apiResult';
import { mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { RecentlyViewedState } from '@/state/types';
import { recentlyViewedActions } from './recentlyViewedActions';

export const recentlyViewedReducer = mapReducersArray<RecentlyViewedState>(
  [
    persistentAsyncReducer(recentlyViewedActions.load, 'list'),
    persistentAsyncReducer(recentlyViewedActions.add, 'list'),
  ],
  { list: emptyAPIResult() },
);
