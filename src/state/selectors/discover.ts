import type { AppState } from '@/state/types';

export const getDiscover = (state: AppState) => state.discover;

export const getDiscoverTabs = (state: AppState) => getDiscover(state).tabs;

export const getPlpStories = (state: AppState) => getDiscover(state).plp;

export const getDiscoverFetchLoading = (state: AppState) => getDiscover(state).data.loading;

/** Nothing until a load has succeeded. */
export const getDiscoverMessages = (state: AppState) => getDiscover(state).data.value;
