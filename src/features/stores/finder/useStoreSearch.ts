import { useState } from 'react';
import { type NormalizedStore, StoreTypes } from '@/commerce/records/store';
import type { FindStoreRouteData, FoundStore } from '@/features/stores/types';
import { logError } from '@/foundation/errors/logError';
import { useLatestRequest } from '@/foundation/hooks/useLatestRequest';
import { keys, string } from '@/foundation/i18n/i18n';
import { requestLocationPermission } from '@/foundation/permissions/location';
import { getLocationStores, getNearbyStores } from '@/state/bopis/findStores';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import type { FindStoreFields } from '@/state/types';
import { getAvailableStores } from './availability';

export interface StoreSearch {
  filters: FindStoreFields;
  isLoading?: boolean;
  hasFailed?: boolean;
  findResult?: FoundStore[];
}

const LISTED_TYPES: (string | undefined)[] = Object.values(StoreTypes);

const isListed = (store: NormalizedStore, isShop: boolean) =>
  LISTED_TYPES.includes(store.storetype) && !(isShop && store.disableFindIn && store.disablePickupIn);

/** The search that was started last. In shop mode each store tells its stock of the route's products. */
export function useStoreSearch(isShop: boolean, route: FindStoreRouteData) {
  const { dispatch, getState } = useAppStore();
  const [search, setSearch] = useState<StoreSearch>();
  const latestRequest = useLatestRequest();

  function keepListed(answer?: NormalizedStore[]) {
    const stores = answer?.filter((store) => isListed(store, isShop));
    const productIds = route.productVariantId ?? route.pickUpListId;
    return isShop && productIds && stores?.length
      ? getAvailableStores(stores, route.allProductIds ?? productIds)
      : stores;
  }

  function getData(filters: FindStoreFields, request: Promise<NormalizedStore[] | undefined>) {
    const outcome = request.then(keepListed).then(
      (findResult): StoreSearch => ({ filters, findResult }),
      (error: unknown) => {
        logError(error);
        return { filters, hasFailed: true };
      },
    );
    setSearch({ filters, isLoading: true });
    latestRequest.follow(outcome, setSearch);
  }

  function handleSearchStore(filters: FindStoreFields) {
    const query = { radius: Number(filters.radius), postalCode: filters.address.trim() };
    getData(filters, getNearbyStores(dispatch, isShop ? { ...query, onlyBOPIS: true } : query));
  }

  async function handleLocationSearch(radius: string) {
    if (!(await requestLocationPermission())) return;
    getData(
      { radius, address: string(keys.stores.yourLocation) },
      getLocationStores(dispatch, { radius }, getCustomerId(getState())),
    );
  }

  return { search, handleSearchStore, handleLocationSearch };
}
