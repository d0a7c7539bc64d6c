import { useEffect } from 'react';
import { backHandler } from '@/platform/backHandler/backHandler';
import { Navigation } from '@/platform/navigation/Navigation';
import { useLatest } from '@/platform/utils/useLatest';

/** While `onBack` is given, Android's back key calls it in place of closing the screen, and iOS's swipe is off. */
export function useSystemBack(componentId: string, onBack: (() => void) | undefined): void {
  const latest = useLatest(onBack);
  const isTakenOver = Boolean(onBack);

  useEffect(() => {
    if (!isTakenOver) return;
    Navigation.mergeOptions(componentId, { popGesture: false });
    const stopListening = backHandler.onPress(() => {
      if (!Navigation.isVisible(componentId)) return false;
      latest.current?.();
      return true;
    });
    return () => {
      stopListening();
      Navigation.mergeOptions(componentId, { popGesture: true });
    };
  }, [componentId, isTakenOver, latest]);
}
