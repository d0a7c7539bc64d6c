import { emptyAPIResult } from '@/state/async/apiResult';
import { valueReducer } from '@/state/async/handlers';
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
    [bopisActions.setFiltersStore, valueReducer('filtersStore')],
    [bopisActions.getPreferredStore, valueReducer('preferredStore')],
    [bopisActions.setAddAsBopis, valueReducer('addAsBopis')],
  ],
  { data: emptyAPIResult(), savedStore: emptyAPIResult(), filtersStore: DefaultFindStoreFields },
);
