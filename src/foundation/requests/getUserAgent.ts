import { device, os } from '@/platform/device/device';

/** How the app names itself to the commerce backend. */
export const getUserAgent = (): string =>
  `App ${device.bundleId} v${device.appVersion} (${os}/${device.osVersion})`;
