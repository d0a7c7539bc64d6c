import { Animated } from 'react-native';
import type { TurningProps } from './types';
import { useLoop } from './useLoop';

/** A view that turns round and round, for as long as it is shown. */
export function Turning({ style, turnMs = 1000, ...props }: TurningProps) {
  const turn = useLoop(turnMs);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View {...props} style={[style, { transform: [{ rotate }] }]} />;
}
