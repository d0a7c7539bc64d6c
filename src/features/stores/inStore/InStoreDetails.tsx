import { useQuery } from '@tanstack/react-query';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getStoreDetails } from '@/state/inStore/getStoreDetails';
import { getStoreId } from '@/state/selectors/inStore';

function DetailsOf({ storeId }: { storeId: string }) {
  const dispatch = useAppDispatch();
  useQuery({
    queryKey: ['inStore', storeId],
    queryFn: () => getStoreDetails(dispatch, storeId).then(() => null),
    notifyOnChangeProps: [],
  });
  return null;
}

/** Loads each store whose geofence the shopper enters, which turns in-store mode on. Draws nothing. */
export function InStoreDetails() {
  const storeId = useAppSelector(getStoreId);
  return storeId ? <DetailsOf storeId={storeId} /> : null;
}
