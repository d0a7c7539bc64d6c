import { useCallback, useEffect, useMemo, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { logError } from '@/foundation/errors/logError';
import { useLatestRequest } from '@/foundation/hooks/useLatestRequest';
import { followRequest } from '@/foundation/utils/followRequest';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { type FilterLabel, filterProducts, getPossibleFilters } from './divisionFilters';

interface Load {
  customerId: string;
  /** None when the load failed. */
  items?: NormalizedProduct[];
}

/** The member's purchases, newest first, under the chosen filter. A guest has none. */
export function useWardrobeItems() {
  const customerId = useAppSelector(getCustomerId);
  const [lastLoad, setLastLoad] = useState<Load>();
  const [selectedFilter, setSelectedFilter] = useState<FilterLabel>('All');

  useEffect(() => {
    if (!customerId) return;
    const request = commerceDataSource.fetchWardrobeItems(customerId).catch((error) => void logError(error));
    return followRequest(request, (items) => setLastLoad({ customerId, items }));
  }, [customerId]);

  const load = lastLoad?.customerId === customerId ? lastLoad : undefined;
  const allItems = load?.items;
  return {
    wardrobeItems: useMemo(() => filterProducts(allItems ?? [], selectedFilter), [allItems, selectedFilter]),
    filterOptions: getPossibleFilters(allItems ?? []),
    selectedFilter,
    setSelectedFilter,
    loadingWardrobeItems: Boolean(customerId) && !load,
    hasFailed: load !== undefined && !allItems,
  };
}

/** The piece whose page is shown. The list knows too little of a piece, so choosing one fetches it whole. */
export function useSelectedItem() {
  const customerId = useAppSelector(getCustomerId);
  const [selectedItem, setSelectedItem] = useState<NormalizedProduct>();
  const latestRequest = useLatestRequest();

  const selectItem = useCallback(
    (id: string) => latestRequest.follow(commerceDataSource.fetchProduct(id), setSelectedItem),
    [latestRequest],
  );

  const clearSelection = useCallback(() => {
    latestRequest.drop();
    setSelectedItem(undefined);
  }, [latestRequest]);

  // A piece does not stay on show for the next shopper.
  useEffect(() => (customerId ? clearSelection : undefined), [customerId, clearSelection]);

  return { selectedItem, selectItem, clearSelection };
}
