/*
 * Keeps the simulated phone's permission answers in the browser's local storage, along with the
 * texts that its prompt and settings show. Both the prompt and the settings page write through
 * `rememberAnswer`, and every status is derived from what is stored and from the simulated system.
 */
import { os } from '@/platform/device/device';
import type { OS } from '@/platform/device/types';
import { scopedKey } from '@/platform/simulator/launchOptions';
import type { Permission, PermissionStatus } from './types';

interface Description {
  /** The permission's row in the settings. */
  name: string;
  /** Completes "Allow this app to ...?" */
  wish: string;
  /**
   * Left out when both systems have the permission.
   */
  onlyOn?: OS;
}

export const permissionTexts: Record<Permission, Description> = {
  location: { name: 'Location', wish: 'use your location' },
  locationAlways: {
    name: 'Background Location',
    wish: 'use your location even when you are not using the app',
  },
  camera: { name: 'Camera', wish: 'access the camera' },
  notifications: { name: 'Notifications', wish: 'send you notifications' },
  tracking: {
    name: 'Allow Tracking',
    wish: 'track your activity across other apps and websites',
    onlyOn: 'ios',
  },
  readStorage: { name: 'Read Files', wish: 'read files on this device', onlyOn: 'android' },
  writeStorage: { name: 'Save Files', wish: 'save files on this device', onlyOn: 'android' },
  readMediaImages: { name: 'Photos', wish: 'access photos on this device', onlyOn: 'android' },
};

const keyOf = (permission: Permission) => scopedKey(`permission:${permission}`);

export function rememberedStatus(permission: Permission): PermissionStatus {
  // Without `onlyOn` the system is compared with itself and passes. Tracking on Android compares
  // "ios" with "android" and is unavailable, whatever is stored.
  if ((permissionTexts[permission].onlyOn ?? os) !== os) return 'unavailable';
  const answer = localStorage.getItem(keyOf(permission));
  // No entry, or an unknown one, means that the question is still open, which is "denied".
  return answer === 'granted' || answer === 'blocked' ? answer : 'denied';
}

/**
 * A refusal is stored as "blocked" and not as "denied", so one "Don’t Allow" ends the prompts
 * until the settings change it.
 */
export function rememberAnswer(permission: Permission, isAllowed: boolean): void {
  localStorage.setItem(keyOf(permission), isAllowed ? 'granted' : 'blocked');
}
