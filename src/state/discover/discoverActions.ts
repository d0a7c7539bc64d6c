import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';
import type { EngagementMessage, EngagementTab } from '@/state/types';

const types = actionTypeGenerator('DISCOVER');

export const discoverActions = {
  get: types.async<EngagementMessage[] | undefined>('GET'),
  getTabs: types.async<EngagementTab[]>('GET_TABS'),
};

export const tamselEngagementActions = {
  /** Both brands load one inbox, and each slice files it its own way. */
  get: discoverActions.get,
  getFeedRefinements: types.async<string[]>('GET_FEED_REFINEMENTS'),
};
