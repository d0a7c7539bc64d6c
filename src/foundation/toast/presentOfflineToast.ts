import { keys, string } from '@/foundation/i18n/i18n';
import { Navigation } from '@/platform/navigation/Navigation';
import { presentToast } from './presentToast';
import type { ToastOptions } from './types';

const OFFLINE_TOAST_ID = 'OFFLINE_TOAST';

/** Tells the shopper that there is no connection: once, however many requests one outage fails. */
export async function presentOfflineToast(
  options: Pick<ToastOptions, 'duration' | 'dismissable'> = {},
): Promise<void> {
  if (Navigation.isVisible(OFFLINE_TOAST_ID)) return Navigation.updateProps(OFFLINE_TOAST_ID, options);
  await presentToast(string(keys.errors.appOffline.network), { type: 'error', ...options }, OFFLINE_TOAST_ID);
}
