import { type ReactNode, type Ref, useMemo, useState } from 'react';
import { Animated, type ScrollView, type ScrollViewProps } from 'react-native';
import { useLatest } from '@/platform/utils/useLatest';
import { ScrollDrivenView } from './ScrollDrivenView';

const FROM_START: Animated.InterpolationConfigType = {
  inputRange: [0, 1],
  outputRange: [0, 1],
  extrapolateLeft: 'clamp',
};

export interface PinnedHeaderScrollViewProps extends ScrollViewProps {
  header: ReactNode;
  headerHeight: number;
  ref?: Ref<ScrollView>;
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
  ...props
}: PinnedHeaderScrollViewProps) {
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
    <Animated.ScrollView {...props} scrollEventThrottle={1} onScroll={follow}>
      <ScrollDrivenView scrollY={scrollY} style={{ height: headerHeight, transform: [{ translateY }] }}>
        {header}
      </ScrollDrivenView>
      {children}
    </Animated.ScrollView>
  );
}
