import { keys, string } from '@/foundation/i18n/i18n';
import { Navigation } from '@/platform/navigation/Navigation';
import { presentToast } from './presentToast';
import { ToastId, type ToastOptions } from './types';

/** Tells the shopper that there is no connection: once, however many requests one outage fails. */
export async function presentOfflineToast(
  options: Pick<ToastOptions, 'duration' | 'dismissable'> = {},
): Promise<void> {
  const id = ToastId.Offline;
  if (Navigation.isVisible(id)) return Navigation.updateProps(id, options);
  await presentToast(string(keys.errors.appOffline.network), { id, type: 'error', ...options });
}
