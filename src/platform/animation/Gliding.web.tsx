import { View } from 'react-native';
import type { GlidingProps } from './types';

/** Left to the browser, which moves it beside the script. `Animated` would draw the page anew for each frame. */
export function Gliding({ place: { x, y, scale }, glideMs, style, ...props }: GlidingProps) {
  const pace: object = {
    transitionProperty: 'transform',
    transitionDuration: `${glideMs}ms`,
    transitionTimingFunction: 'ease-in-out',
  };
  const transform = [{ translateX: x }, { translateY: y }, { scale }];
  return <View {...props} style={[style, pace, { transform }]} />;
}
