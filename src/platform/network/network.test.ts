import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

jest.mock('@react-native-community/netinfo', () => ({ addEventListener: jest.fn() }));

// Every other test goes on and off line through a stand-in.
const { network } = jest.requireActual<{ network: Network }>('./network');

it('reports a change of connection, and not the many other changes of a network', () => {
  const addEventListener = jest.mocked(NetInfo.addEventListener);
  const listener = jest.fn();
  network.onChange(listener);
  const report = addEventListener.mock.lastCall?.[0] as (state: object) => void;

  for (const isConnected of [null, true, true, false, false, true]) report({ isConnected });
  expect(listener.mock.calls).toEqual([[true], [false], [true]]);
});
