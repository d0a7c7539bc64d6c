/*
 * Keeps the shop content as one async result, empty until the first load.
 */
import { emptyAPIResult } from '@/state/async/apiResult';
import { mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { CmsState } from '@/state/types';
import { cmsActions } from './cmsActions';

export const cmsReducer = mapReducersArray<CmsState>(
  [
    persistentAsyncReducer(cmsActions.fetchShopData, 'shop', {
      // Built without the earlier result, so that no old error outlives a success.
      success: (state, { value }) => ({ ...state, shop: { loading: false, value } }),
    }),
  ],
  { shop: emptyAPIResult() },
);
