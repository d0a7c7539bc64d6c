import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Goes from 0 to 1 as something comes up, and back as it leaves. It is to be drawn until it has gone. */
export function useEntrance(isVisible: boolean, duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isDrawn, setDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (!isDrawn) return;
    const transition = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver: true,
    });
    // Also when it is cut short, as by another page that takes the views away.
    transition.start(() => setDrawn(isVisible));
    return () => transition.stop();
  }, [progress, duration, isVisible, isDrawn]);

  return { progress, isDrawn };
}
