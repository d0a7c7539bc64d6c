import { useEffect, useRef } from 'react';
import { usePlace } from '@/platform/navigation/InViewContext';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { returns } from './returns';

let latestReturn = 0;
returns.subscribe(() => {
  latestReturn += 1;
});

/**
 * While `isWaiting`, calls `askAgain` at each return: of the connection, of the shopper to the app, and of the caller's
 * place into view.
 */
export function useReconnection(isWaiting: boolean, askAgain: () => void): void {
  const { isInView, changes } = usePlace();
  const answeredReturn = useRef(latestReturn);
  const answer = useEffectEvent(() => {
    if (!isInView()) return;
    answeredReturn.current = latestReturn;
    askAgain();
  });

  useEffect(() => {
    if (!isWaiting) return;
    // What was asked without a connection, or as the phone put the app to sleep, can fail only after the return.
    if (answeredReturn.current < latestReturn) answer();
    const endings = [returns.subscribe(answer), changes.subscribe(answer)];
    return () => {
      for (const end of endings) end();
    };
  }, [isWaiting, changes]);
}
