/*
 * Checks the loader's timing, its touch handling and its link with the page's own spinner, using
 * fake timers throughout. The overlay is found by its test id, and the spinners by component type,
 * so that a test can tell which is drawn and how many. Where the loading flag matters, the tests
 * read it from the store that the loader writes to.
 */
import { act, screen, within } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { spinners } from '@/foundation/theme/animations/spinners';
import { setGlobalLoading } from '@/state/global/setters';
import { getGlobalLoadingState } from '@/state/selectors/global';
import { createTestStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { GlobalLoader } from './GlobalLoader';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [false, 2000],
  [true, 3700],
])('with longLoader %s the loader goes after %d ms and clears the loading flag', (longLoader, duration) => {
  const store = createTestStore();
  const modalClose = jest.fn();
  // Raised before mounting, so that the later `false` proves that the loader cleared it.
  setGlobalLoading(store.dispatch, true);
  renderWithApp(<GlobalLoader longLoader={longLoader} modalClose={modalClose} />, { store });

  // One millisecond early, everything must still be in place: the overlay, the right spinner for
  // `longLoader`, and the flag.
  act(() => jest.advanceTimersByTime(duration - 1));
  const loader = within(screen.getByTestId('global-loader'));
  expect(loader.UNSAFE_queryAllByType(spinners.spinner)).toHaveLength(longLoader ? 0 : 1);
  expect(loader.UNSAFE_queryAllByType(spinners.spinnerLong)).toHaveLength(longLoader ? 1 : 0);
  expect(getGlobalLoadingState(store.getState())).toBe(true);

  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByTestId('global-loader')).toBeNull();
  expect(getGlobalLoadingState(store.getState())).toBe(false);
  // Exactly one call, as a second could close something that the caller has opened since.
  expect(modalClose).toHaveBeenCalledTimes(1);
});

test('the content can be pressed from the moment that the overlay starts to fade', () => {
  renderWithApp(<GlobalLoader />);
  // 1299 ms is the last moment at which the overlay catches touches. It stays mounted after that,
  // but lets them through.
  act(() => jest.advanceTimersByTime(1299));
  expect(screen.getByTestId('global-loader')).toHaveProp('pointerEvents', 'auto');
  act(() => jest.advanceTimersByTime(1));
  expect(screen.getByTestId('global-loader')).toHaveProp('pointerEvents', 'none');
});

test('on a slow network the one loader turns on until the content is there, and a later one is the page’s own', () => {
  // Counts spinners on the whole screen, so a page spinner drawn beside the loader's would make
  // two.
  const turning = () => screen.UNSAFE_queryAllByType(spinners.spinner);
  const isNamed = () => screen.queryAllByRole('progressbar', { name: 'Loading' }).length === 1;
  const page = (isLoading: boolean) => (
    <GlobalLoader>{isLoading ? <PageSpinner /> : <Text>Content</Text>}</GlobalLoader>
  );
  const { rerender } = renderWithApp(page(true));
  // The steps add up to 0, 1300 and 11,300 ms: covering, starting to fade, and long after an
  // unheld loader would have gone. In all three the single spinner must be the overlay's, and be
  // announced once as 'Loading'.
  for (const passed of [0, 1300, 10_000]) {
    act(() => jest.advanceTimersByTime(passed));
    expect(turning()).toHaveLength(1);
    expect(within(screen.getByTestId('global-loader')).UNSAFE_getByType(spinners.spinner)).toBeTruthy();
    expect(isNamed()).toBe(true);
  }
  // Holding the spinner does not block the page: touches have passed through since the fade began.
  expect(screen.getByTestId('global-loader')).toHaveProp('pointerEvents', 'none');

  rerender(page(false));
  expect(screen.queryByTestId('global-loader')).toBeNull();
  expect(turning()).toHaveLength(0);

  // Once the loader has gone, a new wait must not bring the overlay back over a page already in
  // use. The page draws its own spinner instead.
  rerender(page(true));
  expect(screen.queryByTestId('global-loader')).toBeNull();
  expect(turning()).toHaveLength(1);
  expect(isNamed()).toBe(true);
});

test.each([
  [false, false],
  [true, true],
])(
  'with skipLoader %s a flag that is set later brings no overlay, and is %s after a run',
  (skipLoader, flag) => {
    // The first 2000 ms let the opening run end, so that the flag is raised on a loader at rest.
    const { store } = renderWithApp(<GlobalLoader skipLoader={skipLoader} />);
    act(() => jest.advanceTimersByTime(2000));
    act(() => void setGlobalLoading(store.dispatch, true));

    act(() => jest.advanceTimersByTime(1999));
    expect(screen.queryByTestId('global-loader')).not.toBeOnTheScreen();
    expect(getGlobalLoadingState(store.getState())).toBe(true);
    // After another 2000 ms the mounted loader has lowered the flag. With `skipLoader` nothing is
    // mounted to do so, and the flag stays up.
    act(() => jest.advanceTimersByTime(1));
    expect(getGlobalLoadingState(store.getState())).toBe(flag);
  },
);
