/*
 * Runs store searches and hands out the latest one with its filters and read state. A start puts a
 * Search, which carries its own fetching function, into state; its new number changes the query
 * key, and that makes useQuery call the function. The answer is then narrowed to listed stores
 * and, in shop mode, given stock. Both steps share one query, so a failure in either becomes the
 * error of the search.
 */
import { useQuery } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { type NormalizedStore, StoreTypes } from '@/commerce/records/store';
import type { Read } from '@/components/ReadState/ReadState';
import type { FindStoreRouteData, FoundStore } from '@/features/stores/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { requestLocationPermission } from '@/foundation/permissions/location';
import { location } from '@/platform/location/location';
import { getLocationStores, getNearbyStores } from '@/state/bopis/findStores';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import type { FindStoreFields } from '@/state/types';
import { getAvailableStores } from './availability';

export interface StoreSearch {
  filters: FindStoreFields;
  read: Read<FoundStore[]>;
}

interface Search {
  /**
   * Part of the query key, so the same filters searched twice are two queries and an earlier
   * answer is not shown for a later search. It is set together with find, which the key leaves
   * out.
   */
  number: number;
  filters: FindStoreFields;
  find: () => Promise<NormalizedStore[] | undefined>;
  /** For a press of "Try again", where that does more than to search again. */
  retry?: () => unknown;
}

/**
 * Widened to optional strings so that includes accepts a store type that is missing or unknown;
 * such a store is then left out.
 */
const LISTED_TYPES: (string | undefined)[] = Object.values(StoreTypes);

/**
 * Shop mode drops a store only when both flags are set; one with just disablePickupIn stays in the
 * list.
 */
const isListed = (store: NormalizedStore, isShop: boolean) =>
  LISTED_TYPES.includes(store.storetype) && !(isShop && store.disableFindIn && store.disablePickupIn);

/** The search that was started last. In shop mode each store tells its stock of the route's products. */
export function useStoreSearch(isShop: boolean, route: FindStoreRouteData) {
  const { dispatch, getState } = useAppStore();
  const finderId = useId();
  const [search, setSearch] = useState<Search>();

  const { data, error, refetch, isFetching } = useQuery({
    queryKey: ['storeSearch', finderId, search?.number],
    // The query function must not resolve to undefined, so an answer without stores becomes an
    // empty list, which counts as a finished search with no result.
    queryFn: async () => withStock((await search?.find()) ?? []),
    enabled: search !== undefined,
  });

  function withStock(answer: NormalizedStore[]): FoundStore[] | Promise<FoundStore[]> {
    const stores = answer.filter((store) => isListed(store, isShop));
    // These ids decide whether stock is asked for at all. When it is, allProductIds goes first in
    // the request if the route has it. With no stores left after the filter the request is
    // skipped.
    const productIds = route.productVariantId ?? route.pickUpListId;
    return isShop && productIds && stores.length > 0
      ? getAvailableStores(stores, route.allProductIds ?? productIds)
      : stores;
  }

  // The updater form counts on from the last search even when a location search starts after an
  // await: the first gets 1, the next 2.
  const start = (filters: FindStoreFields, find: Search['find'], retry?: Search['retry']) =>
    setSearch((last) => ({ number: (last?.number ?? 0) + 1, filters, find, retry }));

  function handleSearchStore(filters: FindStoreFields) {
    // The form hands over text as it was typed, so a radius of '25' becomes 25 and blanks around
    // the address go here.
    const query = { radius: Number(filters.radius), postalCode: filters.address.trim() };
    start(filters, () => getNearbyStores(dispatch, isShop ? { ...query, onlyBOPIS: true } : query));
  }

  async function handleLocationSearch(radius: string) {
    // A refusal ends it before start, so the previous search and its result stay as they were.
    if (!(await requestLocationPermission())) return;
    await location.askToSwitchOn();
    start(
      { radius, address: string(keys.stores.yourLocation) },
      () => getLocationStores(dispatch, { radius }, getCustomerId(getState())),
      () => handleLocationSearch(radius),
    );
  }

  // Where a search brings its own retry, that replaces refetch: a location search asks for
  // permission again and starts under a new number, while an address search repeats the same
  // query.
  return {
    search: search && { filters: search.filters, read: { data, error, refetch: search.retry ?? refetch } },
    isLoading: isFetching,
    handleSearchStore,
    handleLocationSearch,
  };
}
