import type { OrderChangedError } from '@/commerce/orders/orderParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';

/** Above all screens: what has changed can close the payment step, and with it the place for its own messages. */
export function showOrderChanges({ changes }: OrderChangedError): void {
  const parts = changes.map((part) => string(keys.checkout.orderParts[part])).join(', ');
  Notification.showToast(string(keys.errors.orderChanged, { parts }), {
    type: 'error',
    dismissable: true,
    duration: null,
  });
}
