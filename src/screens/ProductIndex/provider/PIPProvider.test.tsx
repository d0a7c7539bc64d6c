import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { FiltersAvailability, ProductIndexRefinement, ProductQuery } from '@/commerce/records/listing';
import { QueryProvider } from '@/state/QueryProvider';
import '@/testing/clearQueries';
import { PIPProvider } from './PIPProvider';
import { usePIPProvider } from './usePIPProvider';

/** Details requests wait until `answer` is called with their position. */
function renderProvider(initQuery: ProductQuery = { keyword: 'polo', sortBy: 'newest', limit: '200' }) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryProvider>
      <PIPProvider initQuery={initQuery}>{children}</PIPProvider>
    </QueryProvider>
  );
  const waiting: ((details: FiltersAvailability) => void)[] = [];
  jest
    .spyOn(commerceDataSource, 'fetchProductIndexDetails')
    .mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const answer = (position: number, total: number, refinements: ProductIndexRefinement[] = []) =>
    act(async () => waiting[position]?.({ total, refinements, sortingOptions: [] }));
  return { ...renderHook(usePIPProvider, { wrapper }), waiting, answer };
}

afterEach(() => jest.restoreAllMocks());

test('late details of an older query do not replace those of a newer one', async () => {
  const { result, answer } = renderProvider();
  act(() => result.current.applyFilters({ color: ['Blue'], size: [] }));

  await answer(1, 5);
  await answer(0, 50);

  expect(result.current.details?.total).toBe(5);
  expect(result.current.query).toEqual({
    keyword: 'polo',
    sortBy: 'newest',
    refinements: { color: ['Blue'] },
  });
});

test("a pick becomes the listing's query with its details, unless the shopper has moved on", async () => {
  const { result, answer, waiting } = renderProvider();
  const pick = (sortBy: string) => void result.current.updateProductIndexDetails({ keyword: 'polo', sortBy });

  pick('cheapest');
  await answer(1, 7);
  expect(result.current).toMatchObject({ query: { sortBy: 'cheapest' }, details: { total: 7 } });
  expect(waiting).toHaveLength(2);

  pick('dearest');
  act(() => result.current.resetFilters());
  await answer(3, 50);
  await answer(2, 8);
  await waitFor(() => expect(result.current.details?.total).toBe(50));
  expect(result.current.query).toEqual({ keyword: 'polo' });
});

test('filters that are opened right after a change wait for its details', async () => {
  const { result, answer, waiting } = renderProvider();
  await answer(0, 120);
  expect(result.current.getPendingPick()).toBeUndefined();

  act(() => result.current.applyFilters({ color: ['Blue'] }));
  const pick = result.current.getPendingPick();
  await answer(1, 5);
  expect(await pick?.answer).toMatchObject({ total: 5 });
  expect(waiting).toHaveLength(2);
});

test("a link's short refinement id gives way to the backend's own, for which the details are read", async () => {
  const { result, answer, waiting } = renderProvider({
    keyword: 'polo',
    refinements: { basecolors: ['Blue'] },
  });
  const colors = [{ id: 'c_basecolors', title: 'Color', values: [] }];

  await answer(0, 120, colors);
  expect(result.current.query.refinements).toEqual({ c_basecolors: ['Blue'] });
  await answer(1, 9, colors);
  expect(result.current.details?.total).toBe(9);
  expect(waiting).toHaveLength(2);
});
