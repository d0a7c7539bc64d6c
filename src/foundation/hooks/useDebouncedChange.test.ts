import { renderHook } from '@testing-library/react-native';
import { useDebouncedChange } from './useDebouncedChange';

test('a change is made once for a burst of presses, and at once when its button goes away', () => {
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
  jest.useRealTimers();
});
