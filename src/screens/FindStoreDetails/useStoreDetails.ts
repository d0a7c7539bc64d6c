import { useQuery } from '@tanstack/react-query';
import type { NormalizedStore } from '@/commerce/records/store';
import type { CommerceDataSource } from '@/commerce/types';
import { coordinatesOf } from '@/features/stores/MapComponent';
import { location } from '@/platform/location/location';
import { getDistance } from './getDistance';

/** The distance is in whole miles and nobody waits for it, so any recent position will do. */
const POSITION_OPTIONS = { timeout: 10_000, maximumAge: 300_000 };

export const useStoreDetails = (dataSource: CommerceDataSource, storeId: string) =>
  useQuery({ queryKey: ['store', storeId], queryFn: () => dataSource.getStoreDetails(storeId) });

/** Adds the store's distance once the device knows its position. */
export function useStoreWithDistance(store: NormalizedStore): NormalizedStore {
  const { data: position } = useQuery({
    queryKey: ['position'],
    queryFn: () => location.getCurrentPosition(POSITION_OPTIONS),
  });
  const place = coordinatesOf(store);
  return place && position ? { ...store, radius: getDistance(position, place) } : store;
}
