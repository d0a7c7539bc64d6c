/*
 * Combines real location permissions with simulated tracking: locations arrive as vendor events,
 * and a single track finds no geofences unless an answer is staged.
 */
import { noop } from 'es-toolkit/function/noop';
import { os } from '@/platform/device/device';
import { onVendorEvent, recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { getPermissionsStatus, requestPermissions } from './geofencingPermissions';
import type { GeofencingPermission, GeofencingSdk } from './types';

/** On iOS the SDK hears only of a change, and answers nothing where there is none. */
async function request(background: boolean): Promise<GeofencingPermission> {
  // Must be read before asking, or there is nothing to compare with.
  const before = await getPermissionsStatus();
  const status = await requestPermissions(background);
  // If foreground access was already granted and stays so, iOS callers wait forever, while Android
  // callers get `GRANTED_FOREGROUND`.
  return os === 'ios' && status === before ? new Promise(noop) : status;
}

export const geofencing = recordingSdk<GeofencingSdk>('geofencing', {
  isAvailable: true,
  getPermissionsStatus,
  requestPermissions: request,
  setUserId() {},
  setMetadata() {},
  trackOnce: async () => vendorAnswer('geofencing', 'trackOnce', { user: { geofences: [] } }),
  startTrackingResponsive() {},
  stopTracking() {},
  onLocation: (listener) => onVendorEvent('geofencing', 'location', listener),
});
