import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getStoreDetails } from '@/state/inStore/getStoreDetails';
import { getStoreId } from '@/state/selectors/inStore';

/** Loads each store whose geofence the shopper enters, which turns in-store mode on. */
export function useInStoreDetails(): void {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(getStoreId);

  useEffect(() => {
    if (storeId) getStoreDetails(dispatch, storeId).catch(logError);
  }, [dispatch, storeId]);
}
