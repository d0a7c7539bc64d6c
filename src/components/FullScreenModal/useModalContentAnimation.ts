import { useState } from 'react';
import { Animated } from 'react-native';

const OFFSET = 10;

function createContentAnimation() {
  const opacity = new Animated.Value(0);
  const translateY = new Animated.Value(OFFSET);
  const move = (value: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(value, { toValue, duration, delay: 500, useNativeDriver: true });

  return {
    opacity,
    translateY,
    animateIn: () => Animated.parallel([move(opacity, 1, 700), move(translateY, 0, 850)]).start(),
    animateOut: () => Animated.parallel([move(opacity, 0, 700), move(translateY, OFFSET, 700)]).start(),
  };
}

/** Fades a modal's content in once the modal has arrived. All four members are stable. */
export const useModalContentAnimation = () => useState(createContentAnimation)[0];
