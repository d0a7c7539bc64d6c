/*
 * Keeps listeners newest first, and asks them in turn until one answers true.
 */
import type { BackButton } from './types';

let listeners: (() => boolean)[] = [];

export const simulatedBackButton: BackButton = {
  onPress(listener) {
    // A new array, so a press under way keeps to the list it began with.
    listeners = [listener, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== listener);
    };
  },
};

/** Whether a listener took the press. */
export const pressBack = (): boolean => listeners.some((listener) => listener());
