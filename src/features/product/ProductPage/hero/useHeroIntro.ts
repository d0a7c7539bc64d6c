import { useEffect } from 'react';
import type { Animated } from 'react-native';
import type { ProductImage } from '@/commerce/records/product';
import { AnimationDuration } from '@/foundation/constants/timing';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';

/**
 * Runs from 0 to 1 for each new gallery, then calls `onEnd`. A gallery of one item or none has nothing
 * to fade in, so its intro ends at once.
 */
export function useHeroIntro(items: ProductImage[] | undefined, onEnd?: () => void): Animated.Value {
  const progress = useAnimatedValue(0);
  // Choosing a size gives a new list of the same pictures, which must not restart the intro.
  const gallery = items?.map(({ uri }) => uri).join('\n');
  const isAnimated = (items?.length ?? 0) > 1;
  const finish = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (gallery === undefined) return;
    if (!isAnimated) {
      finish();
      return;
    }
    const intro = timeTo(progress, 1, AnimationDuration.Medium);
    intro.start(({ finished }) => finished && finish());
    return () => progress.setValue(0);
  }, [gallery, isAnimated, progress]);

  return progress;
}
