import { debounce } from 'es-toolkit/function/debounce';
import { useEffect, useMemo } from 'react';
import { useLatest } from '@/platform/utils/useLatest';

/**
 * Calls the latest `callback` once for a burst of calls: at its first call, or when it has paused for
 * `wait` ms. Unmounting drops a waiting call.
 */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  edge: 'first' | 'pause' = 'pause',
): (...args: Args) => void {
  const latest = useLatest(callback);
  const debounced = useMemo(
    () =>
      debounce((...args: Args) => latest.current(...args), wait, {
        edges: [edge === 'first' ? 'leading' : 'trailing'],
      }),
    [latest, wait, edge],
  );
  useEffect(() => () => debounced.cancel(), [debounced]);
  return debounced;
}
