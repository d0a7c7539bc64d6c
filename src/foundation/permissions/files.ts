import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { Notification } from '@/foundation/toast/Notification';
import { device, os } from '@/platform/device/device';
import { permissions } from '@/platform/permissions/permissions';
import type { Permission } from '@/platform/permissions/types';

/** From Android 13 on, pictures have a permission of their own. */
const MEDIA_PERMISSIONS_API_LEVEL = 33;

/** From Android 14 on, the system reports a screenshot without showing the app any picture. */
const SCREEN_CAPTURE_API_LEVEL = 34;

const obtain = async (permission: Permission) => (await permissions.request(permission)) === 'granted';

/** Android keeps both in one group, so the user sees one prompt. */
export const checkAndAskForReadExternalDataPermission = async (): Promise<boolean> =>
  os === 'ios' || ((await obtain('readStorage')) && obtain('writeStorage'));

/** From Android 13 on, the storage permissions are never granted, and opening a download needs none. */
export const checkPermissionForDownloads = async (): Promise<boolean> =>
  device.apiLevel >= MEDIA_PERMISSIONS_API_LEVEL || checkAndAskForReadExternalDataPermission();

export const screenshotsNeedPermission = (): boolean =>
  os === 'android' && device.apiLevel < SCREEN_CAPTURE_API_LEVEL;

/**
 * Whether the app will hear of screenshots. It prompts once per installation, as the shopper has asked for
 * nothing, and after a refusal says where to allow it.
 */
export async function checkPermissionForScreenshot(): Promise<boolean> {
  if (!screenshotsNeedPermission()) return true;

  const permission = device.apiLevel >= MEDIA_PERMISSIONS_API_LEVEL ? 'readMediaImages' : 'readStorage';
  const status = await permissions.check(permission);
  if (status === 'granted') return true;
  // A release does not declare it, so the settings have no switch for it.
  if (status === 'unavailable') return false;
  if (await getStorageValue(AsyncStorageKeys.ScreenshotPermissionAsked)) return false;
  await setStorageValue(AsyncStorageKeys.ScreenshotPermissionAsked, 'true');
  const isAllowed = await obtain(permission);
  if (!isAllowed) Notification.showToast(string(keys.pdp.screenshotShare.allowInSettings));
  return isAllowed;
}
