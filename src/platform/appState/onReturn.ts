import type { Unsubscribe } from '@/platform/events/createEmitter';
import { appState } from './appState';

/** Calls back whenever the shopper, having left the app, is there again. Tells for how many milliseconds they were away. */
export function onReturn(listener: (absence: number) => void): Unsubscribe {
  let leftAt = appState.current() === 'background' ? Date.now() : undefined;
  return appState.onChange((status) => {
    if (status === 'background') leftAt = Date.now();
    if (status !== 'active' || leftAt === undefined) return;
    const absence = Date.now() - leftAt;
    leftAt = undefined;
    listener(absence);
  });
}
