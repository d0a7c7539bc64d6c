/*
 * Tells which store the shopper is in, from the geofence and the separately loaded store details.
 */
import type { AppState } from '@/state/types';

/** The geofencing service pads store ids with zeros. */
export const toStoreId = (externalId: string | undefined) => externalId?.replace(/^0+/, '');

export const getGeofence = (state: AppState) => state.inStore.data;
/**
 * An external id of '0042' gives '42'; without a geofence there is none.
 */
export const getStoreId = (state: AppState) => toStoreId(getGeofence(state)?.externalId);
export const getCurrentStoreDetails = (state: AppState) => state.inStore.storeDetails.value;

/**
 * A geofence alone is not enough: the store details must have arrived too.
 */
export const getInStoreStatus = (state: AppState) =>
  Boolean(getGeofence(state)?.tag && getCurrentStoreDetails(state)?.id);
