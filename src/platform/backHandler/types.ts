import type { Unsubscribe } from '@/platform/events/createEmitter';

/** Android's back button. */
export interface BackButton {
  /** The newest listener is asked first; answering true keeps the press from the older ones. */
  onPress(listener: () => boolean): Unsubscribe;
}
