import { useEffect } from 'react';
import { backHandler } from '@/platform/backHandler/backHandler';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * While `onBack` is given and can be seen, Android's back key calls it in place of closing the screen. What came last
 * lies on top, and is asked first.
 */
export function useBackKey(onBack: (() => void) | undefined): void {
  const latest = useLatest({ onBack, isInView: useIsInView() });
  const takesKey = Boolean(onBack);

  useEffect(() => {
    if (!takesKey) return;
    return backHandler.onPress(() => {
      if (!latest.current.isInView) return false;
      latest.current.onBack?.();
      return true;
    });
  }, [takesKey, latest]);
}
