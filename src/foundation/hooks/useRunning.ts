import { useCallback, useState } from 'react';
import { logError } from '@/foundation/errors/logError';

/** A flag that is up while an operation runs. A failure is logged, and lowers the flag like a success. */
export function useRunning() {
  const [isRunning, setIsRunning] = useState(false);

  const run = useCallback(async (operation: () => Promise<unknown>) => {
    setIsRunning(true);
    try {
      await operation();
    } catch (error) {
      logError(error);
    } finally {
      setIsRunning(false);
    }
  }, []);

  return [isRunning, run] as const;
}
