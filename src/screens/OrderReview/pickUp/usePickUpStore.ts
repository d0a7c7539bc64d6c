import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedStore } from '@/commerce/records/store';
import { followRequest } from '@/foundation/utils/followRequest';
import { recordFailure } from '@/platform/failures/recordFailure';

/** The store, once it has loaded. The instructions stand without it, so a failure is passed over. */
export function usePickUpStore(storeId: string | undefined): NormalizedStore | undefined {
  const [store, setStore] = useState<NormalizedStore>();

  useEffect(() => {
    if (!storeId) return;
    return followRequest(commerceDataSource.getStoreDetails(storeId), setStore, recordFailure);
  }, [storeId]);

  return store;
}
