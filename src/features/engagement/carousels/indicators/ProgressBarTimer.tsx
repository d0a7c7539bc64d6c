import { clamp } from 'es-toolkit/math/clamp';
import { useEffect, useRef } from 'react';
import { Easing, StyleSheet } from 'react-native';
import { useCarouselContext } from '@/features/engagement/carousels/frame/CarouselContext';
import { useMayMoveOn } from '@/platform/accessibility/useMayMoveOn';
import { GrowingBar } from '@/platform/animation/GrowingBar';
import type { GrowingBarHandle } from '@/platform/animation/types';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { Rail, useIndicatorColors } from './Rail';
import type { IndicatorProps, TimerOptions } from './types';

const CURVE = [0.31, 0.06, 0.43, 0.98] as const;
const easing = Easing.bezier(...CURVE);

/** Fills once for each slide and then moves the carousel on. A pause keeps what has been filled. */
function useFill({ autoplaying, autoplayDelay = 0, autoplayInterval = 0, loop, snapToNext }: TimerOptions) {
  const { currentItem, totalItems } = useCarouselContext();
  const bar = useRef<GrowingBarHandle>(null);
  const paused = useRef({ slide: currentItem, progress: 0 });
  const isRunning = useMayMoveOn() && autoplaying && autoplayInterval > 0 && totalItems > 1;

  const moveOn = useEffectEvent(() => {
    const movesOn = loop || currentItem < totalItems;
    if (movesOn) {
      bar.current?.show(0);
      snapToNext?.();
    }
    return movesOn;
  });

  useEffect(() => {
    const from = paused.current.slide === currentItem ? paused.current.progress : 0;
    paused.current = { slide: currentItem, progress: from };
    if (!isRunning) {
      bar.current?.show(from);
      return;
    }

    const delay = from > 0 ? 0 : autoplayDelay;
    const duration = (1 - from) * autoplayInterval;
    const startsAt = Date.now() + delay;
    // The bar only shows the time; a timer keeps it, so that nothing has to be asked of the native side.
    const stop = bar.current?.show(from, { delay, duration, curve: CURVE });
    let hasMovedOn = false;
    const timer = setTimeout(() => {
      hasMovedOn = moveOn();
    }, delay + duration);

    return () => {
      clearTimeout(timer);
      stop?.();
      const done = easing(clamp((Date.now() - startsAt) / (duration || 1), 0, 1));
      paused.current.progress = hasMovedOn ? 0 : from + (1 - from) * done;
    };
  }, [isRunning, currentItem, autoplayDelay, autoplayInterval]);

  return bar;
}

/** The time left on the current slide, and the only clock of the carousels that show it. */
export function ProgressBarTimer({ baseColor, style, knobStyle, ...timer }: IndicatorProps & TimerOptions) {
  const { knob, track } = useIndicatorColors(baseColor);
  const bar = useFill(timer);
  return (
    <Rail style={[styles.bar, track, style]}>
      <GrowingBar ref={bar} style={[styles.fill, knob, knobStyle]} />
    </Rail>
  );
}

const styles = StyleSheet.create({
  bar: { marginVertical: 20 },
  fill: { height: 2 },
});
