import type { EngagementMessage } from '@/commerce/records/engagement';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDiscover, getDiscoverMessages, getDiscoverTabs } from '@/state/selectors/discover';

/** The inbox's stories. The launch begins to load them. */
export function useStories(): Read<EngagementMessage[]> {
  const dispatch = useAppDispatch();
  const value = useAppSelector(getDiscoverMessages);
  const error = useAppSelector((state) => getDiscover(state).data.error);
  return useSliceRead({ value, error }, async () => fetchStories(dispatch));
}

const NO_TAB = new Error('Nothing says how the stories are shown');

/** A tab of carousels. It is there once the stories are, and the tab's word on how to show them. */
export function useStoryTab(id: string) {
  const stories = useStories();
  const tabs = useAppSelector(getDiscoverTabs);
  // The first load shows by what is missing.
  const isLoading = useAppSelector((state) => {
    const { loading, value } = getDiscover(state).data;
    return loading && value !== undefined;
  });
  const tab = tabs.value?.find((each) => each.id === id);
  const isReady = stories.data !== undefined && tab?.categories !== undefined;
  // Failing the pages, the brand's tabs come without their carousels.
  const isWithoutCarousels = stories.data !== undefined && tabs.value !== undefined && !isReady;
  const error = isLoading ? undefined : (stories.error ?? (isWithoutCarousels ? NO_TAB : undefined));
  const read = useShallowMemo({ ...stories, data: isReady ? stories.data : undefined, error });
  return { tab, isLoading, read };
}
