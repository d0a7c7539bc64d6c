import { useEffect, useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedStore } from '@/commerce/records/store';
import { doNothing } from '@/foundation/utils/noop';

/** The store, once it has loaded. The instructions stand without it, so a failure is passed over. */
export function usePickUpStore(storeId: string | undefined): NormalizedStore | undefined {
  const [store, setStore] = useState<NormalizedStore>();

  useEffect(() => {
    if (!storeId) return;
    let isCurrent = true;
    commerceDataSource.getStoreDetails(storeId).then((found) => isCurrent && setStore(found), doNothing);
    return () => {
      isCurrent = false;
    };
  }, [storeId]);

  return store;
}
