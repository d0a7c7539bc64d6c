import type { OrderChangedError } from '@/commerce/orders/orderParts';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';

/** Above all screens: what keeps the order back can close the payment step, and with it the place for its messages. */
export const showAboveAll = (message: string) =>
  Notification.showToast(message, { type: 'error', dismissable: true, duration: null });

export const showOrderChanges = ({ changes }: OrderChangedError) =>
  showAboveAll(
    string(keys.errors.orderChanged, {
      parts: changes.map((part) => string(keys.checkout.orderParts[part])).join(', '),
    }),
  );
