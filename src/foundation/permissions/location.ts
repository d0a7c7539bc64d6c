import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';
import { asyncOpenSettings } from './asyncOpenSettings';
import { isAllowed } from './isAllowed';

export const hasLocationPermission = async (): Promise<boolean> =>
  isAllowed(await permissions.check('location'));

/**
 * Asks for the location; once refused for good, by way of the system settings. Android also calls blocked what it would
 * still ask for: after a prompt was swiped away, or on a phone set up from a backup. So it is always asked first, which
 * shows nothing where the refusal is final.
 */
export async function requestLocationPermission(): Promise<boolean> {
  try {
    const status = await permissions.check('location');
    if (isAllowed(status)) return true;
    const answer = await permissions.request('location');
    if (status !== 'blocked' || answer !== 'blocked') return isAllowed(answer);
    await asyncOpenSettings();
    return await hasLocationPermission();
  } catch (error) {
    recordFailure(error);
    return false;
  }
}
