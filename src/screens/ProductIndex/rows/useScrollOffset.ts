/*
 * Turns a list's scroll events into two outputs: an animated value moved on the native side, and a
 * clamped offset sent to eventEmitter under the current route path. When the path changes or the
 * component unmounts, 0 is sent for the old path.
 */
import clamp from 'lodash/clamp';
import { useEffect, useMemo } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { HIDE_TITLE_HEIGHT } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { eventEmitter } from '@/foundation/navigation/scrollOffsets';
import { useRoutePath } from '@/framework/navigator/routeHooks';

/** Follows the list's offset, and publishes it for as far as the hero reaches. */
export function useScrollOffset(heroHeight: number) {
  const path = useRoutePath();
  const scrollY = useAnimatedValue(0);

  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        // scrollY keeps the raw offset; only the published number is clamped, so an overscroll of
        // -20 goes out as 0.
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          eventEmitter.next({
            path,
            offset: clamp(nativeEvent.contentOffset.y, 0, heroHeight + HIDE_TITLE_HEIGHT),
          }),
      }),
    [scrollY, path, heroHeight],
  );

  useEffect(() => () => eventEmitter.next({ path, offset: 0 }), [path]);

  return { scrollY, onScroll };
}
