/*
 * Plays an entrance of one second after a delay, with opacity going from 0 to 1 while the content
 * sinks 20 points into place.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';

/** Its content fades in and comes down, once. */
export function SlideDownAnimController({ delay = 0, children }: PropsWithChildren<{ delay?: number }>) {
  // Kept from the first render: a delay that changed later would otherwise rerun the effect and
  // start the animation again.
  const [firstDelay] = useState(delay);
  const opacity = useAnimatedValue(0);
  const translateY = useAnimatedValue(-20);

  useEffect(() => {
    const timing = { delay: firstDelay, duration: 1000, useNativeDriver: true };
    const entrance = Animated.parallel([
      Animated.timing(opacity, { ...timing, toValue: 1 }),
      Animated.timing(translateY, { ...timing, toValue: 0, easing: Easing.out(Easing.quad) }),
    ]);
    entrance.start();
    // Stops an entrance that is still waiting or running when the content is unmounted.
    return () => entrance.stop();
  }, [firstDelay, opacity, translateY]);

  return <Animated.View style={{ opacity, transform: [{ translateY }] }}>{children}</Animated.View>;
}
