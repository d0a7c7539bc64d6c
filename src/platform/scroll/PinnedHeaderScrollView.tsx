import { type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps } from 'react-native';
import { useLatest } from '@/platform/utils/useLatest';
import { ScrollDrivenView } from './ScrollDrivenView';
import type { Covers } from './types';
import { useFieldInSight } from './useFieldInSight';

const FROM_START: Animated.InterpolationConfigType = {
  inputRange: [0, 1],
  outputRange: [0, 1],
  extrapolateLeft: 'clamp',
};

export interface PinnedHeaderScrollViewProps extends ScrollViewProps, Covers {
  header: ReactNode;
  headerHeight: number;
  ref?: Ref<ScrollView | null>;
}

/**
 * A page that slides up over a header that stays in place, from which a swipe still scrolls it. A sticky header of
 * React Native's own would redraw the screen half a dozen times until it had found its place.
 */
export function PinnedHeaderScrollView({
  header,
  headerHeight,
  onScroll,
  children,
  ref,
  ...props
}: PinnedHeaderScrollViewProps) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => page.current, []);
  const focusListeners = useFieldInSight(page, props);
  const [scrollY] = useState(() => new Animated.Value(0));
  // Where an iPhone's list is pulled down past its start, the header comes along.
  const [translateY] = useState(() => scrollY.interpolate(FROM_START));
  const latestOnScroll = useLatest(onScroll);
  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        listener: (event: Parameters<NonNullable<typeof onScroll>>[0]) => latestOnScroll.current?.(event),
      }),
    [scrollY, latestOnScroll],
  );

  return (
    <Animated.ScrollView {...props} {...focusListeners} ref={page} scrollEventThrottle={1} onScroll={follow}>
      <ScrollDrivenView scrollY={scrollY} style={{ height: headerHeight, transform: [{ translateY }] }}>
        {header}
      </ScrollDrivenView>
      {children}
    </Animated.ScrollView>
  );
}
