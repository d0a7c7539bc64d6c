import { memo } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePulse } from '@/foundation/hooks/usePulse';

const PULSE_MS = 600;

interface Props {
  height?: number;
  /** The shapes go from this colour to the other and back. */
  backgroundColor?: string;
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for editorial blocks that are loading: a card, its two lines of text and the next card. */
export const EngagementCompGhost = memo(function EngagementCompGhost({
  height = 839,
  backgroundColor = '#EFEFEF',
  foregroundColor = '#F9F9F9',
  style,
}: Props) {
  const opacity = usePulse(0, PULSE_MS);
  const shape = (size: ViewStyle) => (
    <View style={[styles.shape, { backgroundColor: foregroundColor }, size]}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor, opacity }]} />
    </View>
  );
  return (
    <View testID="discover-ghost" aria-busy style={[styles.ghost, { height }, style]}>
      {shape(styles.card)}
      {shape(styles.title)}
      {shape(styles.line)}
      {shape(styles.card)}
    </View>
  );
});

const styles = StyleSheet.create({
  ghost: { paddingHorizontal: 20, overflow: 'hidden' },
  shape: { borderRadius: 4, overflow: 'hidden' },
  card: { height: 366 },
  title: { height: 23, marginTop: 10 },
  line: { width: 142, height: 23, marginTop: 7, marginBottom: 37 },
});
