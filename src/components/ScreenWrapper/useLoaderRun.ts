/*
 * Plays the animations on the native driver while two JavaScript timers, not the animations' own
 * callbacks, move the phase from covering to fading to hidden. The first effect owns the run and
 * tears it down. The second watches the phase and the store, and clears the flag once the phase is
 * hidden.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { isAndroid } from '@/foundation/utils/os';
import { setGlobalLoading } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getGlobalLoadingState } from '@/state/selectors/global';

const STANDARD = { spin: 2000, fadeOutDelay: isAndroid ? 1000 : 1300 };
const LONG = { spin: 3500, fadeOutDelay: isAndroid ? 2000 : 3000 };
const FADE_OUT = 700;

const animate = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/** Plays the global loader once. The store's loading flag, if it is set, is cleared when the run is over. */
export function useLoaderRun(longLoader: boolean, onEnd?: () => void) {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(getGlobalLoadingState);
  const [phase, setPhase] = useState<'covering' | 'fading' | 'hidden'>('covering');
  // Held in state so that the values stay the same objects across redraws; new ones would restart
  // the effect below.
  const [values] = useState(() => ({
    overlayOpacity: new Animated.Value(0),
    contentOpacity: new Animated.Value(0.01),
    progress: new Animated.Value(0),
  }));
  const { spin, fadeOutDelay } = longLoader ? LONG : STANDARD;

  // An effect event sees the latest `onEnd` without being a dependency, so a new callback does not
  // restart the run.
  const finish = useEffectEvent(() => {
    setPhase('hidden');
    onEnd?.();
  });

  useEffect(() => {
    const intro = [animate(values.overlayOpacity, 1, 50), animate(values.contentOpacity, 1, 100)];
    const run = Animated.parallel([
      isAndroid ? Animated.parallel(intro) : Animated.sequence(intro),
      animate(values.progress, 1, spin),
    ]);
    const fadeOut = animate(values.overlayOpacity, 0, FADE_OUT);
    run.start();

    // The end waits for the longer of the spin and the fade. A long run on Android takes max(3500,
    // 2000 + 700) = 3500.
    const timers = [
      setTimeout(() => {
        setPhase('fading');
        fadeOut.start();
      }, fadeOutDelay),
      setTimeout(() => finish(), Math.max(spin, fadeOutDelay + FADE_OUT)),
    ];
    return () => {
      timers.forEach(clearTimeout);
      run.stop();
      fadeOut.stop();
    };
  }, [values, spin, fadeOutDelay]);

  useEffect(() => {
    if (isLoading && phase === 'hidden') setGlobalLoading(dispatch, false);
  }, [isLoading, phase, dispatch]);

  return { ...values, phase };
}
