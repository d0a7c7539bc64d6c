import { useEffect, useEffectEvent } from 'react';
import { network } from './network';

/** While `isWaiting`, calls `onReconnect` when a lost connection is back. */
export function useReconnection(isWaiting: boolean, onReconnect: () => void): void {
  const reconnect = useEffectEvent(onReconnect);

  useEffect(() => {
    if (!isWaiting) return;
    let wasOffline = false;
    return network.onChange((isConnected) => {
      if (isConnected && wasOffline) reconnect();
      wasOffline = !isConnected;
    });
  }, [isWaiting]);
}
