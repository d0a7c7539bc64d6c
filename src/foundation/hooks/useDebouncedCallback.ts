import debounce from 'lodash/debounce';
import { useEffect, useMemo } from 'react';
import { useLatest } from '@/platform/utils/useLatest';

/** Calls the latest `callback` once a burst of calls has paused for `wait` ms. Unmounting drops a waiting call. */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
): (...args: Args) => void {
  const latest = useLatest(callback);
  const debounced = useMemo(() => debounce((...args: Args) => latest.current(...args), wait), [latest, wait]);
  useEffect(() => () => debounced.cancel(), [debounced]);
  return debounced;
}
