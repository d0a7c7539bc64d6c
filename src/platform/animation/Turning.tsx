import { Animated, type ViewProps } from 'react-native';
import { useLoop } from './useLoop';

const TURN_MS = 1000;

/** A view that turns round and round, for as long as it is shown. */
export function Turning({ style, ...props }: ViewProps) {
  const turn = useLoop(TURN_MS);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View {...props} style={[style, { transform: [{ rotate }] }]} />;
}
