import { useState } from 'react';
import { Animated } from 'react-native';
import {
  SHOP_FASTER_ANIMATION_SPEED_VALUE,
  SHOP_SLOWER_ANIMATION_SPEED_VALUE,
} from '@/foundation/constants/timing';
import { timeTo } from '@/foundation/theme/animations/timeTo';

const OFFSET = 100;

const run = (value: Animated.Value, toValue: number, duration = SHOP_SLOWER_ANIMATION_SPEED_VALUE) =>
  timeTo(value, toValue, duration).start();

function createAnimations() {
  const images = new Animated.Value(0);
  const content = new Animated.Value(0);
  const links = new Animated.Value(0);
  /** Fades all text where it stands, in one animation. */
  const text = new Animated.Value(1);
  let isTextGone = false;

  const slideFrom = (start: number, entrance: Animated.Value) =>
    entrance.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  const rising = (entrance: Animated.Value) => ({
    opacity: Animated.multiply(entrance, text),
    transform: [{ translateY: slideFrom(OFFSET, entrance) }],
  });

  return {
    imagesOpacity: images,
    leftImageTranslateX: slideFrom(-OFFSET, images),
    rightImageTranslateX: slideFrom(OFFSET, images),
    contentAnimatedStyles: rising(content),
    listContainerAnimatedStyles: rising(links),
    showCategoryLinks: () => run(links, 1),
    show() {
      if (isTextGone) {
        isTextGone = false;
        content.setValue(0);
        links.setValue(0);
        text.setValue(1);
      }
      run(images, 1);
      run(content, 1);
    },
    /** On the way back everything slides out as it came. */
    hide() {
      for (const entrance of [images, content, links]) run(entrance, 0);
    },
    /** On the way forward the text moves only once the next screen covers the page. */
    hideForNextScreen() {
      isTextGone = true;
      run(images, 0);
      run(text, 0, SHOP_FASTER_ANIMATION_SPEED_VALUE);
    },
  };
}

export type CategoryAnimations = ReturnType<typeof createAnimations>;

/** The entrances and exits of a category page. The result never changes. */
export const useCategoryAnimate = (): CategoryAnimations => useState(createAnimations)[0];
