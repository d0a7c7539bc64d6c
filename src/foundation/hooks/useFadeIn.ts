import { useEffect } from 'react';
import type { Animated } from 'react-native';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { useAnimatedValue } from './useAnimatedValue';

/** An opacity that runs from 0 to 1 when its component is first drawn. Without a duration it is 1 from the start. */
export function useFadeIn(duration: number): Animated.Value {
  const opacity = useAnimatedValue(duration > 0 ? 0 : 1);

  useEffect(() => {
    if (duration === 0) return;
    const fade = timeTo(opacity, 1, duration);
    fade.start();
    return () => fade.stop();
  }, [opacity, duration]);

  return opacity;
}
