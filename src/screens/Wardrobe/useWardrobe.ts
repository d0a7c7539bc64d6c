import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { type FilterLabel, filterProducts, getPossibleFilters } from './divisionFilters';

/** The member's purchases, newest first, under the chosen filter. A guest has none. */
export function useWardrobeItems() {
  const customerId = useAppSelector(getCustomerId);
  const [selectedFilter, setSelectedFilter] = useState<FilterLabel>('All');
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

  return {
    wardrobeItems: useMemo(() => filterProducts(allItems, selectedFilter), [allItems, selectedFilter]),
    filterOptions: getPossibleFilters(allItems),
    selectedFilter,
    setSelectedFilter,
    loadingWardrobeItems: isLoading,
    hasFailed: isError,
    loadAgain: refetch,
  };
}

/** The piece whose page is shown. The list knows too little of a piece, so choosing one fetches it whole. */
export function useSelectedItem() {
  // A piece does not stay on show for the next shopper.
  const customerId = useAppSelector(getCustomerId);
  const [selection, setSelection] = useState<{ id: string; customerId?: string }>();
  const id = selection?.customerId === customerId ? selection?.id : undefined;

  const { data } = useQuery({
    queryKey: ['wardrobeItem', id],
    queryFn: () => commerceDataSource.fetchProduct(id ?? ''),
    placeholderData: keepPreviousData,
    enabled: id !== undefined,
  });

  return {
    selectedItem: id === undefined ? undefined : data,
    selectItem: useCallback((itemId: string) => setSelection({ id: itemId, customerId }), [customerId]),
    clearSelection: useCallback(() => setSelection(undefined), []),
  };
}
