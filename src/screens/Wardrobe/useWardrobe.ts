import { useMutation, useQuery } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { type FilterLabel, filterProducts, getPossibleFilters } from './divisionFilters';

/** The member's purchases, newest first, under the chosen filter. A guest has none. */
export function useWardrobeItems() {
  const customerId = useAppSelector(getCustomerId);
  const [chosenFilter, setSelectedFilter] = useState<FilterLabel>('All');
  const {
    data: allItems = NO_ITEMS,
    isLoading,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['wardrobe', customerId],
    queryFn: () => commerceDataSource.fetchWardrobeItems(customerId ?? ''),
    enabled: customerId !== undefined,
  });

  const filterOptions = getPossibleFilters(allItems);
  // The last piece of a division may have gone back to the shop.
  const selectedFilter = filterOptions.includes(chosenFilter) ? chosenFilter : 'All';

  return {
    wardrobeItems: useMemo(() => filterProducts(allItems, selectedFilter), [allItems, selectedFilter]),
    filterOptions,
    selectedFilter,
    setSelectedFilter,
    loadingWardrobeItems: isLoading,
    hasFailed: isError,
    loadAgain: refetch,
  };
}

/** The piece whose page is shown. The list knows too little of a piece, so a press fetches it whole. */
export function useSelectedItem() {
  const [selectedItem, setSelectedItem] = useState<NormalizedProduct>();
  const { mutate } = useMutation({
    mutationFn: (id: string) => commerceDataSource.fetchProduct(id),
    onError: reportFailure,
  });

  return {
    selectedItem,
    selectItem: useCallback((id: string) => mutate(id, { onSuccess: setSelectedItem }), [mutate]),
    clearSelection: useCallback(() => setSelectedItem(undefined), []),
  };
}
