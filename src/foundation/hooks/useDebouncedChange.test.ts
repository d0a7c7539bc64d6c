/*
 * Drives the hook with fake timers through a pause, an unmount with a press still waiting, and an
 * unmount after the session has ended.
 */
import { renderHook } from '@testing-library/react-native';
import { endSession } from '@/framework/session/session';
import { useDebouncedChange } from './useDebouncedChange';

test('a change is made once for a burst of presses, and at once when its button goes away, but never for the next shopper', () => {
  jest.useFakeTimers();
  const change = jest.fn();
  const { result, unmount } = renderHook(() => useDebouncedChange(change));
  result.current('one');
  result.current('two');
  jest.advanceTimersByTime(500);
  expect(change.mock.calls).toEqual([['two']]);

  result.current('three');
  unmount();
  expect(change.mock.calls).toEqual([['two'], ['three']]);

  const left = renderHook(() => useDebouncedChange(change));
  left.result.current('four');
  // The session must end before the unmount, which would otherwise make the waiting change at
  // once, as with "three".
  endSession();
  left.unmount();
  jest.runAllTimers();
  expect(change).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
