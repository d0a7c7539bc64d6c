import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { timeTo } from '@/foundation/theme/animations/timeTo';
import { isAndroid } from '@/foundation/utils/os';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { setGlobalLoading } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getGlobalLoadingState } from '@/state/selectors/global';

const STANDARD = { fadeOutDelay: isAndroid ? 1000 : 1300, duration: 2000 };
const LONG = { fadeOutDelay: isAndroid ? 2000 : 3000, duration: isAndroid ? 3500 : 3700 };
const FADE_OUT = 700;

export type LoaderRun = ReturnType<typeof useLoaderRun>;

/**
 * Plays the global loader as it mounts. Its end clears the store's loading flag. A flag that is set
 * later is cleared after a run of the same length, but the overlay does not come back.
 */
export function useLoaderRun(longLoader: boolean, onEnd?: () => void) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(getGlobalLoadingState);
  const [phase, setPhase] = useState<'covering' | 'fading' | 'hidden'>('covering');
  const [values] = useState(() => ({
    overlayOpacity: new Animated.Value(0),
    contentOpacity: new Animated.Value(0.01),
  }));
  const { fadeOutDelay, duration } = longLoader ? LONG : STANDARD;

  const finishGlobalLoading = useEffectEvent(() => {
    if (isLoading) setGlobalLoading(dispatch, false);
    setPhase('hidden');
    onEnd?.();
  });

  useEffect(() => {
    const intro = [timeTo(values.overlayOpacity, 1, 50), timeTo(values.contentOpacity, 1, 100)];
    const reveal = isAndroid ? Animated.parallel(intro) : Animated.sequence(intro);
    const fadeOut = timeTo(values.overlayOpacity, 0, FADE_OUT);
    reveal.start();

    const timers = [
      setTimeout(() => {
        // Had the script been busy all this time, the intro would be cut short with the content unseen.
        reveal.stop();
        values.contentOpacity.setValue(1);
        setPhase('fading');
        fadeOut.start();
      }, fadeOutDelay),
      setTimeout(() => finishGlobalLoading(), duration),
    ];
    return () => {
      timers.forEach(clearTimeout);
      for (const animation of [reveal, fadeOut]) animation.stop();
    };
  }, [values, fadeOutDelay, duration]);

  const isRunningAgain = isLoading && phase === 'hidden';
  useEffect(() => {
    if (!isRunningAgain) return;
    const timer = setTimeout(() => finishGlobalLoading(), duration);
    return () => clearTimeout(timer);
  }, [isRunningAgain, duration]);

  return { ...values, phase };
}
