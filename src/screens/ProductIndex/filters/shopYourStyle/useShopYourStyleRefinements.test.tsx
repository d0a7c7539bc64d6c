/*
 * Renders the hook with a mocked shop request and checks that a count belongs to the selection it
 * was asked for. When the selection changes and its request fails, the earlier total must not
 * show.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { SelectedRefinements } from '@/commerce/records/listing';
import { QueryProvider } from '@/state/QueryProvider';
import '@/testing/clearQueries';
import { useShopYourStyleRefinements } from './useShopYourStyleRefinements';

const style = { id: 'style', title: 'Style', values: [{ value: 'classic', title: 'Classic', count: 9 }] };

test('a count that could not be had is not another selection’s', async () => {
  const count = jest
    .spyOn(commerceDataSource, 'fetchProductIndexDetails')
    .mockResolvedValue({ total: 7, refinements: [], sortingOptions: [] });
  const { result, rerender } = renderHook(
    (selectedFilters: SelectedRefinements) =>
      useShopYourStyleRefinements(
        { refinements: [style], selectedFilters, skipMyBrandsOption: true },
        { style: ['classic'], brand: [], division: [], interests: [] },
      ),
    { wrapper: QueryProvider, initialProps: {} },
  );
  // The style's own count is 9, so a 7 can have come from the mocked request alone.
  await waitFor(() => expect(result.current.myStyleCountValue).toBe(7));

  count.mockRejectedValue(new Error('down'));
  await act(async () => rerender({ color: ['Red'] }));
  // One call for the empty selection, one for the colour: each selection is its own query.
  expect(count).toHaveBeenCalledTimes(2);
  expect(result.current.myStyleCountValue).toBeUndefined();
});
