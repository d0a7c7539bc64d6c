import { type PropsWithChildren, useLayoutEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { SHOP_SLOWER_ANIMATION_SPEED_VALUE } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useIsInView } from '@/platform/navigation/InViewContext';

const STAGGER_MS = 200;
const RISE = 40;

interface RisingProps {
  /** How many come before it. */
  index: number;
  style?: StyleProp<ViewStyle>;
}

/** Rises into place after those above it, each time the screen comes into view. */
export function Rising({ index, style, children }: PropsWithChildren<RisingProps>) {
  const entrance = useAnimatedValue(0);
  const isInView = useIsInView();

  // Before it is painted, or what was there before would flash up.
  useLayoutEffect(() => {
    if (!isInView) return;
    entrance.setValue(0);
    const animation = Animated.timing(entrance, {
      toValue: 1,
      duration: SHOP_SLOWER_ANIMATION_SPEED_VALUE,
      delay: index * STAGGER_MS,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [isInView, entrance, index]);

  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View style={[style, { opacity: entrance, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}
