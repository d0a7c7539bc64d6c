/*
 * Runs timed animations on the native driver, which handles opacity and transforms but not layout
 * properties. Nothing reports their end, so callers that must wait keep timers.
 */
import { Animated, Easing } from 'react-native';

const CURVES = {
  quiz: Easing.bezier(0.31, 0.06, 0.43, 0.98),
  ease: Easing.ease,
  easeInOut: Easing.inOut(Easing.ease),
};

export type Step = [value: Animated.Value, toValue: number, curve: keyof typeof CURVES];

/** Starts all the steps together. */
export function animate(duration: number, steps: Step[]): void {
  for (const [value, toValue, curve] of steps) {
    Animated.timing(value, { toValue, duration, easing: CURVES[curve], useNativeDriver: true }).start();
  }
}
