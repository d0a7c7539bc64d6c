import { useEffect, useEffectEvent } from 'react';
import { usePlace } from './InViewContext';

/**
 * For timers and listeners that rest while nobody sees their screen: calls `start` once there is something `due` and the screen
 * is in view, and what that gives as soon as either ends. Something else that is due starts anew.
 */
export function useWhileInView(due: unknown, start: () => (() => void) | undefined): void {
  const { isInView, changes } = usePlace();
  const latestStart = useEffectEvent(start);

  useEffect(() => {
    if (!due) return;
    let end: (() => void) | undefined;
    let isStarted = false;
    function follow(isWanted: boolean) {
      if (isWanted === isStarted) return;
      isStarted = isWanted;
      if (isWanted) end = latestStart();
      else end?.();
    }

    follow(isInView());
    const stopListening = changes.subscribe(follow);
    return () => {
      stopListening();
      follow(false);
    };
  }, [due, isInView, changes]);
}
