import { useEffect } from 'react';
import { during } from '@/platform/events/during';
import { useLatest } from '@/platform/utils/useLatest';
import { usePlace } from './InViewContext';

/**
 * For timers and listeners that rest while nobody sees their screen: calls `start` once there is something `due` and the screen
 * is in view, and what that gives as soon as either ends. Something else that is due starts anew.
 */
export function useWhileInView(due: unknown, start: () => (() => void) | undefined): void {
  const { isInView, changes } = usePlace();
  // React's own `useEffectEvent` keeps the first render's function where the caller is a `memo` component.
  const latestStart = useLatest(start);

  useEffect(
    () => (due ? during(isInView, changes.subscribe, () => latestStart.current()) : undefined),
    [due, isInView, changes, latestStart],
  );
}
