/*
 * Carries navigation events by name to their listeners, synchronously and in the order they were
 * added.
 */
import type { NavigationEvents } from '@/platform/navigation/types';

type EventName = keyof NavigationEvents;
export type Listener<Name extends EventName> = (event: NavigationEvents[Name]) => void;

const listeners: { [Name in EventName]: Set<Listener<Name>> } = {
  componentWillAppear: new Set(),
  componentDidAppear: new Set(),
  componentDidDisappear: new Set(),
  bottomTabSelected: new Set(),
  buttonPressed: new Set(),
  command: new Set(),
  modalDismissed: new Set(),
  uncover: new Set(),
  layoutChanged: new Set(),
};

export function addListener<Name extends EventName>(name: Name, listener: Listener<Name>): () => void {
  // A set holds the same function once, however often it is added, and one removal ends it.
  listeners[name].add(listener);
  return () => {
    listeners[name].delete(listener);
  };
}

/**
 * A listener removed during the round is still called in it; one added waits for the next event.
 */
export function emit<Name extends EventName>(name: Name, event: NavigationEvents[Name]): void {
  // A copy, because a listener may add or remove listeners.
  for (const listener of [...listeners[name]]) listener(event);
}
