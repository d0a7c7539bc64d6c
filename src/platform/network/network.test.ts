/*
 * Runs the real `network` over a mocked NetInfo and passes states to the captured listener by
 * hand.
 */
import NetInfo from '@react-native-community/netinfo';
import type { Network } from './types';

jest.mock('@react-native-community/netinfo', () => ({
  addEventListener: jest.fn(),
  configure: jest.fn(),
}));

// Every other test goes on and off line through a stand-in.
const { network } = jest.requireActual<{ network: Network }>('./network');

it('reports a change of connection, and not the many other changes of a network', () => {
  const addEventListener = jest.mocked(NetInfo.addEventListener);
  const listener = jest.fn();
  network.onChange(listener);
  const report = addEventListener.mock.lastCall?.[0] as (state: object) => void;

  // The unknown type counts as online despite `isConnected: false`, so true is reported first.
  // Both wifi trues repeat it, and the second false repeats the first.
  report({ type: 'unknown', isConnected: false });
  for (const isConnected of [true, true, false, false, true]) report({ type: 'wifi', isConnected });
  expect(listener.mock.calls).toEqual([[true], [false], [true]]);
});
