import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { LoopingProps } from './types';

/** A view that moves through its frames again and again, for as long as it is shown. */
export function Looping({ frames, loopMs, style, ...props }: LoopingProps) {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: loopMs,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [progress, loopMs]);

  const through = (outputRange: number[] | string[]) =>
    progress.interpolate({ inputRange: frames.map(({ at }) => at), outputRange });
  const motion = {
    opacity: through(frames.map(({ opacity = 1 }) => opacity)),
    transform: [
      { translateX: through(frames.map(({ translateX = 0 }) => translateX)) },
      { rotate: through(frames.map(({ rotate = 0 }) => `${rotate}deg`)) },
      { scale: through(frames.map(({ scale = 1 }) => scale)) },
    ],
  };
  return <Animated.View {...props} style={[style, motion]} />;
}
