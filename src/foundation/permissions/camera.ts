/*
 * Checks and asks for the camera, and turns a failure into false. The plain check takes only
 * "granted", while the request settles for "limited" as well.
 */
import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';
import { isAllowed } from './isAllowed';

export const hasCameraPermission = (): Promise<boolean> =>
  permissions.check('camera').then(
    (status) => status === 'granted',
    () => false,
  );

export async function requestCameraPermission(): Promise<boolean> {
  // An allowed camera ends at the check, so `request` is not called.
  try {
    // Also when it is called blocked: see `requestLocationPermission`.
    return isAllowed(await permissions.check('camera')) || isAllowed(await permissions.request('camera'));
  } catch (error) {
    recordFailure(error);
    return false;
  }
}
