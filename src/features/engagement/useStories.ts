import type { EngagementMessage } from '@/commerce/records/engagement';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelectorInView } from '@/state/hooks';
import { getDiscoverInbox, getDiscoverTabs } from '@/state/selectors/discover';

/**
 * The inbox's stories. The launch begins to load them, and draws them where they are in view: a shopper who has gone on to another
 * tab doesn't wait for that. What else is missing to show them is read again with them.
 */
export function useStories(missing?: Error): Read<EngagementMessage[]> {
  const dispatch = useAppDispatch();
  const { value, error } = useAppSelectorInView(getDiscoverInbox);
  const failure = error ?? (value && missing);
  return useSliceRead('stories', { value, error: failure }, async () => fetchStories(dispatch));
}

const NO_TAB = new Error('Nothing says how the stories are shown');

/** A tab of carousels. It is there once the stories are, and the tab's word on how to show them. */
export function useStoryTab(id: string) {
  const tabs = useAppSelectorInView(getDiscoverTabs);
  const tab = tabs.value?.find((each) => each.id === id);
  // Failing the pages, the brand's tabs come without their carousels.
  const stories = useStories(tabs.value && !tabs.loading && !tab?.categories ? NO_TAB : undefined);
  const { loading, value } = useAppSelectorInView(getDiscoverInbox);
  // The first load shows by what is missing.
  const isLoading = loading && value !== undefined;
  const isReady = stories.data !== undefined && tab?.categories !== undefined;
  const read = useShallowMemo({
    ...stories,
    data: isReady ? stories.data : undefined,
    error: isLoading ? undefined : stories.error,
  });
  return { tab, isLoading, read };
}
