import { isShippingAddressRefusal } from '@/commerce/payments/walletPayments';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { BillingRefusedError } from '@/state/cart/prepareOrder';
import { type PaymentError, type PaymentErrorStatuses, PaymentErrorTypes } from './types';

export const digitalError = (message: TranslationKey, status?: PaymentErrorStatuses): PaymentError => ({
  type: PaymentErrorTypes.DIGITAL,
  status,
  error: string(message),
});

/** The message for a failed payment: one about the address when that was the reason, else `otherwise`. */
export function failureMessage(
  error: unknown,
  otherwise: TranslationKey = keys.errors.paymentProcess,
): TranslationKey {
  if (error instanceof BillingRefusedError) return keys.errors.addressVerify;
  return isShippingAddressRefusal(error) ? keys.errors.addressIncorrect : otherwise;
}
