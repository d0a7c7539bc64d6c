import { os } from '@/platform/device/device';
import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';

export const checkIOSTrackingPermission = (): Promise<boolean> =>
  permissions.check('tracking').then(
    (status) => status === 'granted',
    () => false,
  );

/** Shows the prompt and moves on: the SDKs that care read the answer from the system. */
export function checkAndAskForIOSTracking(): void {
  if (os === 'ios') permissions.request('tracking').catch(recordFailure);
}
