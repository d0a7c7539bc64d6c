import { StyleSheet, View } from 'react-native';
import type { TurningProps } from './types';

/** Left to the browser, which turns it beside the script. `Animated` would draw the page anew for each frame. */
const turning: object = {
  animationIterationCount: 'infinite',
  animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationTimingFunction: 'linear',
};

export function Turning({ style, turnMs = 1000, ...props }: TurningProps) {
  const pace: object = { animationDuration: `${turnMs}ms` };
  return <View {...props} style={[style, styles.turning, pace]} />;
}

const styles = StyleSheet.create({ turning });
