import type { StoreEventItem } from '@/commerce/records/store';
import type { AppState } from '@/state/types';
import { NO_ITEMS } from './noItems';

/** The geofencing service pads store ids with zeros. */
export const toStoreId = (externalId: string | undefined) => externalId?.replace(/^0+/, '');

export const getGeofence = (state: AppState) => state.inStore.data;
export const getStoreId = (state: AppState) => toStoreId(getGeofence(state)?.externalId);
export const getCurrentStoreDetails = (state: AppState) => state.inStore.storeDetails.value;

export const getPermissionStatus = ({ inStore: { permissionStatus } }: AppState) =>
  typeof permissionStatus === 'string' ? undefined : permissionStatus.value;

export const getInStoreStatus = (state: AppState) =>
  Boolean(getGeofence(state)?.tag && getCurrentStoreDetails(state)?.id);

export const getCurrentStoreEvents = (state: AppState): StoreEventItem[] =>
  getCurrentStoreDetails(state)?.storeEvent?.items ?? NO_ITEMS;
