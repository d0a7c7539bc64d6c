import { useCallback, useEffect, useState } from 'react';
import { doNothing } from '@/foundation/utils/noop';
import { addToHistory, clearHistory, getHistory, type SearchEntry } from './searchHistory';

/** The recent searches. They are a convenience, so a storage that fails leaves them as they were. */
export function useSearchHistory<Entry extends SearchEntry>() {
  const [history, setHistory] = useState<Entry[]>([]);

  useEffect(() => {
    getHistory<Entry>().then(setHistory, doNothing);
  }, []);

  const add = useCallback((entry: Entry) => {
    addToHistory(entry).then(setHistory, doNothing);
  }, []);

  const clear = useCallback(() => {
    clearHistory().then(setHistory, doNothing);
  }, []);

  return { history, add, clear };
}
