import { capitalize } from 'es-toolkit/string/capitalize';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/device/device';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import type { LauncherIcon } from './types';

// Importing it throws where its native half is missing.
const library = () => import('expo-alternate-app-icons');

let cancelWaitingChange: Unsubscribe | undefined;

/**
 * Android changes the icon by disabling the launcher entry that the app runs under, and then closes the app.
 * A second change before that would leave two entries. So only the last choice is made, once the shopper has left with
 * nothing to be finished.
 */
function changeOnLeaving(change: () => Promise<unknown>): void {
  cancelWaitingChange?.();
  cancelWaitingChange = appState.onChange((status) => {
    if (status !== 'background' || Navigation.mustBeFinished()) return;
    cancelWaitingChange?.();
    change().catch(recordFailure);
  });
}

/** The native projects know the icons by capitalised names. */
const systemIcon: LauncherIcon = {
  getIcon: async () => (await library()).getAppIconName()?.toLowerCase(),

  async setIcon(name) {
    const { setAlternateAppIcon } = await library();
    const change = () => setAlternateAppIcon(capitalize(name));
    if (os === 'android') changeOnLeaving(change);
    else await change();
  },
};

/** Expo Go keeps its own icon. */
const expoGoIcon: LauncherIcon = { getIcon: async () => undefined, setIcon: async () => {} };

export const launcherIcon: LauncherIcon = isExpoGo ? expoGoIcon : systemIcon;
