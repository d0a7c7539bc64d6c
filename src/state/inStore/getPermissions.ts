import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { isIos } from '@/foundation/utils/os';
import { sleep } from '@/foundation/utils/sleep';
import { appState } from '@/platform/appState/appState';
import { permissions } from '@/platform/permissions/permissions';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import type { GeofencingPermission } from '@/platform/vendors/geofencing/types';

type LocationPermission = GeofencingPermission | 'GRANTED_FOREGROUND_BLOCKED_BACKGROUND';

const PROMPT_SHOWS_WITHIN_MS = 1000;

/** A prompt takes the app out of front. Once that is over, or none has come, the SDK may have nothing to answer. */
async function statusAfterPrompt(): Promise<GeofencingPermission> {
  do await sleep(PROMPT_SHOWS_WITHIN_MS);
  while (appState.current() !== 'active');
  return geofencing.getPermissionsStatus();
}

const request = (background: boolean): Promise<GeofencingPermission> =>
  Promise.race([geofencing.requestPermissions(background), statusAfterPrompt()]);

async function requestBackgroundPermission(): Promise<LocationPermission> {
  const isBlocked = isIos && (await permissions.check('locationAlways')) === 'blocked';
  if (!isBlocked) return request(true);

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
    if (status === 'UNKNOWN' || status === 'NOT_DETERMINED') status = await request(false);
    if (status !== 'GRANTED_FOREGROUND') return status;
    return tracksInBackground ? await requestBackgroundPermission() : undefined;
  } catch (error) {
    logError(error);
    return undefined;
  }
}
