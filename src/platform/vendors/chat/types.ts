import type { Unsubscribe } from '@/platform/events/createEmitter';

export interface ChatSdk {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  initialize(config: { appId?: string; headerText?: string }): Promise<void>;
  /** The listener gets the text of each new message. */
  setNotificationListener(listener: (message: string) => void): Unsubscribe;
  setUser(email: string, name: string): Promise<void>;
  /** Switches to the channel with this application id. */
  reinitialize(appId: string): Promise<void>;
  displayChat(): Promise<void>;
  logout(): Promise<void>;
}
