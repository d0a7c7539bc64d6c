/*
 * Changes no icon, but keeps the chosen name in storage, where `getIcon` finds it after a reload.
 */
import { storage } from '@/platform/storage/storage';
import { recordingSdk } from '@/platform/vendors/recording';
import type { LauncherIcon } from './types';

const KEY = 'sandbox.launcherIcon';

export const launcherIcon = recordingSdk<LauncherIcon>('appIcon', {
  getIcon: async () => (await storage.getItem(KEY)) ?? undefined,
  setIcon: (name) => storage.setItem(KEY, name),
});
