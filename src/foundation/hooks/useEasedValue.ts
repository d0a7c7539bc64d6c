import { useEffect, useRef } from 'react';
import { Animated, type EasingFunction } from 'react-native';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';

interface EasedValueOptions {
  from?: number;
  duration?: number;
  easing?: EasingFunction;
}

/** An animated value that makes its way to `target` whenever that changes. */
export function useEasedValue(
  target: number,
  { from = target, duration = AnimationDuration.Short, easing }: EasedValueOptions = {},
): Animated.Value {
  const value = useAnimatedValue(from);
  /** Known only until the value first moves. */
  const restsAt = useRef<number | undefined>(from);

  useEffect(() => {
    if (restsAt.current === target) return;
    restsAt.current = undefined;
    const motion = Animated.timing(value, { toValue: target, duration, easing, useNativeDriver: true });
    motion.start();
    return () => motion.stop();
  }, [value, target, duration, easing]);

  return value;
}
