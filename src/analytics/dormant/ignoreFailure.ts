import { doNothing } from '@/foundation/utils/noop';

/** Calls a vendor's client at once and drops its failure, whether thrown or rejected. */
export function ignoreFailure(call: () => unknown): void {
  new Promise((resolve) => resolve(call())).catch(doNothing);
}
