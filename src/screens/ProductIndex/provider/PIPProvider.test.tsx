import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { FiltersAvailability } from '@/commerce/records/listing';
import { PIPProvider } from './PIPProvider';
import { usePIPProvider } from './usePIPProvider';

const wrapper = ({ children }: PropsWithChildren) => (
  <PIPProvider initQuery={{ keyword: 'polo', sortBy: 'newest', limit: '200' }}>{children}</PIPProvider>
);

/** Details requests wait until `answer` is called with their position. */
function renderProvider() {
  const waiting: ((details: FiltersAvailability) => void)[] = [];
  jest
    .spyOn(commerceDataSource, 'fetchProductIndexDetails')
    .mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
  const answer = (position: number, total: number) =>
    act(async () => waiting[position]?.({ total, refinements: [], sortingOptions: [] }));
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
  const pick = (sortBy: string) =>
    void result.current.updateProductIndexDetails({ keyword: 'polo', sortBy }, true);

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
