/*
 * Turns payment requests into payments on a basket and later updates them. addPayment reads the
 * request by its method, reserves an order number where the method needs one, limits a gift card
 * to its balance and stores the result; updatePayment changes a stored payment in place. The shop
 * holds the gift cards, saved cards and order counter that these steps use.
 */
import { Decimal } from 'decimal.js';
import { toCents } from '@/sandbox/shop/money';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket, Payment, PaymentDetails, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';
import { assertSecurityCode, type EncryptedCard, readEncryptedCard } from './cards';

/**
 * Which fields count depends on payment_method_id: for a gift card, say, only the code and PIN are
 * read besides the amount.
 */
export interface PaymentRequest extends EncryptedCard {
  payment_method_id: string;
  amount?: number;
  customer_payment_instrument_id?: string;
  payment_card?: EncryptedCard['payment_card'] & { credit_card_token?: string };
  c_giftCertificateCode?: string;
  c_giftCertificatePin?: string;
  c_applePayData?: string;
}

const MAX_GIFT_CARDS = 3;

const invalidPayment = (message: string) => new Fault(400, 'InvalidPaymentInstrumentException', message);

const giftCardPayments = ({ payments }: Basket) =>
  payments.filter((payment) => payment.method === 'GIFT_CERTIFICATE');

/** The token's encrypted part, which only the payment service can read, names what the shopper has authorised. */
function authorizedAmount({ c_applePayData }: PaymentRequest): Decimal | undefined {
  if (!c_applePayData) return undefined;
  try {
    // The token counts in hundredths, so 12999 becomes 129.99. A missing or non-numeric amount
    // throws too and ends in the same fault.
    return new Decimal(JSON.parse(c_applePayData).transactionAmount).div(100);
  } catch {
    throw invalidPayment('The payment token cannot be read.');
  }
}

export function reserveOrderNumber(shop: Shop, basket: Basket) {
  // The counter moves only when the basket has no number yet, so repeated calls return the same
  // one.
  basket.reservedOrderNumber ??= String(++shop.lastOrderNumber);
  return basket.reservedOrderNumber;
}

export function findGiftCard(shop: Shop, number = '', pin = '') {
  const giftCard = shop.giftCards.get(number);
  // A wrong PIN and an unknown number both give undefined, so a caller cannot tell them apart.
  return giftCard?.pin === pin ? giftCard : undefined;
}

function readCard(shop: Shop, basket: Basket, request: PaymentRequest) {
  const id = request.customer_payment_instrument_id;
  const token = request.payment_card?.credit_card_token;
  // Without the id or token of a saved card, the request must carry a whole encrypted card.
  if (!id && !token) return readEncryptedCard(request);

  const cards = shop.members.get(basket.customerId)?.cards;
  const saved = cards?.find((card) => card.id === id || card.token === token);
  if (!saved) throw invalidPayment('The customer has no such saved card.');
  // A saved card still needs a security code with the request; it is checked here and not kept.
  assertSecurityCode(request);
  return saved;
}

/** Of a gift card that holds less than it is asked for, the shop takes what there is. */
function takenOf(shop: Shop, details: PaymentDetails, asked: Decimal) {
  if (details.method !== 'GIFT_CERTIFICATE') return asked;
  // A card that the shop does not know counts as 0 and is refused. Of a balance of 40, a request
  // for 100 takes 40 and one for 25 takes 25; the balance itself is not reduced here.
  const balance = shop.giftCards.get(details.giftCardNumber)?.balance ?? new Decimal(0);
  if (balance.isZero()) throw invalidPayment('The gift card is empty.');
  return Decimal.min(balance, asked);
}

function readGiftCardNumber(shop: Shop, basket: Basket, request: PaymentRequest) {
  const { c_giftCertificateCode: number = '', c_giftCertificatePin: pin } = request;
  const giftCard = findGiftCard(shop, number, pin);
  const applied = giftCardPayments(basket);
  if (!giftCard) throw invalidPayment('The gift card number or PIN is wrong.');
  if (applied.some((payment) => payment.giftCardNumber === number)) {
    throw invalidPayment('The gift card is already in the basket.');
  }
  // Counts the cards already applied: with three in the basket, a fourth is refused.
  if (applied.length >= MAX_GIFT_CARDS) throw invalidPayment('There are too many gift cards.');
  return number;
}

function readDetails(shop: Shop, basket: Basket, request: PaymentRequest, express: boolean): PaymentDetails {
  const method = request.payment_method_id;
  switch (method) {
    case 'CREDIT_CARD':
      return { method, card: readCard(shop, basket, request) };
    case 'GIFT_CERTIFICATE':
      return { method, giftCardNumber: readGiftCardNumber(shop, basket, request) };
    case 'DW_APPLE_PAY':
      return { method, authorizedAmount: authorizedAmount(request) };
    case 'PayPal':
      // The approval page finds the payment by this token. Until it adds a proof, confirmPayPal
      // refuses to confirm.
      return { method, approval: { token: `EC-${newId()}`, express }, confirmed: false };
    case 'AdyenComponent':
      return { method, approval: { token: newId(), express } };
    default:
      throw new Fault(400, 'InvalidPaymentMethodIdException', `'${method}' is not offered.`);
  }
}

export function addPayment(shop: Shop, basket: Basket, request: PaymentRequest, express: boolean) {
  if (!request.amount) throw invalidPayment('A payment needs an amount above 0.');
  const details = readDetails(shop, basket, request, express);
  // Runs after readDetails, so a request refused there uses up no order number.
  if (details.method !== 'CREDIT_CARD' && details.method !== 'GIFT_CERTIFICATE')
    reserveOrderNumber(shop, basket);
  const amount = takenOf(shop, details, new Decimal(request.amount));
  basket.payments.push({ ...details, id: newId(), amount: toCents(amount) });
}

/** Fetches what the buyer agreed to on PayPal's page: the payer, and for express the addresses. */
function confirmPayPal(basket: Basket, payment: Extract<Payment, { method: 'PayPal' }>) {
  if (!payment.approval.proof) throw invalidPayment('The buyer has not approved the payment.');
  const { email, address } = shopSamples.payPalBuyer;
  payment.confirmed = true;
  // The email and billing address only fill gaps, while an express purchase replaces the shipping
  // address.
  basket.email ??= email;
  basket.billingAddress ??= address;
  if (payment.approval.express) basket.shippingAddress = address;
}

export function updatePayment(shop: Shop, basket: Basket, payment: Payment, request: PaymentRequest) {
  if (request.payment_method_id !== payment.method) {
    throw invalidPayment('The method of a payment cannot be changed.');
  }
  // Without an amount the stored one stays. A new amount for a gift card is limited to the balance
  // again.
  if (request.amount) payment.amount = toCents(takenOf(shop, payment, new Decimal(request.amount)));
  if (payment.method === 'PayPal') confirmPayPal(basket, payment);
  if (payment.method === 'DW_APPLE_PAY') payment.authorizedAmount = authorizedAmount(request);
}
