import type { Unsubscribe } from '@/platform/events/createEmitter';
import { appState } from './appState';

/** Calls back whenever the shopper, having left the app, is there again. */
export function onReturn(listener: () => void): Unsubscribe {
  let hasLeft = appState.current() === 'background';
  return appState.onChange((status) => {
    if (status === 'background') hasLeft = true;
    if (status !== 'active' || !hasLeft) return;
    hasLeft = false;
    listener();
  });
}
