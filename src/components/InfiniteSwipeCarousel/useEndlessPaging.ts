import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { isEqual } from '@/foundation/utils/isEqual';

/** A page is current once no more than this share of it is out of view. */
const HIDDEN_SHARE = 0.1;
/** A page that is passed more quickly than this has not been looked at. */
const DWELL_MS = 100;

/** Follows a paged strip's current page, and returns to the first when `data` gets other contents. */
export function useEndlessPaging(data: readonly unknown[], pageWidth: number, onSwipe: () => void) {
  const scrollView = useRef<ScrollView>(null);
  // Kept with the list that it belongs to, so a recycled tile starts over without a second render.
  const [position, setPosition] = useState<{ data: readonly unknown[]; page: number }>();
  const isStale = position !== undefined && position.data !== data && !isEqual(position.data, data);
  const page = position && !isStale ? position.page : 0;
  const dwell = useRef<ReturnType<typeof setTimeout>>(undefined);

  useLayoutEffect(() => {
    if (!isStale) return;
    clearTimeout(dwell.current);
    setPosition(undefined);
    scrollView.current?.scrollTo({ x: 0, animated: false });
  }, [isStale]);

  useLayoutEffect(() => () => clearTimeout(dwell.current), []);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const exact = Math.max(0, nativeEvent.contentOffset.x / pageWidth);
    const nearest = Math.round(exact);
    if (nearest === page || Math.abs(exact - nearest) > HIDDEN_SHARE) return;
    setPosition({ data, page: nearest });
    clearTimeout(dwell.current);
    dwell.current = setTimeout(onSwipe, DWELL_MS);
  };

  // A drag too short to turn the page is still to be undone when the list changes.
  const onScrollBeginDrag = () => setPosition((current) => current ?? { data, page: 0 });

  return { scrollView, page, isTouched: position !== undefined && !isStale, onScroll, onScrollBeginDrag };
}
