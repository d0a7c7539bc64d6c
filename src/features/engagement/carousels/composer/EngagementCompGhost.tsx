import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Looping } from '@/platform/animation/Looping';

const PULSE_MS = 1200;
const PULSE = [
  { at: 0, opacity: 1 },
  { at: 0.5, opacity: 0 },
  { at: 1, opacity: 1 },
];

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
  const shape = (size: ViewStyle) => (
    <View style={[styles.shape, { backgroundColor: foregroundColor }, size]}>
      <Looping frames={PULSE} loopMs={PULSE_MS} style={[StyleSheet.absoluteFill, { backgroundColor }]} />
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
