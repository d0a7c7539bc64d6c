import { useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import type { LoopingProps } from './types';

const AT_REST = { opacity: 1, translateX: 0, rotate: 0, scale: 1 };

/** A view that moves through its frames again and again, while its screen is in view. */
export function Looping({ frames, loopMs, style, ...props }: LoopingProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useWhileInView(loopMs, () => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: loopMs,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    // A phone begins each round where the first one did.
    loop.reset();
    loop.start();
    return () => loop.stop();
  });

  const moves = (part: keyof typeof AT_REST) => frames.some((frame) => part in frame);
  const through = (part: keyof typeof AT_REST, unit = '') => {
    const values = frames.map((frame) => frame[part] ?? AT_REST[part]);
    const outputRange = unit ? values.map((value) => `${value}${unit}`) : values;
    return progress.interpolate({ inputRange: frames.map(({ at }) => at), outputRange });
  };
  // Only what moves: a phone works each of these out for every frame that it draws.
  const motion = {
    ...(moves('opacity') && { opacity: through('opacity') }),
    transform: [
      ...(moves('translateX') ? [{ translateX: through('translateX') }] : []),
      ...(moves('rotate') ? [{ rotate: through('rotate', 'deg') }] : []),
      ...(moves('scale') ? [{ scale: through('scale') }] : []),
    ],
  };
  return <Animated.View {...props} style={[style, motion]} />;
}
