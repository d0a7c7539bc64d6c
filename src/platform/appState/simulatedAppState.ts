/*
 * Holds one app state for the whole page and tells listeners when it changes.
 */
import { createEmitter } from '@/platform/events/createEmitter';
import type { AppStateService, AppStateStatus } from './types';

const changes = createEmitter<AppStateStatus>();
let status: AppStateStatus = 'active';

export const simulatedAppState: AppStateService = { current: () => status, onChange: changes.subscribe };

export function setAppState(next: AppStateStatus): void {
  if (next === status) return;
  // Set before the listeners are told, so that one asking for the current state gets the new one.
  status = next;
  changes.emit(next);
}
