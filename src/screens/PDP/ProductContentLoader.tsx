/*
 * Draws a loading placeholder out of absolutely placed shapes, each of which clips its own
 * screen-wide gradient. A single animated value moves all the gradients, so they stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { loopAnimation } from '@/platform/animation/loopAnimation';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

const BASE_COLOR = '#F1F1F1';
const SHIMMER_COLORS = [BASE_COLOR, '#FBFBFB', BASE_COLOR] as const;
const SWEEP_MS = 1000;

export interface Shape {
  left: number;
  top: number;
  width: number;
  height: number;
  borderRadius?: number;
}

/** The position of a band of light that crosses the screen again and again. */
function useSweep() {
  // The lazy initialiser keeps one value across renders. It starts a full screen width to the
  // left, where the band is out of sight.
  const [x] = useState(() => new Animated.Value(-SCREEN_WIDTH));
  useEffect(() => {
    const sweep = loopAnimation(
      Animated.timing(x, {
        toValue: SCREEN_WIDTH,
        duration: SWEEP_MS,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [x]);
  return x;
}

interface Props {
  contentHeight: number;
  /**
   * `left` and `top` make up the React key, so no two shapes may share both.
   */
  shapes: Shape[];
  style?: StyleProp<ViewStyle>;
}

/** A block of grey shapes with one shimmer running through them all. */
export function ProductContentLoader({ contentHeight, shapes, style }: Props) {
  // Each band is set at `-shape.left`, which undoes its shape's offset: in a shape at 20 the band
  // rests at -20, the loader's own left edge.
  const translateX = useSweep();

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
