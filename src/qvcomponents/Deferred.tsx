import { type ReactNode, useDeferredValue } from 'react';

interface DeferredProps {
  /** Draws them with the rest after all. Read once. */
  isInSight?: boolean;
  children: ReactNode;
}

/**
 * For what starts out of sight. Its children are first drawn just after the rest of the screen, in slices
 * that a touch can interrupt; from then on they update like any others.
 */
export function Deferred({ isInSight = false, children }: DeferredProps) {
  return useDeferredValue(true, isInSight) ? children : null;
}
