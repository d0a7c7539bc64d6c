/*
 * Draws placeholder shapes at given places and sweeps a light across them. One looping value moves
 * a band inside each shape, and each shape clips its own, so it looks like a single light passing
 * over the whole block.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useLoop } from '@/foundation/hooks/useLoop';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

const BASE_COLOR = '#F1F1F1';
/**
 * The gradient ends in the shapes' own colour, so the band's edges do not show.
 */
const SHIMMER_COLORS = [BASE_COLOR, '#FBFBFB', BASE_COLOR] as const;
const SWEEP_MS = 1000;

/**
 * Measured from the block's top left corner. Left and top also make up the React key, so no two
 * shapes in a block may share both.
 */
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
  style?: StyleProp<ViewStyle>;
}

/** A block of grey shapes with one shimmer running through them all. */
export function ProductContentLoader({ contentHeight, shapes, style }: Props) {
  const translateX = useLoop(SWEEP_MS, -SCREEN_WIDTH, SCREEN_WIDTH);

  // Each band is moved back by its shape's left, so all start from the block's edge: a shape at 40
  // holds its band at -40.
  return (
    <View aria-hidden style={[{ height: contentHeight }, style]}>
      {shapes.map((shape) => (
        <View key={`${shape.left},${shape.top}`} style={[styles.shape, shape]}>
          <Animated.View style={[styles.band, { left: -shape.left, transform: [{ translateX }] }]}>
            <LinearGradient colors={SHIMMER_COLORS} start={[0, 0]} end={[1, 0]} style={styles.light} />
          </Animated.View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  shape: { position: 'absolute', overflow: 'hidden', backgroundColor: BASE_COLOR },
  band: { width: SCREEN_WIDTH, height: '100%' },
  light: { flex: 1 },
});
