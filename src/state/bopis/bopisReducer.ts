import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { BopisState, FindStoreFields } from '@/state/types';
import { bopisActions } from './bopisActions';

export const DefaultFindStoreFields: FindStoreFields = { radius: '30', address: '' };

const noStores: BopisState = {
  data: emptyAPIResult(),
  savedStore: emptyAPIResult(),
  filtersStore: DefaultFindStoreFields,
};

export const bopisReducer = mapReducersArray<BopisState>(
  [
    asyncReducer(bopisActions.findStore, 'data', {
      // A search without a place ends with no value, but it does end.
      success: (state, { value }) => ({ ...state, data: { loading: false, value } }),
    }),
    persistentAsyncReducer(bopisActions.getSavedStore, 'savedStore'),
    // The next shopper's lines would be picked up where this member lives.
    on(accountActions.logout, () => noStores),
    [bopisActions.setFiltersStore, valueReducer('filtersStore')],
    [bopisActions.getPreferredStore, valueReducer('preferredStore')],
  ],
  noStores,
);
