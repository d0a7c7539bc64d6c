/*
 * Works out what a cart still costs once its gift card payments are taken off. Payments are
 * filtered by method, summed as decimals and subtracted from the total.
 */
import { Decimal } from 'decimal.js';
import type { NormalizedCart } from '@/commerce/records/cart';
import { type NormalizedPayment, PaymentInstruments } from '@/commerce/records/payment';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import type { Currency } from '@/foundation/money/types';

export const isGiftCardPayment = ({ paymentMethodId }: NormalizedPayment) =>
  paymentMethodId === PaymentInstruments.GIFT_CERTIFICATE;

/**
 * The leading 0 gives Decimal.sum an argument when the cart has no gift cards.
 */
export const giftCardsTotal = ({ payments }: Pick<NormalizedCart, 'payments'>): Decimal =>
  Decimal.sum(0, ...payments.filter(isGiftCardPayment).map(({ amount }) => amount?.value ?? 0));

/** The total less the gift cards, whatever other payments the cart holds. */
export function amountDue(cart: Pick<NormalizedCart, 'payments' | 'total' | 'currency'> | null): Currency {
  const due = cart?.total?.value.minus(giftCardsTotal(cart)) ?? 0;
  // Gift cards of 25 on a total of 20 leave 0, not -5; a missing cart or total also gives 0.
  return makeCurrency({ value: Decimal.max(0, due), currencyCode: cart?.currency ?? defaultCurrency });
}
