/*
 * Shows a message in a transparent overlay that lets touches outside it through. The component is
 * looked up by name, so registerToast must have run before.
 */
import { Navigation } from '@/platform/navigation/Navigation';
import type { ToastOptions } from './types';

export const TOAST_COMPONENT_NAME = 'TOAST_COMPONENT_NAME';

/** Opens a toast's overlay. Screens call `Notification.showToast`, which also handles a failure. */
export async function presentToast(message: string, { id, ...options }: ToastOptions = {}): Promise<void> {
  // The id becomes the overlay's component id, by which presentOfflineToast finds a visible toast.
  await Navigation.showOverlay({
    component: {
      name: TOAST_COMPONENT_NAME,
      id,
      passProps: { ...options, children: message, isToast: true },
      options: {
        layout: { componentBackgroundColor: 'transparent' },
        overlay: { interceptTouchOutside: false },
      },
    },
  });
}
