import { type ReactNode, useDeferredValue } from 'react';

/**
 * For what starts out of sight. Its children are first drawn just after the rest of the screen, in slices
 * that a touch can interrupt; from then on they update like any others.
 */
export function Deferred({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
