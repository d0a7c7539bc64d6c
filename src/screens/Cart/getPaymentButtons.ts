/*
 * Decides which payment method stands at each place of the payment bar, from the payment switches,
 * the cart's pick-up state, a gift card and the app's configuration. Reselect keeps the last
 * result, so the array stays the same one until an input changes.
 */
import { createSelector } from 'reselect';
import { checkAvailabilityKlarnaPayment } from '@/commerce/payments/klarna';
import { PaymentMethods } from '@/commerce/payments/types';
import { isIos } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import {
  getAvailablePayments,
  getCart,
  getCartHasBopis,
  getIsCartBopisOnly,
  getPaymentGitCard,
} from '@/state/selectors/cart';

/**
 * Empty holds the place of a method that is not offered, so the others never shift: with only
 * PayPal available the result is Empty, PayPal, Empty, Checkout.
 */
const { ApplePay, PayPal, Klarna, Checkout, Empty } = PaymentMethods;

/** The payment bar's four places. */
export const getPaymentButtons = createSelector(
  [getAvailablePayments, getCart, getCartHasBopis, getIsCartBopisOnly, getPaymentGitCard],
  (switches, cart, hasPickUp, isPickUpOnly, giftCard): PaymentMethods[] => [
    isIos && switches?.applePay && !hasPickUp ? ApplePay : Empty,
    switches?.payPalExpress && !isPickUpOnly && !giftCard ? PayPal : Empty,
    env.app.klarnaExpress &&
    checkAvailabilityKlarnaPayment(switches?.klarnaExpress, switches?.klarnaSettings, cart ?? undefined)
      ? Klarna
      : Empty,
    Checkout,
  ],
);
