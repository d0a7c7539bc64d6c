/*
 * What the app asks of an on-screen keyboard, whatever the platform.
 */
import type { Unsubscribe } from '@/platform/events/createEmitter';

export interface SoftKeyboard {
  dismiss(): void;
  onVisibilityChange(listener: (isVisible: boolean) => void): Unsubscribe;
}
