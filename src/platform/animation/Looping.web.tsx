import { memoize } from 'es-toolkit/function/memoize';
import { StyleSheet, View } from 'react-native';
import type { Frame, LoopingProps } from './types';

/** Left to the browser, which moves it beside the script. `Animated` would draw the page anew for each frame. */
const motionOf = memoize((frames: Frame[]) => {
  const steps = frames.map(({ at, opacity = 1, translateX = 0, rotate = 0, scale = 1 }) => [
    `${at * 100}%`,
    { opacity, transform: `translateX(${translateX}px) rotate(${rotate}deg) scale(${scale})` },
  ]);
  const motion: object = {
    animationIterationCount: 'infinite',
    animationKeyframes: Object.fromEntries(steps),
    animationTimingFunction: 'linear',
  };
  return StyleSheet.create({ motion }).motion;
});

export function Looping({ frames, loopMs, style, ...props }: LoopingProps) {
  const pace: object = { animationDuration: `${loopMs}ms` };
  return <View {...props} style={[style, motionOf(frames), pace]} />;
}
