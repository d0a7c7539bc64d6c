import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useLoop } from '@/foundation/hooks/useLoop';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

const SWEEP_MS = 1000;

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
  /** The colour of the shimmer. */
  foregroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A block of grey shapes with one shimmer running through them all. */
export function ProductContentLoader({
  contentHeight,
  shapes,
  backgroundColor = '#F1F1F1',
  foregroundColor = '#FBFBFB',
  style,
}: Props) {
  const colors = [backgroundColor, foregroundColor, backgroundColor] as const;
  const translateX = useLoop(SWEEP_MS, -SCREEN_WIDTH, SCREEN_WIDTH);

  return (
    <View aria-hidden style={[{ height: contentHeight }, style]}>
      {shapes.map((shape) => (
        <View key={`${shape.left},${shape.top}`} style={[styles.shape, shape, { backgroundColor }]}>
          <Animated.View style={[styles.band, { left: -shape.left, transform: [{ translateX }] }]}>
            <LinearGradient colors={colors} start={[0, 0]} end={[1, 0]} style={styles.light} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { position: 'absolute', overflow: 'hidden' },
  band: { width: SCREEN_WIDTH, height: '100%' },
  light: { flex: 1 },
});
