import { useEffect } from 'react';
import { useLatest } from '@/platform/utils/useLatest';
import { getSessionId } from './session';

/**
 * Calls `leave` when the component goes, as for a press or a text that is still to be kept. Where it goes because a
 * member's session has ended, nobody asks any more: by then the store is the next shopper's.
 */
export function useOnLeave(leave: () => unknown): void {
  const latest = useLatest(leave);
  useEffect(() => {
    const session = getSessionId();
    return () => void (session === getSessionId() && latest.current());
  }, [latest]);
}
