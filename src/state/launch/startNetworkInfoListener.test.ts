import { Notification } from '@/foundation/toast/Notification';
import { getNetworkStatus } from '@/state/selectors/global';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice, setOnline } from '@/testing/device';
import { startNetworkInfoListener } from './startNetworkInfoListener';

afterEach(() => jest.useRealTimers());

test('offline, one poll runs until it finds the connection back, also when the phone does not tell', async () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Notification, 'showToast').mockReturnValue();
  const store = createTestStore();
  const stop = startNetworkInfoListener(store.dispatch);
  const close = jest.spyOn(Notification, 'close');

  setOnline(false);
  setOnline(false);
  await jest.advanceTimersByTimeAsync(3000);
  expect(show).toHaveBeenLastCalledWith(expect.stringContaining('Network error'), {
    type: 'error',
    duration: null,
  });
  expect(getNetworkStatus(store.getState())).toBe(false);
  expect(close).not.toHaveBeenCalled();

  fakeDevice.online = true;
  await jest.advanceTimersByTimeAsync(3000);
  expect(getNetworkStatus(store.getState())).toBe(true);
  expect(close).toHaveBeenCalledTimes(1);
  stop();
});
