import { useEffect } from 'react';
import { Animated } from 'react-native';
import { useAnimatedValue } from './useAnimatedValue';

/** The opacity of a placeholder: it dims and comes back, each in `duration`, while its component lives. */
export function usePulse(dimmest: number, duration: number): Animated.Value {
  const opacity = useAnimatedValue(1);

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: true, isInteraction: false });
    const pulse = Animated.loop(Animated.sequence([fadeTo(dimmest), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity, dimmest, duration]);

  return opacity;
}
