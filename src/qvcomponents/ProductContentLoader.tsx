import { memo } from 'react';
import { processColor, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { Looping } from '@/platform/animation/Looping';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

const SWEEP_MS = 1000;
const SWEEP = [
  { at: 0, translateX: -SCREEN_WIDTH },
  { at: 1, translateX: SCREEN_WIDTH },
];

export interface Shape {
  left: number;
  top: number;
  width: number;
  height: number;
  borderRadius?: number;
}

interface Props {
  contentHeight: number;
  shapes: Shape[];
  backgroundColor?: string;
  /** The colour of the shimmer. It shows between the shapes too, unless it is the ground's. */
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A gradient to plain "transparent" passes through grey on iOS. */
function faded(color: string, opacity: number) {
  const argb = Number(processColor(color));
  return `rgba(${(argb >> 16) & 255}, ${(argb >> 8) & 255}, ${argb & 255}, ${opacity})`;
}

const Shimmer = memo(function Shimmer({ color }: { color: string }) {
  return (
    <Looping frames={SWEEP} loopMs={SWEEP_MS} style={styles.band}>
      <LinearGradient
        colors={[faded(color, 0), faded(color, 0.7), faded(color, 0)]}
        start={[0, 0]}
        end={[1, 0]}
        style={styles.light}
      />
    </Looping>
  );
});

/** A block of grey shapes with one shimmer running through them all. */
export function ProductContentLoader({
  contentHeight,
  shapes,
  backgroundColor = '#F1F1F1',
  foregroundColor = '#FFFFFF',
  style,
}: Props) {
  return (
    <View aria-hidden style={[styles.block, { height: contentHeight }, style]}>
      {shapes.map((shape) => (
        <View key={`${shape.left},${shape.top}`} style={[styles.shape, shape, { backgroundColor }]} />
      ))}
      <Shimmer color={foregroundColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  shape: { position: 'absolute' },
  band: { width: SCREEN_WIDTH, height: '100%' },
  light: { flex: 1 },
});
