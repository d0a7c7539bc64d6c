/*
 * Tells of no changed icon, and has every change `unavailable`.
 */
import { unavailable } from '@/platform/vendors/unlinked';
import type { LauncherIcon } from './types';

export const launcherIcon: LauncherIcon = {
  getIcon: async () => undefined,
  setIcon: unavailable('Changing the app icon'),
};
