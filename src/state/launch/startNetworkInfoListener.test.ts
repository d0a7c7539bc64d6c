/*
 * Drives the network listener with a fake device and fake timers, and checks both what the store
 * says and what the toast does. The first half goes offline by an event, the second comes back
 * without one.
 */
import { Notification } from '@/foundation/toast/Notification';
import { registerToast } from '@/foundation/toast/registerToast';
import { Navigation } from '@/platform/navigation/Navigation';
import { getNetworkStatus } from '@/state/selectors/global';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice, setOnline } from '@/testing/device';
import { startNetworkInfoListener } from './startNetworkInfoListener';

afterEach(() => jest.useRealTimers());

test('offline, one poll runs until it finds the connection back, also when the phone does not tell', async () => {
  jest.useFakeTimers();
  registerToast();
  const show = jest.spyOn(Navigation, 'showOverlay');
  const store = createTestStore();
  const stop = startNetworkInfoListener(store.dispatch);
  const close = jest.spyOn(Notification, 'close');

  // Reporting offline twice must still end in a single overlay call.
  setOnline(false);
  setOnline(false);
  // Three seconds cover several one-second polls, which all find the phone offline and so change
  // nothing.
  await jest.advanceTimersByTimeAsync(3000);
  expect(show.mock.calls).toMatchObject([
    [{ component: { passProps: { children: expect.stringContaining('Network error'), duration: null } } }],
  ]);
  expect(getNetworkStatus(store.getState())).toBe(false);
  expect(close).not.toHaveBeenCalled();

  // Only the device's state changes here and no event is sent, so the poll has to notice it. Its
  // first success ends the polling, hence one close in three seconds.
  fakeDevice.online = true;
  await jest.advanceTimersByTimeAsync(3000);
  expect(getNetworkStatus(store.getState())).toBe(true);
  expect(close).toHaveBeenCalledTimes(1);
  stop();
});
