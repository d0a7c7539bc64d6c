import { useEffect } from 'react';
import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAppDispatch, useAppSelectorInView } from '@/state/hooks';
import { loadRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { getRecentlyViewed } from '@/state/selectors/recentlyViewed';

/** The products that were viewed last, which the first place to show them loads. Each product opened changes them. */
export function useRecentlyViewed() {
  const dispatch = useAppDispatch();
  const viewed = useAppSelectorInView(getRecentlyViewed);
  const { data, refetch } = useSliceRead('recentlyViewed', viewed, () => loadRecentlyViewed(dispatch));
  useReadAgain(viewed.error ? undefined : data, () => loadRecentlyViewed(dispatch));
  const isMissing = !data;
  useEffect(() => {
    if (isMissing) void refetch();
  }, [isMissing, refetch]);
  return data;
}
