/*
 * Drives the grid store through its public methods and checks the state it exposes. Some tests use
 * the sandbox's catalogue, others replace the page request with invented pages to control what
 * each page adds. They cover appending, first pages asked for ahead, queries by ids, loading all
 * pages, and the timing and stopping of sections.
 */
import { range } from 'es-toolkit/math/range';
import type { FirstPage } from '@/commerce/categories/askForListing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { ProductIndex, ProductQuery } from '@/commerce/records/listing';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import type { GridRow } from '@/screens/ProductIndex/useGrids';
import { aProduct } from '@/testing/records';
import { sandbox } from '@/testing/sandbox';
import { ProductIndexProvider } from './ProductIndexProvider';
import { emptyResult } from './pages';

/**
 * Starts a store with one grid and waits for its first page. The store reports a page only on
 * success, so a failing first request would leave this waiting.
 */
async function loadGrid(query: ProductQuery, takeFirstPage?: () => FirstPage) {
  const row: GridRow = { type: 'grid', id: 'single', query };
  const store = new ProductIndexProvider([row]);
  await new Promise((resolve) => store.start(undefined, resolve, takeFirstPage));
  // The store replaces its grid objects on each update, so the state is read anew at every call.
  const grid = () => store.getGrids()[0];
  return { store, row, grid, ids: () => grid()?.commerceData?.products.map(({ id }) => id) };
}

/** A listing that always has a next page, with the one product that `idOn` names for the page. */
const answerPages = (idOn: (page: number) => string) =>
  jest.spyOn(commerceDataSource, 'fetchProductIndex').mockImplementation(
    async ({ page = 1 }): Promise<ProductIndex> => ({
      ...emptyResult({}),
      page,
      hasNextPage: true,
      products: [aProduct({ id: idOn(page) })],
    }),
  );

// Both are undone here, so that a test that fails halfway does not leave its mocks or fake timers
// to the next.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a failed next page changes nothing, and the next try appends it once', async () => {
  const { store, row, grid, ids } = await loadGrid({ categoryId: sampleCategories.of120, sortBy: 'newest' });
  const firstPage = grid()?.commerceData;

  sandbox().breakRequest('product_search', { status: 400 });
  await expect(store.loadMore(row)).rejects.toThrow();
  expect(grid()).toMatchObject({ isLoadingMore: false });
  // Identity, not equality: the failed try must not even have replaced the page object.
  expect(grid()?.commerceData).toBe(firstPage);

  // The first call marks the grid as loading before it waits, so the second returns at once. One
  // page is added, and the page number is 2, not 3.
  await Promise.all([store.loadMore(row), store.loadMore(row)]);
  expect(grid()?.commerceData).toMatchObject({ page: 2, total: 120, selectedSortingOption: 'newest' });
  expect(ids()).toHaveLength(63);
});

test.each([
  ['of the same query is shown', {}, ['early']],
  ['of another query is not', { sortBy: 'newest' }, ['asked']],
])('a first page %s when it was asked for ahead', async (_case, change, shown) => {
  answerPages(() => 'asked');
  const query = { categoryId: sampleCategories.of120 };
  const answer = Promise.resolve({ ...emptyResult(query), products: [aProduct({ id: 'early' })] });
  // The early answer is for the plain category query. Adding a sort order makes the queries
  // differ, so the store drops it and requests the page itself.
  const { ids } = await loadGrid({ ...query, ...change }, () => ({ query, answer }));
  expect(ids()).toEqual(shown);
});

test('a query of ids gives exactly those products', async () => {
  const productIds = [samples.dress.id, samples.polo.id];
  expect((await loadGrid({ productIds })).ids()).toEqual(productIds);
});

// The first page is loaded before the loop, so 15 steps end on page 16. In the second case page 3
// repeats P2 and marks the stall, and page 4 is still loaded before the loop ends. In the third,
// page 3 fails and page 2 stays.
test.each([
  ['after 15 more pages', (page: number) => `P${page}`, 16],
  ['one step after a page without news', (page: number) => `P${Math.min(page, 2)}`, 4],
  [
    'at a failure',
    (page: number) => {
      if (page === 3) throw new Error('Unavailable');
      return `P${page}`;
    },
    2,
  ],
])('loading all pages ends %s', async (_, idOn, lastPage) => {
  answerPages(idOn);
  const { store, row, grid } = await loadGrid({ limit: 200 });
  await store.loadAllRecursive(row);
  expect(grid()).toMatchObject({ viewAllLoading: false, commerceData: { page: lastPage } });
});

test('the first section loads at once in small chunks, the others later and only while the listing lives', () => {
  jest.useFakeTimers();
  const fetch = answerPages(() => 'P1');
  const sections = range(3).map(
    (gridIndex): GridRow => ({
      type: 'grid-break',
      id: `${gridIndex}`,
      query: {},
      refinementValue: { value: '', title: '' },
      adjustOffsetGridTitle: false,
      gridIndex,
    }),
  );
  // The third argument of the request is the chunk size.
  const chunkSizes = () => fetch.mock.calls.map(([, , size]) => size);

  // Two stores run side by side, and only the second is stopped later, so the first shows what
  // would have loaded.
  new ProductIndexProvider(sections).start(undefined, jest.fn());
  const stop = new ProductIndexProvider(sections).start(undefined, jest.fn());
  // Just before the 750 ms delay ends, each store has requested its first section alone, in chunks
  // of 8.
  jest.advanceTimersByTime(749);
  expect(chunkSizes()).toEqual([8, 8]);

  stop();
  // The two new calls are the first store's later sections, which have no chunk size; the stopped
  // store adds none.
  jest.advanceTimersByTime(1);
  expect(chunkSizes()).toEqual([8, 8, undefined, undefined]);
});
