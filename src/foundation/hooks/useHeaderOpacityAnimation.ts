import { useMemo } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { useAnimatedValue } from './useAnimatedValue';

// The page's heading goes under a clear bar, and what follows it under an opaque one: its edge cuts neither.
const BAR_FADE = [75, 95];
// The title comes later than the bar, as it would be hard to read against the page.
const TITLE_FADE = [90, 120];

/** A floating top bar that is clear at the top of its page and fades in as the page scrolls. */
export function useHeaderOpacityAnimation(_routePath?: string) {
  const scrollAnimatedY = useAnimatedValue(0);

  return useMemo(() => {
    const fade = <T extends number | string>(inputRange: number[], outputRange: number[] | string[]) =>
      scrollAnimatedY.interpolate<T>({ inputRange, outputRange, extrapolate: 'clamp' });

    return {
      scrollAnimatedY,
      handleScrollContent: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        scrollAnimatedY.setValue(nativeEvent.contentOffset.y),
      customTopBarBg: fade<string>(BAR_FADE, [
        `${palette.systemBackgroundPrimary}00`,
        palette.systemBackgroundPrimary,
      ]),
      headerOpacity: fade<number>(TITLE_FADE, [0, 1]),
      /** The bottom border's colour. */
      borderOpacity: fade<string>(TITLE_FADE, [`${palette.separatorPrimary}00`, palette.separatorPrimary]),
    };
  }, [scrollAnimatedY]);
}
