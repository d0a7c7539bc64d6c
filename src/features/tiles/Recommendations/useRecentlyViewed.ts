/*
 * Reads the recently viewed products from the store and loads them when they are missing. The
 * value follows the in-view selector, while the error is read by the ordinary one. After an error,
 * useReadAgain is given nothing to renew.
 */
import { useEffect } from 'react';
import { useReadAgain } from '@/components/ReadState/useReadAgain';
import { useSliceRead } from '@/components/ReadState/useSliceRead';
import { useAppDispatch, useAppSelector, useAppSelectorInView } from '@/state/hooks';
import { loadRecentlyViewed } from '@/state/recentlyViewed/recentlyViewed';
import { getRecentlyViewed } from '@/state/selectors/recentlyViewed';

/** The products that were viewed last, which the first place to show them loads. Each product opened changes them. */
export function useRecentlyViewed() {
  const dispatch = useAppDispatch();
  const { value } = useAppSelectorInView(getRecentlyViewed);
  const error = useAppSelector((state) => getRecentlyViewed(state).error);
  const { data, refetch } = useSliceRead('recentlyViewed', { value, error }, () =>
    loadRecentlyViewed(dispatch),
  );
  useReadAgain(error ? undefined : data, () => loadRecentlyViewed(dispatch));
  const isMissing = !data;
  // Runs on mount and again whenever the data goes missing later, so a list that is emptied is
  // fetched anew.
  useEffect(() => {
    if (isMissing) void refetch();
  }, [isMissing, refetch]);
  return data;
}
