import type { EngagementMessage } from '@/commerce/records/engagement';
import { emptyAPIResult } from '@/state/async/apiResult';
import { persistentLoading } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { DiscoverBucket, DiscoverState } from '@/state/types';
import { discoverActions } from './discoverActions';
import { filterTabs } from './filterTabs';

const MAGAZINE_INBOX = 'qmmag';

const emptyBuckets: Record<DiscoverBucket, EngagementMessage[]> = {
  overview: [],
  culture: [],
  sport: [],
  style: [],
  travel: [],
  foryou: [],
  featured: [],
  brands: [],
  home: [],
  plp: [],
  restaurants: [],
  stores: [],
  benefits: [],
  wardrobe: [],
  other: [],
};

export const discoverReducer = mapReducersArray<DiscoverState>(
  [
    asyncReducer(discoverActions.getTabs, 'tabs', { loading: persistentLoading('tabs') }),
    persistentAsyncReducer(discoverActions.get, 'data', {
      success: (state, { value }) => ({
        ...state,
        ...filterTabs(value ?? [], emptyBuckets, 'other', MAGAZINE_INBOX),
        data: { loading: false, value },
        showLoading: false,
      }),
    }),
  ],
  { ...emptyBuckets, tabs: emptyAPIResult(), data: emptyAPIResult(), showLoading: true },
);
