import { Animated } from 'react-native';

/** Repeats an animation from its start until it is stopped. */
export const loopAnimation = (animation: Animated.CompositeAnimation) => Animated.loop(animation);
