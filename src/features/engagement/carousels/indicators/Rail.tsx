import type { PropsWithChildren } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCarouselContext } from '@/features/engagement/carousels/frame/CarouselContext';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

const SIX_DIGIT_COLOR = /^#[\da-f]{6}$/i;
const FORTY_PERCENT = '66';

export function useIndicatorColors(baseColor: string | undefined, plainTrack = palette.borderTertiary) {
  const { headerColor } = useCarouselContext();
  const color = baseColor || headerColor;
  return {
    knob: { backgroundColor: color || palette.textPrimary },
    track: { backgroundColor: color && SIX_DIGIT_COLOR.test(color) ? color + FORTY_PERCENT : plainTrack },
  };
}

/** The line that an indicator is drawn on. It tells a screen reader which slide is shown. */
export function Rail({ style, children }: PropsWithChildren<{ style: StyleProp<ViewStyle> }>) {
  const { currentItem, totalItems } = useCarouselContext();
  if (totalItems === 0) return null;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={string(keys.accessibilityLabels.carouselPosition, { currentItem, totalItems })}
      style={[styles.rail, style]}
    >
      {children}
    </View>
  );
}

/** Covers `share` (0 to 1) of its parent, from the left. Scaled, since a width cannot be animated natively. */
export function Fill({ share, style }: { share: Animated.Value; style: StyleProp<ViewStyle> }) {
  return <Animated.View style={[styles.fill, style, { transform: [{ scaleX: share }] }]} />;
}

const styles = StyleSheet.create({
  rail: { alignSelf: 'center', width: '80%', height: 2, zIndex: 100, pointerEvents: 'none' },
  fill: { height: 2, transformOrigin: 'left' },
});
