import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { isIos } from '@/foundation/utils/os';
import { permissions } from '@/platform/permissions/permissions';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import type { GeofencingPermission } from '@/platform/vendors/geofencing/types';

type LocationPermission = GeofencingPermission | 'GRANTED_FOREGROUND_BLOCKED_BACKGROUND';

async function requestBackgroundPermission(): Promise<LocationPermission> {
  const isBlocked = isIos && (await permissions.check('locationAlways')) === 'blocked';
  if (!isBlocked) return geofencing.requestPermissions(true);

  // No prompt will show, but the SDK still learns what it may do.
  geofencing.requestPermissions(true).catch(logError);
  return 'GRANTED_FOREGROUND_BLOCKED_BACKGROUND';
}

/** Who follows the shopper while the app is closed: the main brand, where the SDK does it. */
export const tracksInBackground = brandRules.tracksInBackground && geofencing.isAvailable;

/** Asks for the location while the app is in use and then, where it is followed, at all times. Never rejects. */
export async function getPermissions(): Promise<LocationPermission | undefined> {
  try {
    let status = await geofencing.getPermissionsStatus();
    if (status === 'UNKNOWN' || status === 'NOT_DETERMINED')
      status = await geofencing.requestPermissions(false);
    if (status !== 'GRANTED_FOREGROUND') return status;
    return tracksInBackground ? await requestBackgroundPermission() : undefined;
  } catch (error) {
    logError(error);
    return undefined;
  }
}
