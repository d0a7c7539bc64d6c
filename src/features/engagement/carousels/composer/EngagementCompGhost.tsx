import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Looping } from '@/platform/animation/Looping';

const PULSE_MS = 1200;
const PULSE = [
  { at: 0, opacity: 1 },
  { at: 0.5, opacity: 0 },
  { at: 1, opacity: 1 },
];

const SHAPES = ['card', 'title', 'line', 'nextCard'] as const;

interface Props {
  height?: number;
  /** The shapes go from this colour to the other and back. */
  backgroundColor?: string;
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

const Shapes = ({ color }: { color: string }) =>
  SHAPES.map((shape) => (
    <View key={shape} style={[styles.shape, styles[shape], { backgroundColor: color }]} />
  ));

/** Stands in for editorial blocks that are loading: a card, its two lines of text and the next card. */
export const EngagementCompGhost = memo(function EngagementCompGhost({
  height = 839,
  backgroundColor = '#EFEFEF',
  foregroundColor = '#F9F9F9',
  style,
}: Props) {
  return (
    <View testID="discover-ghost" aria-busy style={[styles.ghost, { height }, style]}>
      <Shapes color={foregroundColor} />
      <Looping frames={PULSE} loopMs={PULSE_MS} style={[StyleSheet.absoluteFill, styles.ghost]}>
        <Shapes color={backgroundColor} />
      </Looping>
    </View>
  );
});

const styles = StyleSheet.create({
  ghost: { paddingHorizontal: 20, overflow: 'hidden' },
  shape: { borderRadius: 4 },
  card: { height: 366 },
  title: { height: 23, marginTop: 10 },
  line: { width: 142, height: 23, marginTop: 7, marginBottom: 37 },
  nextCard: { height: 366 },
});
