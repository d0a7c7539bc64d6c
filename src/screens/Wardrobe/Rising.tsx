/*
 * Provides the rising entrance used across the wardrobe: riseStyle maps a progress value to a
 * style, and Rising runs that value from 0 to 1 on mount.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';

/** In place at 1; at 0 invisible and `distance` lower. */
export const riseStyle = (shown: Animated.Value, distance: number) => ({
  opacity: shown,
  transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [distance, 0] }) }],
});

interface Props extends PropsWithChildren {
  /**
   * With a distance of 98, the content is 49 lower and half visible at progress 0.5.
   */
  distance: number;
  duration: number;
  delay?: number;
  style?: StyleProp<ViewStyle>;
}

/** Fades in from below, once. */
export function Rising({ distance, duration, delay = 0, style, children }: Props) {
  const shown = useAnimatedValue(0);

  useEffect(() => {
    // The native driver can be used because only opacity and transform are animated.
    const entrance = Animated.timing(shown, { toValue: 1, duration, delay, useNativeDriver: true });
    entrance.start();
    // Stops a running entrance when the component unmounts or its timing changes.
    return () => entrance.stop();
  }, [shown, duration, delay]);

  // The rise comes last and so overrides an opacity or transform in the caller's style. To replay
  // the entrance, a caller gives Rising a new key.
  return <Animated.View style={[style, riseStyle(shown, distance)]}>{children}</Animated.View>;
}
