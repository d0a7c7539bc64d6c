/*
 * Turns a page's scroll offset into the opacity of a title. Offsets arrive as a map keyed by route
 * path, are reduced to whole steps, and each new step starts a timed fade towards it on the native
 * driver. Steps can lie outside 0 to 1, so callers get a clamped interpolation and not the raw
 * value.
 */
import { useEffect, useMemo } from 'react';
import { Animated, Easing } from 'react-native';
import { HERO_HEADING_PADDING, HIDE_TITLE_HEIGHT, TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { replaySubject, UNDEFINED } from '@/foundation/navigation/scrollOffsets';
import { distinctUntilChanged, map } from '@/platform/utils/rx';

const SCROLL_SLACK = 5;
const FADE_MS = 500;

/** How far a page scrolls before its hero gives way to the top bar. */
export const getCollapseOffset = (heroHeight: number, topInset: number) =>
  heroHeight > 0 ? heroHeight - TOP_BAR_HEIGHT - topInset - HERO_HEADING_PADDING : 0;

/** The opacity of a title that fades in once the page of `path` has scrolled past its hero. */
export function useTitleOpacity(path: string | undefined, heroHeight: number, height = HIDE_TITLE_HEIGHT) {
  // Without a hero this is 0, and only SCROLL_SLACK delays the title.
  const collapseOffset = getCollapseOffset(heroHeight, useTopBarHeight());
  const opacity = useAnimatedValue(0);

  useEffect(() => {
    // With no hero and a height of 50, an offset of 5 gives 0, one of 6 gives ceil(1 / 50) = 1 and
    // one of 200 gives ceil(195 / 50) = 4, which is still full opacity after the clamp. Scrolling
    // within a step starts no new animation. A page with no offset in the map counts as 0.
    const subscription = replaySubject
      .pipe(
        map((offsets) =>
          Math.ceil(((offsets.get(path ?? UNDEFINED) ?? 0) - SCROLL_SLACK - collapseOffset) / height),
        ),
        distinctUntilChanged(),
      )
      .subscribe((toValue) =>
        Animated.timing(opacity, {
          toValue,
          duration: FADE_MS,
          easing: Easing.out(Easing.exp),
          useNativeDriver: true,
        }).start(),
      );
    return () => subscription.unsubscribe();
  }, [opacity, path, height, collapseOffset]);

  // Kept between renders so that the title stays bound to one and the same animated node.
  return useMemo(
    () => opacity.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' }),
    [opacity],
  );
}
