import { useEffect } from 'react';
import { getSessionId } from '@/framework/session/session';

/**
 * For a change that waits until the presses have paused. Should its button go away before then, it is made at once, since
 * the shopper has asked for it. Where the button goes because a member's session has ended, nobody asks any more.
 */
export function useSettledOnLeave(change: { flush(): unknown; cancel(): void }): void {
  useEffect(() => {
    const session = getSessionId();
    return () => void (session === getSessionId() ? change.flush() : change.cancel());
  }, [change]);
}
