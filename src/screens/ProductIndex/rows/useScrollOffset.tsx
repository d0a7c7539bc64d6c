import { clamp } from 'es-toolkit/math/clamp';
import { useCallback, useEffect, useMemo } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
} from 'react-native';
import { HIDE_TITLE_HEIGHT } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { eventEmitter } from '@/foundation/navigation/scrollOffsets';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { ScrollView } from '@/platform/scroll/ScrollView';

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

/** The scroll view of the list, which moves `scrollY` along without the script. */
function ListScrollView({ scrollY, onScroll, ...props }: ScrollViewProps & { scrollY: Animated.Value }) {
  const handleScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        listener: onScroll,
      }),
    [scrollY, onScroll],
  );
  return <AnimatedScrollView {...props} onScroll={handleScroll} />;
}

/** Follows the list's offset, and publishes it for as far as the hero reaches. */
export function useScrollOffset(heroHeight: number) {
  const path = useRoutePath();
  const scrollY = useAnimatedValue(0);

  // The same function each time, because the list measures all its rows whenever it is given a new one.
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      eventEmitter.next({
        path,
        offset: clamp(nativeEvent.contentOffset.y, 0, heroHeight + HIDE_TITLE_HEIGHT),
      }),
    [path, heroHeight],
  );

  const renderScrollView = useCallback(
    (props: ScrollViewProps) => <ListScrollView {...props} scrollY={scrollY} />,
    [scrollY],
  );

  useEffect(() => () => eventEmitter.next({ path, offset: 0 }), [path]);

  return { scrollY, onScroll, renderScrollView };
}
