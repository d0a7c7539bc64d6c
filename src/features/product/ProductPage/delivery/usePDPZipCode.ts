import { useEffect, useEffectEvent, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { checkSDDAvailabilityForPDP } from '@/commerce/delivery/sameDay';
import type { NormalizedProduct } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useLatestRequest } from '@/foundation/hooks/useLatestRequest';
import { doNothing } from '@/foundation/utils/noop';

export interface PDPZipCode {
  zipCode?: string;
  /** The master product as the backend answered it for the zip code. */
  masterZipCodeData?: NormalizedProduct;
  updateZipCode: (zipCode: string) => void;
  /** Rejects when the backend refuses the zip code. */
  updateMasterZipCodeData: (zipCode: string) => Promise<void>;
}

const isOwnMaster = (product: NormalizedProduct) =>
  product.type?.master && !product.setProducts?.length && checkSDDAvailabilityForPDP(product);

/** The zip code for same-day delivery, and the master of the product on show as fetched for it. */
export function usePDPZipCode(loaded: NormalizedProduct, selected: NormalizedProduct): PDPZipCode {
  const [masterZipCodeData, setMasterZipCodeData] = useState(isOwnMaster(loaded) ? loaded : undefined);
  const [zipCode, updateZipCode] = useState(
    featureEnabled(Features.SDD) ? loaded.c_zipCodeForSDDOrNDD : undefined,
  );
  const latestRequest = useLatestRequest();

  async function fetchMaster(id: string, askedZipCode?: string) {
    const request = commerceDataSource.fetchProduct(id, askedZipCode);
    latestRequest.follow(
      request,
      (master) => {
        setMasterZipCodeData(master);
        updateZipCode(master.c_zipCodeForSDDOrNDD);
      },
      doNothing,
    );
    await request;
  }

  const followProduct = useEffectEvent((product: NormalizedProduct) => {
    const { id, c_zipCodeForSDDOrNDD: ownZipCode } = product;
    const isHeld = id === masterZipCodeData?.id && ownZipCode === masterZipCodeData.c_zipCodeForSDDOrNDD;
    const masterId = product.type?.variant ? product.master?.id : id;
    if (isHeld || !masterId || !checkSDDAvailabilityForPDP(product)) return;
    fetchMaster(masterId, zipCode || ownZipCode).catch(doNothing);
  });
  useEffect(() => followProduct(selected), [selected]);

  const updateMasterZipCodeData = async (newZipCode: string) => {
    if (masterZipCodeData) await fetchMaster(masterZipCodeData.id, newZipCode);
  };

  return { masterZipCodeData, updateMasterZipCodeData, updateZipCode, zipCode };
}
