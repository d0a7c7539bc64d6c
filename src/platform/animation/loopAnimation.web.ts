import { Animated } from 'react-native';

// A loop of one timing is left to the native driver, for which a browser plays it only once.
export const loopAnimation = (animation: Animated.CompositeAnimation) =>
  Animated.loop(Animated.sequence([animation]));
