/*
 * Runs the hook on fake timers with its query held in React state, so that what it passes to
 * `setQuery` shows in the next render. `openStyleLink` mounts it while the account is loading, and
 * the tests then change the account and the preferences and step the clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Provider } from 'react-redux';
import type { ProductQuery } from '@/commerce/records/listing';
import { accountActions } from '@/state/account/accountActions';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { createTestStore } from '@/testing/createTestStore';
import { anAccount } from '@/testing/records';
import { useStyleRefinementQuery } from './useStyleRefinementQuery';

afterEach(() => jest.useRealTimers());

function openStyleLink() {
  jest.useFakeTimers();
  const store = createTestStore();
  setAccountLoadingDuringAppLaunch(store.dispatch, true);
  const listing = renderHook(
    (preferences: string[]) => {
      // The query starts without a style although the route asks for one, which is the gap the
      // hook fills later.
      const [query, setQuery] = useState<ProductQuery>({ refinements: { size: ['M'] } });
      return {
        query,
        ...useStyleRefinementQuery(query, { refinements: { style: [] } }, setQuery, preferences),
      };
    },
    {
      initialProps: [],
      wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
    },
  );
  return { ...listing, store };
}

test("a style link that opens the app waits for the account, then takes the shopper's styles", () => {
  const { result, rerender, store } = openStyleLink();
  // Waiting alone does not end the ghost, since its timer starts only when the loading flag
  // clears.
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current.showGhostScreen).toBe(true);

  rerender(['boys_casual']);
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  // The styles' 800 ms timer has fired by now, and the ghost's 1000 ms timer has 200 ms left.
  act(() => jest.advanceTimersByTime(800));
  expect(result.current).toEqual({
    query: { refinements: { size: ['M'], style: ['kids_boys_casual'] } },
    showGhostScreen: true,
  });

  act(() => jest.advanceTimersByTime(200));
  expect(result.current.showGhostScreen).toBe(false);
});

test("it does not wait for an account that cannot be read at the launch, and takes the member's styles later", () => {
  const { result, rerender, store } = openStyleLink();
  act(() => {
    store.dispatch({ type: accountActions.fetchAccount.fail, error: new Error('Unavailable') });
    setAccountLoadingDuringAppLaunch(store.dispatch, false);
  });
  act(() => jest.advanceTimersByTime(1000));
  expect(result.current).toEqual({ query: { refinements: { size: ['M'] } }, showGhostScreen: false });

  rerender(['boys_casual']);
  // The account becomes known only here, which starts the 800 ms timer although the ghost has
  // already gone.
  act(() => void store.dispatch({ type: accountActions.fetchAccount.done, value: anAccount() }));
  act(() => jest.advanceTimersByTime(800));
  expect(result.current.query.refinements).toEqual({ size: ['M'], style: ['kids_boys_casual'] });
});
