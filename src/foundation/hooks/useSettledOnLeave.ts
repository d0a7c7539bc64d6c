import { useEffect } from 'react';
import { getSessionId } from '@/framework/session/session';
import { createEmitter } from '@/platform/events/createEmitter';

const settling = createEmitter();

/** Makes the changes at once that still wait for their presses to pause, as what follows has to count them in. */
export const settlePresses = () => settling.emit();

/**
 * For a change that waits until the presses have paused. Should its button go away before then, it is made at once, since
 * the shopper has asked for it. Where the button goes because a member's session has ended, nobody asks any more.
 */
export function useSettledOnLeave(change: { flush(): unknown; cancel(): void }): void {
  useEffect(() => {
    const session = getSessionId();
    const stopListening = settling.subscribe(() => void change.flush());
    return () => {
      stopListening();
      session === getSessionId() ? change.flush() : change.cancel();
    };
  }, [change]);
}
