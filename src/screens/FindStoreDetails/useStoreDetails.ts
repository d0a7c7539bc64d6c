import { useEffect, useMemo, useState } from 'react';
import type { NormalizedStore } from '@/commerce/records/store';
import type { CommerceDataSource } from '@/commerce/types';
import { coordinatesOf } from '@/features/stores/MapComponent';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import { location } from '@/platform/location/location';
import type { Coordinates } from '@/platform/location/types';
import { getDistance } from './getDistance';

/** The distance is in whole miles and nobody waits for it, so any recent position will do. */
const POSITION_OPTIONS = { timeout: 10_000, maximumAge: 300_000 };

/** The store, once it has loaded. Its distance follows when the device knows its position. */
export function useStoreDetails(
  dataSource: CommerceDataSource,
  storeId?: string,
): NormalizedStore | undefined {
  const [store, setStore] = useState<NormalizedStore>();
  const [position, setPosition] = useState<Coordinates>();

  useEffect(() => {
    if (storeId) return followRequest(dataSource.getStoreDetails(storeId), setStore, doNothing);
  }, [dataSource, storeId]);
  useEffect(() => followRequest(location.getCurrentPosition(POSITION_OPTIONS), setPosition, doNothing), []);

  return useMemo(() => {
    const place = store && coordinatesOf(store);
    return place && position ? { ...store, radius: getDistance(position, place) } : store;
  }, [store, position]);
}
