/*
 * Holds the two animated values of the overlay and stops both on unmount. Progress runs once, from
 * 0 to 1, while offsetX is moved on demand.
 */
import { useEffect, useState } from 'react';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { timeTo } from '@/foundation/theme/animations/timeTo';

/** The picture's flight, which starts at once, and the sideways moves of the whole overlay. */
export function useOverlayMotion() {
  const progress = useAnimatedValue(0);
  const offsetX = useAnimatedValue(0);
  const [imageAnimationEnds, setImageAnimationEnds] = useState(false);

  useEffect(() => {
    // A flight that is stopped early reports finished as false, so the page is not told that the
    // picture has arrived.
    timeTo(progress, 1, AnimationDuration.Medium).start(({ finished }) => setImageAnimationEnds(finished));
    return () => {
      progress.stopAnimation();
      offsetX.stopAnimation();
    };
  }, [progress, offsetX]);

  return {
    progress,
    offsetX,
    imageAnimationEnds,
    moveTo: (x: number, duration = 0) => timeTo(offsetX, x, duration).start(),
    slideOut: (onGone: () => void) => timeTo(offsetX, SCREEN_WIDTH, AnimationDuration.Short).start(onGone),
  };
}
