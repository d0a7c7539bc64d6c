import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/** The picture's flight, which starts at once, and the sideways moves of the whole overlay. */
export function useOverlayMotion() {
  const progress = useAnimatedValue(0);
  const offsetX = useAnimatedValue(0);
  const [imageAnimationEnds, setImageAnimationEnds] = useState(false);

  useEffect(() => {
    move(progress, 1, AnimationDuration.Medium).start(({ finished }) => setImageAnimationEnds(finished));
    return () => {
      progress.stopAnimation();
      offsetX.stopAnimation();
    };
  }, [progress, offsetX]);

  return {
    progress,
    offsetX,
    imageAnimationEnds,
    moveTo: (x: number, duration = 0) => move(offsetX, x, duration).start(),
    slideOut: (onGone: () => void) => move(offsetX, SCREEN_WIDTH, AnimationDuration.Short).start(onGone),
  };
}
