import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { TotalChangedError } from '@/state/cart/placeOrder';
import { type PaymentError, type PaymentErrorStatuses, PaymentErrorTypes } from './types';

/** A wallet's button stays busy for this long after the order, while the confirmation opens. */
export const CONFIRMATION_OPENING_MS = 1500;

export const digitalError = (message: TranslationKey, status?: PaymentErrorStatuses): PaymentError => ({
  type: PaymentErrorTypes.DIGITAL,
  status,
  error: string(message),
});

/** The message for a failed payment: one about the total or the address when that was the reason, else `otherwise`. */
export function failureMessage(
  error: unknown,
  otherwise: TranslationKey = keys.errors.paymentProcess,
): TranslationKey {
  if (error instanceof TotalChangedError) return keys.errors.totalChanged;
  return isShippingAddressRefusal(error) ? keys.errors.addressIncorrect : otherwise;
}
