import { createSelector } from 'reselect';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { getDiscover, getDiscoverTabs } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';

/** The categories whose stories fill an empty wishlist card, and never show in the feed itself. */
const WISHLIST_IDS = ['a67d3dcd-12b5-48e9-b79f-e0dbcc7ed48d', '79effb0a-68ea-49f8-94f1-06383395bff4'];

export const isWishlistCategory = (id = ''): boolean => WISHLIST_IDS.includes(id);

export const getForYouTab = (state: AppState) =>
  getDiscoverTabs(state).value?.find(({ id }) => id === 'foryou');

const noStories: EngagementMessage[] = [];

/** For You's stories. Nothing until the tab is there that says how they are shown. */
export const getForYouStories = createSelector(
  [(state: AppState) => (getForYouTab(state) ? getDiscover(state).foryou : noStories)],
  transformCoreStories,
);
