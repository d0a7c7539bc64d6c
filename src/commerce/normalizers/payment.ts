/*
 * Turns a wire payment instrument into the app's payment record, taking the common members from
 * the shared `instrument` normalizer and moving the PayPal and AfterPay attributes to their own
 * names.
 */
import type { NormalizedPayment } from '@/commerce/records/payment';
import type { PaymentInstrumentDocument } from '@/commerce/wire/payment';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { instrument } from './base/payments';

/**
 * The spread comes first, so a member set below it replaces one of the same name from
 * `instrument`.
 */
export function payment(document: PaymentInstrumentDocument): NormalizedPayment {
  return {
    ...instrument(document),
    amount: makeCurrency({ value: document.amount, currencyCode: document.currency }),
    payPalMerchantURL: document.c_paypalMerchUrl,
    payPalRequestID: document.c_paypalRequestID,
    payPalToken: document.c_paypalToken,
    payPalTransactionId: document.c_paypalTransactionID,
    afterPayCheckoutURL: document.c_afterPayRedirectUrl,
    afterPayToken: document.c_afterPayToken,
    passwordDigest: document.c_cybersourcePasswordDigest,
  };
}
