import type { RouteRecord } from './types';

/** Loads the code of the screens that a route leads to, once there is nothing else to do. Returns its cancel. */
export function preloadWhenIdle({ leadsTo }: RouteRecord): (() => void) | undefined {
  // Safari has no idle callbacks.
  if (!leadsTo || typeof requestIdleCallback === 'undefined') return undefined;
  const handle = requestIdleCallback(() => {
    // Opening the screen tries again, and tells the shopper.
    for (const load of leadsTo) load().catch(() => undefined);
  });
  return () => cancelIdleCallback(handle);
}
