import { useEffect } from 'react';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { usePlace } from './InViewContext';

/**
 * For what the shopper is to see or hear once: `act` runs for each new thing that is `due`, as soon as the screen is in view, and
 * not again when they come back to it.
 */
export function useOnceInView(due: unknown, act: () => unknown): void {
  const { isInView, changes } = usePlace();
  const latestAct = useEffectEvent(() => void act());

  useEffect(() => {
    if (!due) return;
    if (isInView()) return latestAct();
    const stopWaiting = changes.subscribe((isBack) => {
      if (!isBack) return;
      stopWaiting();
      latestAct();
    });
    return stopWaiting;
  }, [due, isInView, changes]);
}
