/*
 * Renders the loader over a test store whose loading flag is set, then steps fake time to the last
 * millisecond and on to the end. The loader and the flag must both outlast the first step, and
 * both be gone after the second.
 */
import { act, screen } from '@testing-library/react-native';
import { setGlobalLoading } from '@/state/global/setters';
import { getGlobalLoadingState } from '@/state/selectors/global';
import { createTestStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { GlobalLoader } from './GlobalLoader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The long run ends with its fade, 3000 + 700 = 3700, which outlasts the 3500 of the spin.
test.each([
  [false, 2000],
  [true, 3700],
])('with longLoader %s the loader goes after %d ms and clears the loading flag', (longLoader, duration) => {
  const store = createTestStore();
  const modalClose = jest.fn();
  setGlobalLoading(store.dispatch, true);
  renderWithApp(<GlobalLoader longLoader={longLoader} modalClose={modalClose} />, { store });

  act(() => jest.advanceTimersByTime(duration - 1));
  expect(screen.getByTestId('global-loader')).toBeOnTheScreen();
  expect(getGlobalLoadingState(store.getState())).toBe(true);

  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByTestId('global-loader')).toBeNull();
  expect(getGlobalLoadingState(store.getState())).toBe(false);
  expect(modalClose).toHaveBeenCalledTimes(1);
});
