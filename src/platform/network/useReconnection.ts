import { useEffect, useEffectEvent, useRef } from 'react';
import { createEmitter } from '@/platform/events/createEmitter';
import { network } from './network';

const returned = createEmitter();
let returns = 0;
let isOffline = false;

network.onChange((isConnected) => {
  const hasReturned = isConnected && isOffline;
  isOffline = !isConnected;
  if (!hasReturned) return;
  returns += 1;
  returned.emit();
});

/** While `isWaiting`, calls `onReconnect` when a lost connection is back. */
export function useReconnection(isWaiting: boolean, onReconnect: () => void): void {
  const answeredReturns = useRef(returns);
  const reconnect = useEffectEvent(() => {
    answeredReturns.current = returns;
    onReconnect();
  });

  useEffect(() => {
    if (!isWaiting) return;
    // What was asked without a connection can fail only after it is back.
    if (answeredReturns.current < returns) reconnect();
    return returned.subscribe(reconnect);
  }, [isWaiting]);
}
