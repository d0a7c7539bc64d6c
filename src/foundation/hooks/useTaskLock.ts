import { useCallback, useRef, useState } from 'react';

export interface TaskLock<Name> {
  /** The name of the task that is under way. */
  running: Name | undefined;
  /** Runs the task, unless another one is under way: then it is dropped. */
  runAlone: (name: Name, task: () => Promise<unknown>) => Promise<void>;
}

/** Lets one of several tasks run at a time, and tells which. */
export function useTaskLock<Name>(): TaskLock<Name> {
  const [running, setRunning] = useState<Name>();
  // A second press can arrive before the buttons have been redrawn as disabled.
  const isLocked = useRef(false);

  const runAlone = useCallback(async (name: Name, task: () => Promise<unknown>) => {
    if (isLocked.current) return;
    isLocked.current = true;
    setRunning(name);
    try {
      await task();
    } finally {
      isLocked.current = false;
      setRunning(undefined);
    }
  }, []);

  return { running, runAlone };
}
