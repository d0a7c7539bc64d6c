import type { Unsubscribe } from './createEmitter';

/** Calls `start` whenever something begins to hold, and what that gives as soon as it ends. */
export function during(
  holds: () => boolean,
  onChange: (listener: () => void) => Unsubscribe,
  start: () => Unsubscribe | undefined,
): Unsubscribe {
  let end: Unsubscribe | undefined;
  let isStarted = false;
  function follow(isWanted: boolean) {
    if (isWanted === isStarted) return;
    isStarted = isWanted;
    if (isWanted) end = start();
    else end?.();
  }

  follow(holds());
  const stopListening = onChange(() => follow(holds()));
  return () => {
    stopListening();
    follow(false);
  };
}
