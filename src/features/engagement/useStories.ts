import { useCallback } from 'react';
import type { EngagementMessage, Tab } from '@/commerce/records/engagement';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppSelector, useAppSelectorInView, useAppStore } from '@/state/hooks';
import { getDiscoverInbox, getDiscoverMessages, getDiscoverTabs } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';

const getTabs = (state: AppState) => getDiscoverTabs(state).value;

/** The tabs come right after their stories, and are drawn with them. */
const getTabStories = (state: AppState) => (getTabs(state) ? getDiscoverMessages(state) : undefined);

/** Whether stories that are there load anew. The first load shows by what is missing. */
function getIsReloading(state: AppState): boolean {
  const { loading, value } = getDiscoverInbox(state);
  return Boolean(loading && value);
}

const findTab = (tabs: Tab[] | undefined, id: string) => tabs?.find((each) => each.id === id);

const NO_TAB = new Error('Nothing says how the stories are shown');

function findFailure(state: AppState, tabId?: string): unknown {
  const { value, error } = getDiscoverInbox(state);
  const tabs = getDiscoverTabs(state);
  // Failing the pages, the brand's tabs come without their carousels.
  const lacksTab = tabId && tabs.value && !tabs.loading && !findTab(tabs.value, tabId)?.categories;
  return error ?? (value && lacksTab ? NO_TAB : undefined);
}

/**
 * The inbox's stories. The launch begins to load them, and draws them where they are in view: a shopper who has gone on to another
 * tab doesn't wait for that. What else the tab misses to show them is read again with them.
 */
export function useStories(tabId?: string): Read<EngagementMessage[]> {
  const { dispatch, getState } = useAppStore();
  const value = useAppSelectorInView(tabId ? getTabStories : getDiscoverMessages);
  const error = useAppSelector((state) => findFailure(state, tabId));
  const { refetch } = useSliceRead('stories', { value, error }, () => fetchStories(dispatch));
  const readAgain = useCallback(async () => {
    await refetch();
    return { error: findFailure(getState(), tabId) };
  }, [refetch, getState, tabId]);
  return { data: value, error, refetch: readAgain };
}

/** A tab of carousels. It is there once the stories are, and the tab's word on how to show them. */
export function useStoryTab(id: string) {
  const tab = findTab(useAppSelectorInView(getTabs), id);
  const stories = useStories(id);
  const isLoading = useAppSelectorInView(getIsReloading);
  const isReady = stories.data !== undefined && tab?.categories !== undefined;
  const read = useShallowMemo({
    ...stories,
    data: isReady ? stories.data : undefined,
    error: isLoading ? undefined : stories.error,
  });
  return { tab, isLoading, read };
}
