import type { Dispatch } from 'redux';
import { storeLocatorEngagementAnalyticsEvent } from '@/analytics/events/stores';
import { commerceDataSource } from '@/commerce/dataSource';
import { PRESSED_POSITION } from '@/commerce/delivery/getZipCodeByCurrentCoords';
import type { StoreQuery } from '@/commerce/types';
import { location } from '@/platform/location/location';
import { asyncAction } from '@/state/async/asyncAction';
import { bopisActions } from './bopisActions';

/** Gives nothing when the query names no place. */
export function getNearbyStores(dispatch: Dispatch, query: StoreQuery) {
  return asyncAction(commerceDataSource.getStores(query), bopisActions.findStore, dispatch);
}

/** Searches around the device. Without a position it fails, and the stores found before stay. */
export async function getLocationStores(dispatch: Dispatch, query: StoreQuery, customerId?: string) {
  const { latitude, longitude } = await location.getCurrentPosition(PRESSED_POSITION);
  const search = getNearbyStores(dispatch, { lat: latitude, long: longitude, ...query });
  void storeLocatorEngagementAnalyticsEvent(search, latitude, longitude, customerId);
  return search;
}
