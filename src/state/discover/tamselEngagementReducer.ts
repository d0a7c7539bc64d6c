import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { TamselEngagementState } from '@/state/types';
import { tamselEngagementActions } from './discoverActions';
import { filterTabs } from './filterTabs';

const emptyBuckets: Pick<TamselEngagementState, 'feed' | 'calendar'> = { feed: [], calendar: [] };

export const tamselEngagementReducer = mapReducersArray<TamselEngagementState>(
  [
    persistentAsyncReducer(tamselEngagementActions.get, 'data', {
      success: (state, { value = [] }) => ({
        ...state,
        ...filterTabs(value, emptyBuckets),
        data: successAPIResult([]),
        showLoading: false,
      }),
    }),
    asyncReducer(tamselEngagementActions.getFeedRefinements, 'data', {
      success: valueReducer('feedRefinements'),
    }),
  ],
  { ...emptyBuckets, data: emptyAPIResult(), showLoading: true, feedRefinements: [] },
);
