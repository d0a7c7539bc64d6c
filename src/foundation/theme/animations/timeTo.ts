import { Animated } from 'react-native';

/** A timed run on the native driver, not yet started. */
export const timeTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });
