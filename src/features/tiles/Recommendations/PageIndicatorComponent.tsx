/*
 * Draws two overlaid lines, a full-width track and a fill whose share of the track is the current
 * page over the page count. The fill starts at its share without moving. When either prop changes
 * that share, an effect runs a timed animation on the same animated value, and the width is
 * interpolated from it, so an animation frame needs no new render.
 */
import { memo, useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { palette } from '@/foundation/theme/palette';
import type { PageIndicatorProps } from '@/qvcomponents/MultiCarousel/PageIndicator';

/**
 * Milliseconds the line takes to reach its new width.
 */
const FILL_DURATION = 500;

interface Props extends Pick<PageIndicatorProps, 'currentIndex' | 'itemsCount'> {
  indicatorHeight?: number;
  activeIndicatorColor?: string;
  backgroundIndicatorColor?: string;
  containerStyle?: PageIndicatorProps['style'];
  activeProgressStyle?: StyleProp<ViewStyle>;
  backgroundProgressStyle?: StyleProp<ViewStyle>;
}

/** A line that fills up as the shopper pages through a carousel. */
export const PageIndicatorComponent = memo(function PageIndicatorComponent({
  currentIndex,
  itemsCount,
  indicatorHeight: height = 2,
  activeIndicatorColor = palette.textPrimary,
  backgroundIndicatorColor = palette.customBorder,
  ...props
}: Props) {
  // The first page already counts as seen: index 0 of 4 gives 0.25, index 2 gives 0.75, and the
  // last page gives 1.
  const fill = (currentIndex + 1) / itemsCount;
  const progress = useAnimatedValue(fill);
  // Remembers the last share the effect dealt with, so that the run after mounting, where nothing
  // has changed, starts no animation.
  const lastFill = useRef(fill);

  useEffect(() => {
    if (fill === lastFill.current) return;
    lastFill.current = fill;
    // The native driver does not animate width, so this has to run on the JavaScript side.
    const growth = Animated.timing(progress, {
      toValue: fill,
      duration: FILL_DURATION,
      useNativeDriver: false,
    });
    growth.start();
    // A page change during the animation stops it first; the next one then sets out from the width
    // reached so far.
    return () => growth.stop();
  }, [progress, fill]);

  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <Animated.View style={[styles.container, props.containerStyle]}>
      <View
        style={[
          styles.line,
          styles.track,
          { height, backgroundColor: backgroundIndicatorColor },
          props.backgroundProgressStyle,
        ]}
      />
      <Animated.View
        testID="page-progress"
        style={[
          styles.line,
          { width, height, backgroundColor: activeIndicatorColor },
          props.activeProgressStyle,
        ]}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  container: { paddingTop: 20, pointerEvents: 'none' },
  line: { position: 'absolute', bottom: 0, left: 0 },
  track: { right: 0 },
});
