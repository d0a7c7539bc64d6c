import { useState } from 'react';
import { Animated } from 'react-native';
import {
  SHOP_FASTER_ANIMATION_SPEED_VALUE,
  SHOP_SLOWER_ANIMATION_SPEED_VALUE,
} from '@/foundation/constants/timing';

const OFFSET = 100;
/** By then the next screen covers the page. */
const RESET_DELAY_MS = 600;

const timing = (value: Animated.Value, toValue: number, options?: { duration: number; delay?: number }) =>
  Animated.timing(value, {
    toValue,
    duration: SHOP_SLOWER_ANIMATION_SPEED_VALUE,
    useNativeDriver: true,
    ...options,
  });

const play = (...animations: Animated.CompositeAnimation[]) => Animated.parallel(animations).start();

/** A block that rises as it fades in. */
function createRisingBlock() {
  const opacity = new Animated.Value(0);
  const translateY = new Animated.Value(OFFSET);
  const duration = SHOP_FASTER_ANIMATION_SPEED_VALUE;
  return {
    style: { opacity, transform: [{ translateY }] },
    show: () => play(timing(opacity, 1), timing(translateY, 0)),
    hide: () => play(timing(opacity, 0), timing(translateY, OFFSET)),
    hideQuickly: () =>
      play(timing(opacity, 0, { duration }), timing(translateY, OFFSET, { duration, delay: RESET_DELAY_MS })),
  };
}

function createAnimations() {
  const content = createRisingBlock();
  const categoryLinks = createRisingBlock();
  const imagesOpacity = new Animated.Value(0);
  const slideFrom = (start: number) =>
    imagesOpacity.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });

  return {
    imagesOpacity,
    leftImageTranslateX: slideFrom(-OFFSET),
    rightImageTranslateX: slideFrom(OFFSET),
    contentAnimatedStyles: content.style,
    listContainerAnimatedStyles: categoryLinks.style,
    showImages: () => timing(imagesOpacity, 1).start(),
    hideImages: () => timing(imagesOpacity, 0).start(),
    showContent: content.show,
    hideContent: content.hide,
    hideContentQuickly: content.hideQuickly,
    showCategoryLinks: categoryLinks.show,
    hideCategoryLinks: categoryLinks.hide,
    hideCategoryLinksQuickly: categoryLinks.hideQuickly,
  };
}

export type CategoryAnimations = ReturnType<typeof createAnimations>;

/** The entrances and exits of a category page. The result never changes. */
export const useCategoryAnimate = (): CategoryAnimations => useState(createAnimations)[0];
