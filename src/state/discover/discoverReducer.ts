/*
 * Holds the stories sorted into buckets, beside the result of their load and the tabs. A
 * successful load fills the buckets anew, and a sign-out empties them.
 */
import type { EngagementMessage } from '@/commerce/records/engagement';
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { persistentLoading } from '@/state/async/handlers';
import { asyncReducer, mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { DiscoverBucket, DiscoverState } from '@/state/types';
import { discoverActions } from './discoverActions';
import { filterTabs } from './filterTabs';

/**
 * Messages of this inbox, or of none, are filed by their tab instead of their inbox.
 */
const MAGAZINE_INBOX = 'qmmag';

/**
 * The keys decide which buckets exist. An inbox of `stores` goes to `stores` and an unknown one to
 * `other`, but a magazine message whose tab is not a key here is dropped.
 */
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

const noStories = { ...emptyBuckets, data: emptyAPIResult(), showLoading: true };

export const discoverReducer = mapReducersArray<DiscoverState>(
  [
    // They were chosen for the member. The tabs are the same for everybody.
    on(accountActions.logout, (state) => ({ ...state, ...noStories })),
    asyncReducer(discoverActions.getTabs, 'tabs', { loading: persistentLoading('tabs') }),
    persistentAsyncReducer(discoverActions.get, 'data', {
      // Filing starts from the empty buckets, not from those in the state, so that a second load
      // does not double the stories.
      success: (state, { value }) => ({
        ...state,
        ...filterTabs(value ?? [], emptyBuckets, 'other', MAGAZINE_INBOX),
        data: { loading: false, value },
        showLoading: false,
      }),
    }),
  ],
  { ...noStories, tabs: emptyAPIResult() },
);
