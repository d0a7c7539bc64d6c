import { emptyAPIResult } from '@/state/async/apiResult';
import { persistentLoading } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray } from '@/state/async/mapReducers';
import type { CmsState } from '@/state/types';
import { cmsActions } from './cmsActions';

export const cmsReducer = mapReducersArray<CmsState>(
  [
    asyncReducer(cmsActions.fetchShopData, 'shop', {
      loading: persistentLoading('shop'),
      success: (state, { value }) => ({ ...state, shop: { loading: false, value } }),
    }),
  ],
  { shop: emptyAPIResult() },
);
