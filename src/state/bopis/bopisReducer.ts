/*
 * Holds what the app knows about pick-up stores and answers the actions that load or choose them.
 * A handler gives a copy with its own field changed, so a saved store that fails to load leaves
 * the search result as it was. Logout is the exception: it puts the whole slice back.
 */
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on } from '@/state/async/mapReducers';
import type { BopisState, FindStoreFields } from '@/state/types';
import { bopisActions } from './bopisActions';

export const DefaultFindStoreFields: FindStoreFields = { radius: '30', address: '' };

/**
 * Serves as the first state and as the state after logout, so `preferredStore` and
 * `savedStoreError`, absent here, are cleared as well.
 */
const noStores: BopisState = {
  data: emptyAPIResult(),
  savedStores: {},
  filtersStore: DefaultFindStoreFields,
};

export const bopisReducer = mapReducersArray<BopisState>(
  [
    asyncReducer(bopisActions.findStore, 'data', {
      // A search without a place ends with no value, but it does end.
      success: (state, { value }) => ({ ...state, data: { loading: false, value } }),
    }),
    [bopisActions.getSavedStore.start, (state) => ({ ...state, savedStoreError: undefined })],
    on(bopisActions.getSavedStore.done, (state, { value }) => ({
      ...state,
      savedStores: { ...state.savedStores, [value.id]: value },
    })),
    [bopisActions.getSavedStore.fail, (state, { error }) => ({ ...state, savedStoreError: error })],
    // The next shopper's lines would be picked up where this member lives.
    on(accountActions.logout, () => noStores),
    [bopisActions.setFiltersStore, valueReducer('filtersStore')],
    [bopisActions.getPreferredStore, valueReducer('preferredStore')],
  ],
  noStores,
);
