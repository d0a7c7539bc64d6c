import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { resetAsyncReducer, valueReducer } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { BopisState, FindStoreFields } from '@/state/types';
import { bopisActions } from './bopisActions';

export const DefaultFindStoreFields: FindStoreFields = { radius: '30', address: '' };

export const bopisReducer = mapReducersArray<BopisState>(
  [
    asyncReducer(bopisActions.findStore, 'data', {
      // A search without a place ends with no value, but it does end.
      success: (state, { value }) => ({ ...state, data: { loading: false, value } }),
    }),
    persistentAsyncReducer(bopisActions.getSavedStore, 'savedStore'),
    // The next member may have saved none, and must not be shown this one as theirs.
    [accountActions.logout.start, resetAsyncReducer('savedStore')],
    [bopisActions.setFiltersStore, valueReducer('filtersStore')],
    [bopisActions.getPreferredStore, valueReducer('preferredStore')],
  ],
  { data: emptyAPIResult(), savedStore: emptyAPIResult(), filtersStore: DefaultFindStoreFields },
);
