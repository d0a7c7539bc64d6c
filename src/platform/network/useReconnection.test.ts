/*
 * Drives `useReconnection` through simulated connection and app state events and counts the
 * retries.
 */
import { act, renderHook } from '@testing-library/react-native';
import { deviceEvents, setAppState } from '@/testing/device';
import { useReconnection } from './useReconnection';

const setConnected = (isConnected: boolean) => act(() => deviceEvents.connection.emit(isConnected));

test('what failed is tried again at each return of the connection and to the app, also when the failure comes after it', () => {
  const retry = jest.fn();
  const { rerender } = renderHook(
    ({ hasFailed }: { hasFailed: boolean }) => useReconnection(hasFailed, retry),
    {
      initialProps: { hasFailed: false },
    },
  );
  // Nothing is waiting yet, so this return only raises the module's count. The failure that
  // follows finds it unanswered and is retried at once.
  setConnected(false);
  setConnected(true);
  expect(retry).not.toHaveBeenCalled();
  rerender({ hasFailed: true });
  expect(retry).toHaveBeenCalledTimes(1);

  // Online after online is no return, so the count of retries stays at one.
  setConnected(true);
  expect(retry).toHaveBeenCalledTimes(1);
  setConnected(false);
  setConnected(true);
  expect(retry).toHaveBeenCalledTimes(2);

  act(() => setAppState('background'));
  act(() => setAppState('active'));
  expect(retry).toHaveBeenCalledTimes(3);
});
