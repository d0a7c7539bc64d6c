/*
 * The states an app can be in, and how they are read and followed.
 */
import type { Unsubscribe } from '@/platform/events/createEmitter';

export type AppStateStatus = 'active' | 'inactive' | 'background';

export interface AppStateService {
  current(): AppStateStatus;
  onChange(listener: (status: AppStateStatus) => void): Unsubscribe;
}
