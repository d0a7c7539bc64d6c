import { useEffect } from 'react';
import { isIos } from '@/foundation/utils/os';
import { backHandler } from '@/platform/backHandler/backHandler';
import { Navigation } from '@/platform/navigation/Navigation';
import { useLatest } from '@/platform/utils/useLatest';

/** While `onBack` is given, Android's back key calls it in place of closing the screen, and iOS's swipe is off. */
export function useSystemBack(componentId: string, onBack: (() => void) | undefined): void {
  const latest = useLatest(onBack);
  const isTakenOver = Boolean(onBack);

  useEffect(() => {
    if (!isTakenOver) return;
    const allowSwipe = (popGesture: boolean) => isIos && Navigation.mergeOptions(componentId, { popGesture });
    allowSwipe(false);
    const stopListening = backHandler.onPress(() => {
      if (!Navigation.isVisible(componentId)) return false;
      latest.current?.();
      return true;
    });
    return () => {
      stopListening();
      allowSwipe(true);
    };
  }, [componentId, isTakenOver, latest]);
}
