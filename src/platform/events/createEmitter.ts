export type Unsubscribe = () => void;

export interface Emitter<Event> {
  subscribe(listener: (event: Event) => void): Unsubscribe;
  emit(event: Event): void;
}

export function createEmitter<Event = void>(): Emitter<Event> {
  const subscriptions = new Set<{ listener: (event: Event) => void }>();
  return {
    subscribe(listener) {
      const subscription = { listener };
      subscriptions.add(subscription);
      return () => void subscriptions.delete(subscription);
    },
    emit(event) {
      // A copy, so that a listener added by another listener waits for the next event.
      for (const { listener } of [...subscriptions]) listener(event);
    },
  };
}
