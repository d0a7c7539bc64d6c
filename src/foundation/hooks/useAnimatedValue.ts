import { useState } from 'react';
import { Animated } from 'react-native';

/** One animated value for the life of a component. React Native's own hook is missing in the browser. */
export function useAnimatedValue(initialValue: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(initialValue));
  return value;
}
