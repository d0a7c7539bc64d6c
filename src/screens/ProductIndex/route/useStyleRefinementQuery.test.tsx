import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useState } from 'react';
import { Provider } from 'react-redux';
import type { ProductQuery } from '@/commerce/records/listing';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { createTestStore } from '@/testing/createTestStore';
import { useStyleRefinementQuery } from './useStyleRefinementQuery';

afterEach(() => jest.useRealTimers());

test("a style link that opens the app waits for the account, then takes the shopper's styles", () => {
  jest.useFakeTimers();
  const store = createTestStore();
  setAccountLoadingDuringAppLaunch(store.dispatch, true);
  const { result, rerender } = renderHook(
    (preferences: string[]) => {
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
  act(() => jest.advanceTimersByTime(5000));
  expect(result.current.showGhostScreen).toBe(true);

  rerender(['boys_casual']);
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  act(() => jest.advanceTimersByTime(800));
  expect(result.current).toEqual({
    query: { refinements: { size: ['M'], style: ['kids_boys_casual'] } },
    showGhostScreen: true,
  });

  act(() => jest.advanceTimersByTime(200));
  expect(result.current.showGhostScreen).toBe(false);
});
