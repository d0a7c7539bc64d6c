import { compact } from 'es-toolkit/array/compact';
import { checkAvailabilityKlarnaPayment } from '@/commerce/payments/klarna';
import { PaymentInstruments } from '@/commerce/records/payment';
import { brandRules } from '@/foundation/brand/brandRules';
import { isIos } from '@/foundation/utils/os';
import { getAvailablePayments, getCart, getIsCartBopisOnly, getPaymentGitCard } from '@/state/selectors/cart';
import type { AppState } from '@/state/types';

export function getKlarnaPaymentIsAvailable(state: AppState): boolean {
  const settings = getAvailablePayments(state);
  return checkAvailabilityKlarnaPayment(
    settings?.klarna,
    settings?.klarnaSettings,
    getCart(state) ?? undefined,
    true,
  );
}

/** The ways to pay that the step offers beside a card, in their order. */
export function getAdditionalPaymentMethods(state: AppState): PaymentInstruments[] {
  // Each of them pays the whole total, so none goes together with a gift card.
  if (getPaymentGitCard(state)) return [];
  const settings = getAvailablePayments(state);
  return compact([
    brandRules.hasApplePayInCheckout && isIos && settings?.applePay && PaymentInstruments.APPLE_PAY,
    settings?.payPal && !getIsCartBopisOnly(state) && PaymentInstruments.PAYPAL,
    getKlarnaPaymentIsAvailable(state) && PaymentInstruments.KLARNA,
  ]);
}
