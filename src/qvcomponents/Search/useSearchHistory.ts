import { useCallback, useEffect, useState } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { addToHistory, clearHistory, getHistory, type SearchEntry } from './searchHistory';

/** The recent searches. They are a convenience, so a storage that fails leaves them as they were. */
export function useSearchHistory<Entry extends SearchEntry>() {
  const [history, setHistory] = useState<Entry[]>([]);

  useEffect(() => {
    getHistory<Entry>().then(setHistory, recordFailure);
  }, []);

  const add = useCallback((entry: Entry) => {
    addToHistory(entry).then(setHistory, recordFailure);
  }, []);

  const clear = useCallback(() => {
    clearHistory().then(setHistory, recordFailure);
  }, []);

  return { history, add, clear };
}
