/*
 * Gives a component one opacity value, starting at 1, with functions that fade it in and out.
 */
import { useState } from 'react';
import { Animated } from 'react-native';
import { SHOP_FASTER_ANIMATION_SPEED_VALUE } from '@/foundation/constants/timing';
import { timeTo } from '@/foundation/theme/animations/timeTo';

function createFade() {
  const backgroundOpacity = new Animated.Value(1);
  const fadeTo = (toValue: number) => () =>
    timeTo(backgroundOpacity, toValue, SHOP_FASTER_ANIMATION_SPEED_VALUE).start();
  return { backgroundOpacity, showContent: fadeTo(1), hideContent: fadeTo(0) };
}

/**
 * createFade is passed uncalled, so React runs it on the first render only and later renders keep
 * the same value.
 */
export const useRootCategoryAnimate = () => useState(createFade)[0];
