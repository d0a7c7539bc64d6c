import { onReturn } from '@/platform/appState/onReturn';
import { createEmitter, type Emitter } from '@/platform/events/createEmitter';
import { network } from './network';

/** The shopper is back in the app, or the connection is. */
export const returns: Emitter<void> = createEmitter();

let isOffline = false;

network.onChange((isConnected) => {
  const hasReturned = isConnected && isOffline;
  isOffline = !isConnected;
  if (hasReturned) returns.emit();
});
onReturn(returns.emit);
