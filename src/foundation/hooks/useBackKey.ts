import { useEffect } from 'react';
import { backHandler } from '@/platform/backHandler/backHandler';
import { usePlace } from '@/platform/navigation/InViewContext';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * While `onBack` is given and can be seen, Android's back key calls it in place of closing the screen. What came last
 * lies on top, and is asked first.
 */
export function useBackKey(onBack: (() => void) | undefined): void {
  const { isInView } = usePlace();
  const latest = useLatest(onBack);
  const takesKey = Boolean(onBack);

  useEffect(() => {
    if (!takesKey) return;
    return backHandler.onPress(() => {
      if (!isInView()) return false;
      latest.current?.();
      return true;
    });
  }, [takesKey, isInView, latest]);
}
