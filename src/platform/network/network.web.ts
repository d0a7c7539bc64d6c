/*
 * Reports the browser's own online flag, once on subscribing and then at each online or offline
 * event, until the returned function aborts both listeners.
 */
import type { Network } from './types';

export const network: Network = {
  onChange(listener) {
    const subscription = new AbortController();
    const report = () => listener(navigator.onLine);
    window.addEventListener('online', report, { signal: subscription.signal });
    window.addEventListener('offline', report, { signal: subscription.signal });
    report();
    return () => subscription.abort();
  },
  refresh: async () => navigator.onLine,
};
