import type { Unsubscribe } from '@/platform/events/createEmitter';

export interface Network {
  /** Reports the present status soon after subscribing, then every change. */
  onChange(listener: (isConnected: boolean) => void): Unsubscribe;
  /** Asks the system anew whether there is a connection. */
  refresh(): Promise<boolean>;
}
