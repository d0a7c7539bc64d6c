import type { EngagementMessage } from '@/commerce/records/engagement';
import type { Read } from '@/components/ReadState/ReadState';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';

/** The inbox's stories. The launch begins to load them. */
export function useStories(): Read<EngagementMessage[]> {
  const dispatch = useAppDispatch();
  return useSliceRead(
    useAppSelector((state) => getDiscover(state).data),
    async () => fetchStories(dispatch),
  );
}

const NO_TAB = new Error('Nothing says how the stories are shown');

/** A tab of carousels. It is there once the stories are, and the tab's word on how to show them. */
export function useStoryTab(id: string) {
  const stories = useStories();
  const { data, tabs } = useAppSelector(getDiscover);
  const tab = tabs.value?.find((each) => each.id === id);
  const isReady = stories.data !== undefined && tab?.categories !== undefined;
  // Failing the pages, the brand's tabs come without their carousels.
  const isWithoutCarousels = stories.data !== undefined && tabs.value !== undefined && !isReady;
  const error = data.loading ? undefined : (stories.error ?? (isWithoutCarousels ? NO_TAB : undefined));
  const read = useShallowMemo({ ...stories, data: isReady ? stories.data : undefined, error });
  return { tab, isLoading: data.loading, read };
}
