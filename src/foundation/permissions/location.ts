import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';
import { asyncOpenSettings } from './asyncOpenSettings';
import { isAllowed } from './isAllowed';

export const hasLocationPermission = async (): Promise<boolean> =>
  isAllowed(await permissions.check('location'));

/** Asks for the location; once refused for good, by way of the system settings. */
export async function requestLocationPermission(): Promise<boolean> {
  try {
    const status = await permissions.check('location');
    if (isAllowed(status)) return true;
    if (status !== 'blocked') return isAllowed(await permissions.request('location'));
    await asyncOpenSettings();
    return await hasLocationPermission();
  } catch (error) {
    recordFailure(error);
    return false;
  }
}
