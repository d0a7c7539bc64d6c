/*
 * Turns the scroll offset of one route into the opacity of a top-bar title. The shared
 * replaySubject emits a map of offsets by path, an effect reduces it to a whole-number target, and
 * only a changed target starts a new fade on the single animated value.
 */
import { memo, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { distinctUntilChanged, map } from 'rxjs';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { HERO_HEADING_PADDING, HIDE_TITLE_HEIGHT, TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { replaySubject, UNDEFINED } from '@/foundation/navigation/scrollOffsets';
import { fontFamily } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';

const SCROLL_SLACK = 5;
const FADE_MS = 500;

interface AnimatedTitleProps {
  title?: string;
  /** The route path whose scroll offset drives the title. */
  path?: string;
  height?: number;
  heroHeight?: number;
  titleTextStyle?: StyleProp<TextStyle>;
  titleWrapStyle?: StyleProp<ViewStyle>;
}

/** A top-bar title that fades in once its page has scrolled past the hero. */
export const AnimatedTitle = memo(function AnimatedTitle({
  title,
  path,
  height = HIDE_TITLE_HEIGHT,
  heroHeight = 0,
  titleTextStyle,
  titleWrapStyle,
}: AnimatedTitleProps) {
  const topInset = useTopBarHeight();
  // Kept in state so that a re-render goes on with the same animated value instead of starting
  // again from hidden.
  const [opacity] = useState(() => new Animated.Value(0));
  // How far the page scrolls before the hero's heading reaches the bar; without a hero the
  // threshold is just the slack.
  const heroOffset = heroHeight > 0 ? heroHeight - TOP_BAR_HEIGHT - topInset - HERO_HEADING_PADDING : 0;

  // Rounding up makes the first step past the threshold count: with no hero and a height of 40,
  // offset 5 gives 0, 6 gives 1 and 46 gives 2. A path with no recorded offset counts as 0.
  useEffect(() => {
    const subscription = replaySubject
      .pipe(
        map((offsets) =>
          Math.ceil(((offsets.get(path ?? UNDEFINED) ?? 0) - SCROLL_SLACK - heroOffset) / height),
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
  }, [opacity, path, height, heroOffset]);

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!title) return null;
  // Targets can be negative or above 1, so the clamp holds the drawn opacity within range.
  const clamped = opacity.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View style={[styles.wrap, titleWrapStyle]}>
      <Animated.Text role="heading" style={[styles.title, titleTextStyle, { opacity: clamped }]}>
        {title}
      </Animated.Text>
    </View>
  );
});

const styles = StyleSheet.create({
  wrap: {
    width: '100%',
    maxWidth: 200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: {
    fontFamily,
    fontSize: 12,
    lineHeight: 14,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
    color: palette.textPrimary,
    ...getBrandObject<TextStyle>({ vevozadurodu: { flexGrow: 1, flexShrink: 0 }, tamsel: {} }),
  },
});
