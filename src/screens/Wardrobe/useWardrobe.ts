import { useMutation, useQuery } from '@tanstack/react-query';
import { useCallback, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { reportFailure } from '@/foundation/errors/reportFailure';
import type { AppStore } from '@/framework/app/types';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { getCustomerId } from '@/state/selectors/account';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import { NO_ITEMS } from '@/state/selectors/noItems';
import { type FilterLabel, filterProducts, getPossibleFilters } from './divisionFilters';

/** A guest has none. Nor has a member while their account cannot be read, but that is a failure. */
async function fetchPurchases(store: AppStore, customerId?: string): Promise<NormalizedProduct[]> {
  if (customerId) return commerceDataSource.fetchWardrobeItems(customerId);
  if (!(await resumeMemberSession(store))) throw new Error('The account could not be read');
  return [];
}

/** The shopper's purchases, newest first, under the chosen filter. */
export function useWardrobeItems() {
  const store = useAppStore();
  const customerId = useAppSelector(getCustomerId);
  const isLaunching = useAppSelector(getAccountLoadingDuringAppLaunch);
  const [chosenFilter, setSelectedFilter] = useState<FilterLabel>('All');
  const {
    data: allItems = NO_ITEMS,
    isPending,
    isLoadingError,
    refetch,
  } = useQuery({
    queryKey: ['wardrobe', customerId],
    queryFn: () => fetchPurchases(store, customerId),
    enabled: !isLaunching,
  });

  const filterOptions = getPossibleFilters(allItems);
  // The last piece of a division may have gone back to the shop.
  const selectedFilter = filterOptions.includes(chosenFilter) ? chosenFilter : 'All';

  return {
    wardrobeItems: useMemo(() => filterProducts(allItems, selectedFilter), [allItems, selectedFilter]),
    filterOptions,
    selectedFilter,
    setSelectedFilter,
    loadingWardrobeItems: isPending,
    hasFailed: isLoadingError,
    loadAgain: refetch,
  };
}

/** The piece whose page is shown. The list knows too little of a piece, so a press fetches it whole. */
export function useSelectedItem() {
  const [selectedItem, setSelectedItem] = useState<NormalizedProduct>();
  const { mutate, reset } = useMutation({
    mutationFn: (id: string) => commerceDataSource.fetchProduct(id),
    onError: reportFailure,
  });

  return {
    selectedItem,
    selectItem: useCallback((id: string) => mutate(id, { onSuccess: setSelectedItem }), [mutate]),
    /** Forgets a press, too, whose piece is still on its way. */
    clearSelection: useCallback(() => {
      reset();
      setSelectedItem(undefined);
    }, [reset]),
  };
}
