import { memo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePulse } from '@/foundation/hooks/usePulse';
import { palette } from '@/foundation/theme/palette';

const PULSE_MS = 600;

/** Stands in for editorial content that is loading: a card, its two lines of text and the next card. */
export const DiscoverGhost = memo(function DiscoverGhost({ style }: { style?: StyleProp<ViewStyle> }) {
  const opacity = usePulse(0.45, PULSE_MS);
  return (
    <Animated.View testID="discover-ghost" aria-busy style={[styles.ghost, style, { opacity }]}>
      <View style={[styles.shape, styles.card]} />
      <View style={[styles.shape, styles.title]} />
      <View style={[styles.shape, styles.line]} />
      <View style={[styles.shape, styles.card]} />
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  ghost: { height: 839, paddingHorizontal: 20 },
  shape: { borderRadius: 4, backgroundColor: palette.systemBackgroundSecondary },
  card: { height: 366 },
  title: { height: 23, marginTop: 10 },
  line: { width: 142, height: 23, marginTop: 7, marginBottom: 37 },
});
