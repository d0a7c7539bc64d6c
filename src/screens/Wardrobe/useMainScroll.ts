/*
 * Supplies the props of the main scroll and an animated value that follows its offset. With no
 * piece chosen the scroll glides freely. With one chosen it stops at the top of the block and of
 * each page, and calls back when pulled past the end.
 */
import { range } from 'es-toolkit/math/range';
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { isAndroid } from '@/foundation/utils/os';
import { stopAtNextOffset } from '@/platform/scroll/stopAtNextOffset';
import { useLatest } from '@/platform/utils/useLatest';
import { EXIT_SHARE } from './detail/Pagination';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const MOST_PAGES = 5;
const SIDEWAYS_VELOCITY = 0.4;
const SIDEWAYS_LOCK_MS = 300;
/**
 * The nearer to 1, the longer a fling glides, so the detail pages come to rest much sooner.
 */
const LANDING_DECELERATION = isAndroid ? 0.99 : 0.998;
const DETAIL_DECELERATION = 0.9;

/**
 * A block of 500 and pages of 600 give 0, 500, 1100 and so on up to 3500.
 */
const generatePaginationArray = (blockHeight: number, pageHeight: number) => [
  0,
  ...range(MOST_PAGES + 1).map((page) => blockHeight + page * pageHeight),
];

/** More than halfway through the room that follows the last page. */
const isPastTheEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentOffset.y > 0 &&
  contentOffset.y > contentSize.height - layoutMeasurement.height * (1 + EXIT_SHARE / 2);

interface Options {
  selectedItem: NormalizedProduct | undefined;
  heightOfHorizontalScroll: number;
  pageHeight: number;
  onPastTheEnd: () => void;
}

export function useMainScroll(options: Options) {
  const { selectedItem, heightOfHorizontalScroll, pageHeight } = options;
  const ref = useRef<ScrollView>(null);
  const latest = useLatest(options);
  const similarStyleGrowRef = useAnimatedValue(0);
  const [isLocked, setIsLocked] = useState(false);
  const unlockSoon = useDebouncedCallback(() => setIsLocked(false), SIDEWAYS_LOCK_MS);

  const shownItem = useRef(selectedItem);
  useEffect(() => {
    // The first render does not scroll. Later, another object counts as a change, even for the
    // same product.
    if (shownItem.current !== selectedItem) ref.current?.scrollTo({ y: 0, animated: false });
    shownItem.current = selectedItem;
  }, [selectedItem]);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: similarStyleGrowRef } } }], {
        useNativeDriver: true,
        // The listener is created once, so it reads the options through latest and not from an old
        // render.
        listener({ nativeEvent }: ScrollEvent) {
          // With a view and pages of 600 and content of 2000, the last page rests at 1220 and this
          // fires beyond 1310. It can fire for several events in a row, so the callback must bear
          // repeated calls.
          if (latest.current.selectedItem && isPastTheEnd(nativeEvent)) latest.current.onPastTheEnd();
        },
      }),
    [similarStyleGrowRef, latest],
  );

  // A swipe that was meant for a carousel must not turn the page as well.
  function onScrollEndDrag({ nativeEvent: { velocity } }: ScrollEvent) {
    // A missing velocity counts as 0 and locks nothing.
    if (!selectedItem || Math.abs(velocity?.x ?? 0) <= SIDEWAYS_VELOCITY) return;
    setIsLocked(true);
    unlockSoon();
  }

  // The native driver needs these props on an Animated scroll view.
  return {
    similarStyleGrowRef,
    scrollProps: {
      ref,
      onScroll,
      onScrollEndDrag,
      scrollEventThrottle: 16,
      scrollEnabled: !isLocked,
      nestedScrollEnabled: true,
      showsVerticalScrollIndicator: false,
      ...(selectedItem
        ? {
            ...stopAtNextOffset(DETAIL_DECELERATION),
            snapToOffsets: generatePaginationArray(heightOfHorizontalScroll, pageHeight),
          }
        : { decelerationRate: LANDING_DECELERATION }),
    },
  };
}
