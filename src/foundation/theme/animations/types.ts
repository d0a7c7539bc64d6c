import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface AnimationProps {
  /** The frame to show, from 0 to 1. Only opacity and transforms follow it, so it may run on the native driver. */
  progress: Animated.Value;
  style?: StyleProp<ViewStyle>;
}
