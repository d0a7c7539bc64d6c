import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';
import { isAllowed } from './isAllowed';

export const hasCameraPermission = (): Promise<boolean> =>
  permissions.check('camera').then(
    (status) => status === 'granted',
    () => false,
  );

export async function requestCameraPermission(): Promise<boolean> {
  try {
    const status = await permissions.check('camera');
    return isAllowed(status === 'denied' ? await permissions.request('camera') : status);
  } catch (error) {
    recordFailure(error);
    return false;
  }
}
