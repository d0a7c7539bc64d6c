import type { NormalizedStore } from '@/commerce/records/store';
import type { InStoreGeofence } from '@/platform/vendors/geofencing/types';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

const types = actionTypeGenerator('IN_STORE');

export const instoreActions = {
  getGeofence: types.async<InStoreGeofence | undefined>('GET_GEOFENCE'),
  getPermissions: types.async<string | undefined>('GET_PERMISSIONS'),
  /** A failure names the store that was asked for as `id`. */
  getStoreDetails: types.async<NormalizedStore>('GET_STORE_DETAILS'),
};
