import { device, os } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import type { Permission } from '@/platform/permissions/types';

/** From Android 13 on, pictures have a permission of their own. */
const MEDIA_PERMISSIONS_API_LEVEL = 33;

const obtain = async (permission: Permission) => (await permissions.request(permission)) === 'granted';

/** Android keeps both in one group, so the user sees one prompt. */
export const checkAndAskForReadExternalDataPermission = async (): Promise<boolean> =>
  os === 'ios' || ((await obtain('readStorage')) && obtain('writeStorage'));

/** From Android 13 on, the storage permissions are never granted, and opening a download needs none. */
export const checkPermissionForDownloads = async (): Promise<boolean> =>
  device.apiLevel >= MEDIA_PERMISSIONS_API_LEVEL || checkAndAskForReadExternalDataPermission();

export const checkPermissionForScreenshot = async (): Promise<boolean> =>
  os === 'ios' || obtain(device.apiLevel >= MEDIA_PERMISSIONS_API_LEVEL ? 'readMediaImages' : 'readStorage');
