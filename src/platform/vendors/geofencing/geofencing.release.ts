import { ignored, silent, unavailable } from '@/platform/vendors/unlinked';
import { getPermissionsStatus, requestPermissions } from './geofencingPermissions';
import type { GeofencingSdk } from './types';

export const geofencing: GeofencingSdk = {
  isAvailable: false,
  // The store search needs the same permission, so asking for it works without the SDK.
  getPermissionsStatus,
  requestPermissions,
  setUserId: ignored,
  setMetadata: ignored,
  trackOnce: unavailable('Geofencing'),
  startTrackingResponsive: ignored,
  stopTracking: ignored,
  onLocation: silent,
};
