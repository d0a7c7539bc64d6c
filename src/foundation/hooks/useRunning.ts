import { useCallback, useState } from 'react';
import { reportFailure } from '@/foundation/errors/reportFailure';

/** A flag that is up while an operation runs. The shopper is told of a failure, which lowers it like a success. */
export function useRunning() {
  const [isRunning, setIsRunning] = useState(false);

  const run = useCallback(async (operation: () => Promise<unknown>) => {
    setIsRunning(true);
    try {
      await operation();
    } catch (error) {
      reportFailure(error);
    } finally {
      setIsRunning(false);
    }
  }, []);

  return [isRunning, run] as const;
}
