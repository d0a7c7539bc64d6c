import { recordFailure } from '@/platform/failures/recordFailure';
import type { RouteRecord } from './types';

/** The first screen has the processor and the network to itself for this long. */
const LAUNCH_MS = 1500;

let launchEnd: number | undefined;

/** Loads the code of the screens that a route leads to, once there is nothing else to do. Returns its cancel. */
export function preloadWhenIdle({ leadsTo }: RouteRecord): (() => void) | undefined {
  launchEnd ??= performance.now() + LAUNCH_MS;
  // Safari has no idle callbacks.
  if (!leadsTo || typeof requestIdleCallback === 'undefined') return undefined;

  let idleCall: ReturnType<typeof requestIdleCallback> | undefined;
  const timer = setTimeout(
    () => {
      idleCall = requestIdleCallback(() => {
        // Opening the screen tries again, and tells the shopper.
        for (const load of leadsTo) load().catch(recordFailure);
      });
    },
    Math.max(0, launchEnd - performance.now()),
  );

  return () => {
    clearTimeout(timer);
    if (idleCall !== undefined) cancelIdleCallback(idleCall);
  };
}
