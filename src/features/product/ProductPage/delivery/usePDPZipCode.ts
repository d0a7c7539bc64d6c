import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';
import { useId, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { checkSDDAvailabilityForPDP, validateSddZipCode } from '@/commerce/delivery/sameDay';
import type { NormalizedProduct } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useReconnection } from '@/platform/network/useReconnection';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccountAddresses, getDefaultAddress, getIsLoggedIn } from '@/state/selectors/account';

export interface PDPZipCode {
  zipCode?: string;
  /** The master product as the backend answered it for the zip code. */
  masterZipCodeData?: NormalizedProduct;
  updateZipCode: (zipCode: string) => void;
  /** Rejects when the backend refuses the zip code. */
  updateMasterZipCodeData: (zipCode: string) => Promise<void>;
  /** The refused zip code that the page opened with, until the shopper has been told. */
  refusedZipCode: string;
  forgetRefusedZipCode: () => void;
}

const isOwnMaster = (product: NormalizedProduct) =>
  product.type?.master && !product.setProducts?.length && checkSDDAvailabilityForPDP(product);

/** The launch or the sign-in has begun to load the member's addresses. */
function useMissedAddresses(): void {
  const dispatch = useAppDispatch();
  const areMissing = useAppSelector(
    (state) => getIsLoggedIn(state) && !getAccountAddresses(state) && !state.account.data?.loading,
  );
  useReconnection(areMissing && featureEnabled(Features.SDD), () =>
    fetchSavedAddresses(dispatch).catch(recordFailure),
  );
}

/** The zip code for same-day delivery, and the master of the product on show as fetched for it. */
export function usePDPZipCode(
  loaded: NormalizedProduct,
  selected: NormalizedProduct,
  requestedInvalidZipCode: string,
): PDPZipCode {
  const client = useQueryClient();
  const pageId = useId();
  const [refusedZipCode, setRefusedZipCode] = useState(requestedInvalidZipCode);
  const [namedZipCode, updateZipCode] = useState(
    featureEnabled(Features.SDD) ? loaded.c_zipCodeForSDDOrNDD : undefined,
  );
  // Where the member lives, until the shopper names a place.
  const [ownZipCode, setOwnZipCode] = useState<string>();
  const zipCode = namedZipCode ?? ownZipCode;

  const masterId = selected.type?.variant ? selected.master?.id : selected.id;
  const queryKey = ['deliveryMaster', pageId, masterId];

  async function fetchMaster(id: string, askedZipCode?: string) {
    const master = await commerceDataSource.fetchProduct(id, askedZipCode);
    updateZipCode(master.c_zipCodeForSDDOrNDD);
    return master;
  }

  const { data: namedMaster } = useQuery({
    queryKey,
    queryFn:
      masterId && checkSDDAvailabilityForPDP(selected)
        ? () => fetchMaster(masterId, zipCode || selected.c_zipCodeForSDDOrNDD)
        : skipToken,
    initialData: loaded.id === masterId && isOwnMaster(loaded) ? loaded : undefined,
  });

  // After a start by a link the page is there before the member's address.
  const addressZipCode = useAppSelector((state) => getDefaultAddress(state)?.postalCode ?? '');
  useMissedAddresses();
  const isDue = namedMaster && !zipCode && validateSddZipCode(addressZipCode);
  const { data: ownMaster } = useQuery({
    queryKey: ['ownZipCode', pageId, masterId, addressZipCode],
    queryFn: isDue
      ? async () => {
          const master = await commerceDataSource.fetchProduct(namedMaster.id, addressZipCode);
          setOwnZipCode(master.c_zipCodeForSDDOrNDD);
          return master;
        }
      : skipToken,
  });
  const masterZipCodeData = namedZipCode || !ownMaster ? namedMaster : ownMaster;

  async function updateMasterZipCodeData(newZipCode: string) {
    if (masterZipCodeData) client.setQueryData(queryKey, await fetchMaster(masterZipCodeData.id, newZipCode));
  }

  return {
    zipCode,
    updateZipCode,
    masterZipCodeData,
    updateMasterZipCodeData,
    refusedZipCode,
    forgetRefusedZipCode: () => setRefusedZipCode(''),
  };
}
