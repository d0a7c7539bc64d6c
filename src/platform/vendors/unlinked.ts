import type { Unsubscribe } from '@/platform/events/createEmitter';

// The pieces of a release build's contract for an SDK that is not linked into it.

export class VendorUnavailableError extends Error {
  override name = 'VendorUnavailableError';

  constructor(vendor: string) {
    super(`${vendor} is not available in this build.`);
  }
}

/** For a call whose caller acts on the outcome: it rejects. */
export const unavailable = (vendor: string) => (): Promise<never> =>
  Promise.reject(new VendorUnavailableError(vendor));

/** For a report that nobody waits for. */
export const ignored = (): void => {};

/** For a subscription: no event ever comes. */
export const silent = (): Unsubscribe => ignored;
