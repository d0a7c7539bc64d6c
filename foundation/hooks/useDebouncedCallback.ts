import debounce from 'lodash/debounce';
import { useEffect, useMemo } from 'react';
import { useLatest } from './useLatest';

/** Calls the latest `callback` once a burst of calls has paused for `wait` ms. Unmounting drops a waiting call. */
export function useDebouncedCallback(callback: () => void, wait: number): () => void {
  const latest = useLatest(callback);
  const debounced = useMemo(() => debounce(() => latest.current(), wait), [latest, wait]);
  useEffect(() => () => debounced.cancel(), [debounced]);
  return debounced;
}
