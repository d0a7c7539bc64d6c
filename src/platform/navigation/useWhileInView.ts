import { useEffect } from 'react';
import { during } from '@/platform/events/during';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { usePlace } from './InViewContext';

/**
 * For timers and listeners that rest while nobody sees their screen: calls `start` once there is something `due` and the screen
 * is in view, and what that gives as soon as either ends. Something else that is due starts anew.
 */
export function useWhileInView(due: unknown, start: () => (() => void) | undefined): void {
  const { isInView, changes } = usePlace();
  const latestStart = useEffectEvent(start);

  useEffect(
    () => (due ? during(isInView, changes.subscribe, latestStart) : undefined),
    [due, isInView, changes],
  );
}
