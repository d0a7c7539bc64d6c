import { AppState, DeviceEventEmitter } from 'react-native';
import { os } from '@/platform/device/device';
import { createEmitter } from '@/platform/events/createEmitter';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import type { AppStateService, AppStateStatus } from './types';

/**
 * Android calls it "background" as soon as anything lies over the app, if only a share sheet. Its main activity
 * tells when the shopper has left, but not that of Expo Go.
 */
const tellsOfLeaving = os === 'android' && !isExpoGo;

const toStatus = (state: string): AppStateStatus => {
  if (state === 'background') return tellsOfLeaving ? 'inactive' : 'background';
  return state === 'active' ? 'active' : 'inactive';
};

const changes = createEmitter<AppStateStatus>();
let status = toStatus(AppState.currentState);

function change(next: AppStateStatus) {
  if (next === status) return;
  status = next;
  changes.emit(next);
}

AppState.addEventListener('change', (state) => change(toStatus(state)));
if (tellsOfLeaving) DeviceEventEmitter.addListener('appHasLeft', () => change('background'));

export const appState: AppStateService = { current: () => status, onChange: changes.subscribe };
