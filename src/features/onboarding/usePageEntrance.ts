import { useEffect } from 'react';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { timeTo } from '@/foundation/theme/animations/timeTo';

const DURATION = 500;

/** As a page comes in, a white veil lifts and the texts slide in from the right. */
export function usePageEntrance(isAnimated: boolean) {
  const progress = useAnimatedValue(isAnimated ? 0 : 1);

  useEffect(() => {
    if (!isAnimated) return;
    const entrance = timeTo(progress, 1, DURATION);
    entrance.start();
    return () => entrance.stop();
  }, [isAnimated, progress]);

  return {
    veilOpacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] }),
    translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [100, 0] }),
  };
}
