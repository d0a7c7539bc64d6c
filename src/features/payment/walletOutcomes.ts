import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { type PaymentError, type PaymentErrorStatuses, PaymentErrorTypes } from './types';

/** A wallet's button stays busy for this long after the order, while the confirmation opens. */
export const CONFIRMATION_OPENING_MS = 1500;

export const digitalError = (message: TranslationKey, status?: PaymentErrorStatuses): PaymentError => ({
  type: PaymentErrorTypes.DIGITAL,
  status,
  error: string(message),
});

/** The message for a failed call: one about the address when that was the reason, else `otherwise`. */
export const failureMessage = (
  error: unknown,
  otherwise: TranslationKey = keys.errors.paymentProcess,
): TranslationKey => (isShippingAddressRefusal(error) ? keys.errors.addressIncorrect : otherwise);
