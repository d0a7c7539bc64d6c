import type { Unsubscribe } from '@/platform/events/createEmitter';

export interface Linking {
  /** The link that started the app, if one did. */
  getInitialURL(): Promise<string | null>;
  /** Links handed to the app while it runs. */
  onOpenURL(listener: (url: string) => void): Unsubscribe;
  canOpenURL(url: string): Promise<boolean>;
  /** Hands the link to the system. One on the app's own scheme comes back through `onOpenURL`. */
  openURL(url: string): Promise<void>;
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>;
}
