/*
 * Sorts the same inbox into a feed and a calendar, and holds the chosen feed filters beside them.
 * A sign-out empties both lists and puts the load back to its beginning.
 */
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult, successAPIResult } from '@/state/async/apiResult';
import { valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { TamselEngagementState } from '@/state/types';
import { tamselEngagementActions } from './discoverActions';
import { filterTabs } from './filterTabs';

/**
 * No fallback is passed on, so a message with an inbox of `feed` or `calendar` is kept and one
 * with any other inbox, or none, is dropped.
 */
const emptyBuckets: Pick<TamselEngagementState, 'feed' | 'calendar'> = { feed: [], calendar: [] };

const noStories = { ...emptyBuckets, data: emptyAPIResult(), showLoading: true };

export const tamselEngagementReducer = mapReducersArray<TamselEngagementState>(
  [
    on(accountActions.logout, (state) => ({ ...state, ...noStories })),
    persistentAsyncReducer(tamselEngagementActions.get, 'data', {
      // The messages live in the two lists alone; `data` gets an empty list and merely tells that
      // the load has succeeded.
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
  { ...noStories, feedRefinements: [] },
);
