/*
 * Reads two separate slices, the discover messages and the engagement feed. The plain selectors
 * hand out what the state holds, while the refined feed is derived and therefore memoized.
 */
import { createSelector } from 'reselect';
import type { AppState } from '@/state/types';

export const getDiscover = (state: AppState) => state.discover;

export const getDiscoverTabs = (state: AppState) => getDiscover(state).tabs;

export const getPlpStories = (state: AppState) => getDiscover(state).plp;

export const getDiscoverInbox = (state: AppState) => getDiscover(state).data;

/** Nothing until a load has succeeded. */
export const getDiscoverMessages = (state: AppState) => getDiscoverInbox(state).value;

export const getTamselEngagement = (state: AppState) => state.tamselEngagement;

export const getCalendar = (state: AppState) => getTamselEngagement(state).calendar;

const getFeed = (state: AppState) => getTamselEngagement(state).feed;

export const getTamselFeedRefinements = (state: AppState) => getTamselEngagement(state).feedRefinements;

/**
 * With nothing chosen every message passes. Otherwise one matching id is enough, so choosing two
 * refinements shows the messages of both. Memoized because `filter` makes a new array on each run.
 */
export const getSelectedFeed = createSelector([getFeed, getTamselFeedRefinements], (feed, chosen) =>
  feed.filter(
    (message) => chosen.length === 0 || chosen.some(({ id }) => id === message.feedRefinementOption),
  ),
);
