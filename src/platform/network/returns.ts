import { createContext } from 'react';
import { onReturn } from '@/platform/appState/onReturn';
import { createEmitter, type Emitter, type Unsubscribe } from '@/platform/events/createEmitter';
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

export interface Place {
  isInView: () => boolean;
  /** Tells of the returns while the place is in view, and each time that it comes into view. */
  onReturn: (listener: () => void) => Unsubscribe;
}

export const PlaceContext = createContext<Place>({ isInView: () => true, onReturn: returns.subscribe });
