/*
 * Takes over going back on a screen for as long as onBack is given: the handler goes to
 * useBackKey, and on iOS the screen's pop gesture is switched off until onBack becomes undefined,
 * the component id changes or the component unmounts.
 */
import { useEffect } from 'react';
import { isIos } from '@/foundation/utils/os';
import { Navigation } from '@/platform/navigation/Navigation';
import { useBackKey } from './useBackKey';

/** As `useBackKey`, for a whole screen: iOS's swipe is off meanwhile. */
export function useSystemBack(componentId: string, onBack: (() => void) | undefined): void {
  useBackKey(onBack);
  // Reduced to a boolean so that a new onBack function on every render does not rerun the effect
  // below and send the options to the navigator again.
  const isTakenOver = isIos && Boolean(onBack);

  useEffect(() => {
    if (!isTakenOver) return;
    Navigation.mergeOptions(componentId, { popGesture: false });
    // Carries the id the effect ran with, so after a change of componentId the earlier screen gets
    // its swipe back before the next one loses it.
    return () => Navigation.mergeOptions(componentId, { popGesture: true });
  }, [componentId, isTakenOver]);
}
