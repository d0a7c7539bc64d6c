import { Animated, Easing } from 'react-native';

const MOST_KEPT = 500;
const curve = Easing.inOut(Easing.ease);
const points = new Map<number, number>();

/** The usual curve. A run asks for all of its frames as it starts, and to work one out takes a search. */
function easing(time: number): number {
  const known = points.get(time);
  if (known !== undefined) return known;
  // A browser asks at a new moment each time.
  if (points.size === MOST_KEPT) points.clear();
  const point = curve(time);
  points.set(time, point);
  return point;
}

/** A timed run on the native driver, not yet started. */
export const timeTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: true });
