/*
 * Tests the provider through its hook, with the details requests held open so that each test picks
 * the order of the answers. Requests are numbered from 0 in the order they are made, and a change
 * of query makes the next one. The tests check which answer ends up in `details` and what `query`
 * holds meanwhile.
 */
import { act, renderHook } from '@testing-library/react-native';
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
  // Holds the `resolve` of each request, so its length is also the number of requests made.
  const waiting: ((details: FiltersAvailability | Promise<never>) => void)[] = [];
  jest
    .spyOn(commerceDataSource, 'fetchProductIndexDetails')
    .mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const answer = (position: number, total: number, refinements: ProductIndexRefinement[] = []) =>
    act(async () => waiting[position]?.({ total, refinements, sortingOptions: [] }));
  // Resolving with a rejected promise makes the request itself reject.
  const fail = (position: number) => act(async () => waiting[position]?.(Promise.reject(new Error('down'))));
  return { ...renderHook(usePIPProvider, { wrapper }), waiting, answer, fail };
}

afterEach(() => jest.restoreAllMocks());

test('late details of an older query do not replace those of a newer one', async () => {
  const { result, answer } = renderProvider();
  act(() => result.current.applyFilters({ color: ['Blue'], size: [] }));

  // Request 1 belongs to the blue filter and request 0 to the first query. The older answer comes
  // last, and its total of 50 must not show.
  await answer(1, 5);
  await answer(0, 50);

  expect(result.current.details?.total).toBe(5);
  // The empty `size` is dropped by `applyFilters`, which also sets `limit` to undefined; `toEqual`
  // ignores undefined keys.
  expect(result.current.query).toEqual({
    keyword: 'polo',
    sortBy: 'newest',
    refinements: { color: ['Blue'] },
  });
});

test("a change is the listing's query at once, builds on the one before, and is kept when its details fail", async () => {
  const { result, answer, waiting, fail } = renderProvider();
  act(() => result.current.listing.updateProductIndexDetails({ sortBy: 'cheapest' }));
  act(() => result.current.applyFilters({ color: ['Blue'] }));
  expect(result.current.query).toEqual({
    keyword: 'polo',
    sortBy: 'cheapest',
    refinements: { color: ['Blue'] },
  });

  // Request 1 was for the new sort alone, request 2 for sort and colour together.
  await answer(2, 7);
  await answer(1, 50);
  expect(result.current.details?.total).toBe(7);

  // The new refinements replace blue instead of joining it, while the sort stays.
  act(() => result.current.listing.updateProductIndexDetails({ refinements: { color: ['Red'] } }));
  await fail(3);
  expect(result.current).toMatchObject({
    query: { sortBy: 'cheapest', refinements: { color: ['Red'] } },
    details: { total: 7 },
    detailsFailed: true,
  });
  // One request for the first query and one for each of the three changes.
  expect(waiting).toHaveLength(4);
});

test("a link's short refinement id gives way to the backend's own, for which the details are read", async () => {
  const { result, answer, waiting } = renderProvider({
    keyword: 'polo',
    refinements: { basecolors: ['Blue'] },
  });
  // "c_basecolors" contains "basecolors", which is how the short id is matched.
  const colors = [{ id: 'c_basecolors', title: 'Color', values: [] }];

  await answer(0, 120, colors);
  expect(result.current.query.refinements).toEqual({ c_basecolors: ['Blue'] });
  // The renamed id changes the query key, hence a second request. Its answer lists the same ids,
  // so the query settles and no third follows.
  await answer(1, 9, colors);
  expect(result.current.details?.total).toBe(9);
  expect(waiting).toHaveLength(2);
});
