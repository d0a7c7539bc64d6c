/*
 * Checks that the hook lags one drawing behind: undefined at first, then 1 once 2 is drawn.
 */
import { renderHook } from '@testing-library/react-native';
import { usePrevious } from './usePrevious';

test('the value of the drawing before, and none at first', () => {
  const { result, rerender } = renderHook(usePrevious<number>, { initialProps: 1 });
  expect(result.current).toBeUndefined();
  rerender(2);
  expect(result.current).toBe(1);
});
