import { useCallback } from 'react';
import { useTaskLock } from './useTaskLock';

/** Runs a task, unless an earlier one is still under way: then it is dropped. */
export function useOneAtATime() {
  const { running, runAlone } = useTaskLock<true>();
  return {
    isRunning: running !== undefined,
    runAlone: useCallback((task: () => Promise<unknown>) => runAlone(true, task), [runAlone]),
  };
}
