/*
 * Shows the drawn dialog, waits until it is closed with a handler, and then runs that handler.
 */
import { os } from '@/platform/device/device';
import { showDialog } from '@/platform/simulator/dialogs';
import { AlertDialog } from './AlertDialog';
import type { AlertButton, ShowAlert } from './types';

export const alert: ShowAlert = async (title, message, buttons, options) => {
  // An empty list counts as no list.
  const offered: AlertButton[] = buttons?.length ? buttons : [{ text: 'OK' }];
  const isDismissible = os === 'android' && options?.cancelable;

  const handler = await showDialog<(() => void) | undefined>((close) => (
    <AlertDialog
      title={title}
      message={message}
      buttons={offered.map((button) => ({ ...button, onPress: () => close(button.onPress) }))}
      onDismiss={isDismissible ? () => close(options.onDismiss) : undefined}
    />
  ));
  // Runs after the dialog's promise has settled. A button without onPress closes with undefined,
  // and nothing is called.
  handler?.();
};
