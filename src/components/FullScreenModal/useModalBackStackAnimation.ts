/*
 * Creates two slides, one for a modal's body and one for its title, and starts them together. Both
 * begin transparent and shifted, so nothing shows until `animateIn` is called.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { timeTo } from '@/foundation/theme/animations/timeTo';

const BODY = { shift: 100, duration: 400 };
const TITLE = { shift: 24, duration: 200 };

/**
 * Derives the position from the opacity, so one animation moves both: for the body, 0 gives a
 * shift of 100, 0.5 gives 50 and 1 gives 0.
 */
function createSlide({ shift, duration }: typeof BODY) {
  const opacity = new Animated.Value(0);
  return {
    opacity,
    translateX: opacity.interpolate({ inputRange: [0, 1], outputRange: [shift, 0] }),
    fadeTo: (toValue: number) => timeTo(opacity, toValue, duration),
  };
}

function createBackStackAnimation() {
  const body = createSlide(BODY);
  const title = createSlide(TITLE);
  const fadeTo = (toValue: number) =>
    Animated.parallel([body.fadeTo(toValue), title.fadeTo(toValue)]).start();

  return {
    translateX: body.translateX,
    opacity: body.opacity,
    titletranslateX: title.translateX,
    headerOpacity: title.opacity,
    animateIn: () => fadeTo(1),
    animateOut: () => fadeTo(0),
  };
}

/** Slides a modal's body in from the right, and its title a little faster. All members are stable. */
export const useModalBackStackAnimation = () => useState(createBackStackAnimation)[0];
