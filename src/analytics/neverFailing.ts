import { recordFailure } from '@/platform/failures/recordFailure';

// A report must never break what the shopper is doing, so its failure ends in `recordFailure`.

export function neverThrowing<Args extends unknown[]>(report: (...args: Args) => void) {
  return (...args: Args): void => {
    try {
      report(...args);
    } catch (error) {
      recordFailure(error);
    }
  };
}

export function neverRejecting<Args extends unknown[]>(report: (...args: Args) => Promise<void>) {
  return (...args: Args): Promise<void> => report(...args).catch(recordFailure);
}
