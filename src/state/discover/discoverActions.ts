import type { EngagementMessage, FeedRefinement, Tab } from '@/commerce/records/engagement';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

const types = actionTypeGenerator('DISCOVER');

export const discoverActions = {
  get: types.async<EngagementMessage[] | undefined>('GET'),
  getTabs: types.async<Tab[]>('GET_TABS'),
};

export const tamselEngagementActions = {
  /** Both brands load one inbox, and each slice files it its own way. */
  get: discoverActions.get,
  getFeedRefinements: types.async<FeedRefinement[]>('GET_FEED_REFINEMENTS'),
};
