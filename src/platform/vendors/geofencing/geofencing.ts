import { onVendorEvent, recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { getPermissionsStatus, requestPermissions } from './geofencingPermissions';
import type { GeofencingSdk } from './types';

export const geofencing = recordingSdk<GeofencingSdk>('geofencing', {
  isAvailable: true,
  getPermissionsStatus,
  requestPermissions,
  setUserId() {},
  setMetadata() {},
  trackOnce: async () => vendorAnswer('geofencing', 'trackOnce', { user: { geofences: [] } }),
  startTrackingResponsive() {},
  stopTracking() {},
  onLocation: (listener) => onVendorEvent('geofencing', 'location', listener),
});
