import { useCallback } from 'react';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useOneAtATime } from './useOneAtATime';

/** Runs one press's task at a time, and tells the shopper of a failure. The flag is up meanwhile. */
export function useRunning() {
  const { isRunning, runAlone } = useOneAtATime();
  const run = useCallback((task: () => Promise<unknown>) => runAlone(task).catch(reportFailure), [runAlone]);
  return [isRunning, run] as const;
}
