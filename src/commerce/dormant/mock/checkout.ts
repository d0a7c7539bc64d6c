/*
 * Holds the fixed choices of the mock checkout: shipping methods, cards and promotions. The
 * promotion that is not valid has no value, so code that takes promotions off a total must expect
 * it to be missing.
 */
import { money } from '@/commerce/mock/fixtures/money';
import type { CartPromo } from '@/commerce/records/cart';
import type { ApplicablePayment } from '@/commerce/records/payment';
import type { ShippingMethodRecord } from '@/commerce/records/shipment';

export const DefaultShippingMethod: ShippingMethodRecord = {
  id: 'ground',
  name: 'Ground',
  price: money('0.99'),
  shippingPromotions: [],
};

/**
 * The first entry is the very object exported as the default, so changing one changes the other.
 */
export const ShippingMethods: ShippingMethodRecord[] = [
  DefaultShippingMethod,
  { id: 'two-day', name: 'Two Day', price: money('10.99'), shippingPromotions: [] },
];

/**
 * The id serves as the card type too, and each method offers exactly one card.
 */
const card = (id: string, name: string): ApplicablePayment => ({
  id,
  name,
  cards: [{ cardType: id, name, checksumVerificationEnabled: false }],
});

export const PaymentMethods: ApplicablePayment[] = [card('VISA', 'Visa'), card('MASTERCARD', 'Mastercard')];

/** Unlike the backend's, these values are positive: they are taken off the total. */
export const Promos: (CartPromo & { title: string })[] = [
  { id: 'valid-promo', code: 'VALID', valid: true, title: 'A valid promotion!', value: money(1) },
  { id: 'save', code: 'SAVE', valid: true, title: 'Another valid promotion!', value: money(10) },
  { id: 'invalid-promo', code: 'INVALID', valid: false, title: 'An invalid promotion.' },
];
