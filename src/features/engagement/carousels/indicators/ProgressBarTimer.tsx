import clamp from 'lodash/clamp';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useCarouselContext } from '@/features/engagement/carousels/frame/CarouselContext';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { Fill, Rail, useIndicatorColors } from './Rail';
import type { IndicatorProps, TimerOptions } from './types';

const easing = Easing.bezier(0.31, 0.06, 0.43, 0.98);

/** Fills once for each slide and then moves the carousel on. A pause keeps what has been filled. */
function useFill({ autoplaying, autoplayDelay = 0, autoplayInterval = 0, loop, snapToNext }: TimerOptions) {
  const { currentItem, totalItems } = useCarouselContext();
  const progress = useAnimatedValue(0);
  const paused = useRef({ slide: currentItem, progress: 0 });
  const isRunning = useMayMove() && autoplaying && autoplayInterval > 0 && totalItems > 1;

  const moveOn = useEffectEvent(() => {
    const movesOn = loop || currentItem < totalItems;
    if (movesOn) {
      progress.setValue(0);
      snapToNext?.();
    }
    return movesOn;
  });

  useEffect(() => {
    const from = paused.current.slide === currentItem ? paused.current.progress : 0;
    paused.current = { slide: currentItem, progress: from };
    progress.setValue(from);
    if (!isRunning) return;

    const delay = from > 0 ? 0 : autoplayDelay;
    const duration = (1 - from) * autoplayInterval;
    const startsAt = Date.now() + delay;
    // The bar only shows the time; a timer keeps it, so that nothing has to be asked of the native side.
    const fill = Animated.timing(progress, {
      toValue: 1,
      delay,
      duration,
      easing,
      useNativeDriver: true,
      isInteraction: false,
    });
    fill.start();
    let hasMovedOn = false;
    const timer = setTimeout(() => {
      hasMovedOn = moveOn();
    }, delay + duration);

    return () => {
      clearTimeout(timer);
      fill.stop();
      const done = easing(clamp((Date.now() - startsAt) / (duration || 1), 0, 1));
      paused.current.progress = hasMovedOn ? 0 : from + (1 - from) * done;
    };
  }, [progress, isRunning, currentItem, autoplayDelay, autoplayInterval]);

  return progress;
}

/** The time left on the current slide, and the only clock of the carousels that show it. */
export function ProgressBarTimer({ baseColor, style, knobStyle, ...timer }: IndicatorProps & TimerOptions) {
  const { knob, track } = useIndicatorColors(baseColor);
  const progress = useFill(timer);
  return (
    <Rail style={[styles.bar, track, style]}>
      <Fill share={progress} style={[knob, knobStyle]} />
    </Rail>
  );
}

const styles = StyleSheet.create({
  bar: { marginVertical: 20 },
});
