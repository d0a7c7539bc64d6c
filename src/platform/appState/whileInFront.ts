import type { Unsubscribe } from '@/platform/events/createEmitter';
import { appState } from './appState';

/**
 * For what must not run out unseen, such as the time of a message: calls `start` while the app is in front, and what that gives when
 * the shopper leaves for another one. A phone lets such a time pass meanwhile.
 */
export function whileInFront(start: () => Unsubscribe): Unsubscribe {
  let end: Unsubscribe | undefined;
  function follow(isInFront: boolean) {
    if (isInFront) end ??= start();
    else {
      end?.();
      end = undefined;
    }
  }

  follow(appState.current() !== 'background');
  const stopListening = appState.onChange((status) => follow(status !== 'background'));
  return () => {
    stopListening();
    follow(false);
  };
}
