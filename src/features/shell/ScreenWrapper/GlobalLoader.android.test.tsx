/**
 * @os android
 */
import { act, screen } from '@testing-library/react-native';
import { renderWithApp } from '@/testing/renderWithApp';
import { GlobalLoader } from './GlobalLoader';

// Fake timers let the tests stop one millisecond before and exactly on each change.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The times count from mounting. In the first row the overlay blocks touches at 999 ms and lets
// them through at 1000; it is still mounted at 1999 and gone at 2000.
test.each([
  [false, 1000, 2000],
  [true, 2000, 3500],
])('with longLoader %s the overlay fades from %d ms and has gone at %d ms', (longLoader, fade, end) => {
  const overlay = () => screen.queryByTestId('global-loader');
  renderWithApp(<GlobalLoader longLoader={longLoader} />);

  act(() => jest.advanceTimersByTime(fade - 1));
  expect(overlay()).toHaveProp('pointerEvents', 'auto');
  act(() => jest.advanceTimersByTime(1));
  expect(overlay()).toHaveProp('pointerEvents', 'none');

  act(() => jest.advanceTimersByTime(end - fade - 1));
  expect(overlay()).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(overlay()).not.toBeOnTheScreen();
});
