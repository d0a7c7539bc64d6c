import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { loopAnimation } from './loopAnimation';

/** A value that runs evenly from one end to the other, again and again, while its component lives. */
export function useLoop(duration: number, from = 0, to = 1): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));

  useEffect(() => {
    const loop = loopAnimation(
      Animated.timing(value, {
        toValue: to,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [value, duration, to]);

  return value;
}
