import { useEffect, useEffectEvent } from 'react';
import { useIsInView } from './InViewContext';

/**
 * For what a screen does unasked, such as leading on to another: `act` runs once `isDue` holds and the screen is in view.
 * A shopper who is elsewhere is not disturbed, and finds it done on coming back.
 */
export function useWhenInView(isDue: boolean, act: () => unknown): void {
  const mayAct = useIsInView() && isDue;
  const latestAct = useEffectEvent(() => void act());
  useEffect(() => {
    if (mayAct) latestAct();
  }, [mayAct]);
}
