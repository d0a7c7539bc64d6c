import { skipToken, useQuery } from '@tanstack/react-query';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getStoreDetails } from '@/state/inStore/getStoreDetails';
import { getStoreId } from '@/state/selectors/inStore';

/** Loads each store whose geofence the shopper enters, which turns in-store mode on. */
export function useInStoreDetails(): void {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(getStoreId);

  useQuery({
    queryKey: ['inStore', storeId],
    queryFn: storeId ? () => getStoreDetails(dispatch, storeId).then(() => null) : skipToken,
    notifyOnChangeProps: [],
  });
}
