/** @os android */
import { AppState, DeviceEventEmitter } from 'react-native';

jest.unmock('./appState');
jest.mock('@/platform/expoGo/isExpoGo', () => ({ isExpoGo: false }));

test('a share sheet over the app is no leaving of it', () => {
  // The spy has to be there before the module is required, since that subscribes while it loads.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { appState } = require('./appState') as typeof import('./appState');
  const systemSays = listen.mock.calls[0]?.[1];
  const seen: string[] = [];
  // Said before anything is recorded, so that the list starts from a known state.
  systemSays?.('active');
  appState.onChange((status) => seen.push(status));

  systemSays?.('background');
  systemSays?.('active');
  systemSays?.('background');
  // Only this turns the "inactive" of the line before into a real "background".
  DeviceEventEmitter.emit('appHasLeft');
  systemSays?.('active');

  expect(seen).toEqual(['inactive', 'active', 'inactive', 'background', 'active']);
});
