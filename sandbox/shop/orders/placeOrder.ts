/*
 * Turns a basket into an order by checking first and changing the shop afterwards. One pricing
 * serves the delivery checks, the payment checks and the finished order, so they agree on the
 * amounts. Availability, delivery and the sum of the payments come first, and only then is each
 * payment's authorization judged. Once that succeeds, the order gets its number, the payments are
 * charged, stock is taken and the basket leaves the shop.
 */
import type { Decimal } from 'decimal.js';
import { reserveOrderNumber } from '@/sandbox/payments/basketPayments';
import { isExpired } from '@/sandbox/payments/cards';
import { assertAvailable, takeFromStock } from '@/sandbox/shop/baskets/availability';
import { priceBasket } from '@/sandbox/shop/baskets/priceBasket';
import { isShipped, isWhiteGlove, productOf } from '@/sandbox/shop/baskets/products';
import { COURIER_AMOUNT_LIMIT, chosenShippingMethod } from '@/sandbox/shop/baskets/shippingMethods';
import { sum } from '@/sandbox/shop/money';
import type { Address, Basket, Order, Payment, Pricing, Shop } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';

/** What the client hands back after the shopper has been on a provider's page. */
interface ProviderReturn {
  orderNumber?: string;
  redirectResult?: string;
}

/**
 * Throws unless the condition is truthy, so strings and objects can be passed as they are.
 */
function check(condition: unknown, validationType: string, statusCode: string) {
  if (!condition) {
    throw new Fault(400, 'ValidationException', statusCode, { validationType, statusCode });
  }
}

/**
 * A missing address counts as an empty one and so as incomplete.
 */
const isComplete = (address: Address = {}) =>
  address.last_name && address.address1 && address.city && address.state_code && address.postal_code;

function assertDeliverable(basket: Basket, { productTotal }: Pricing) {
  check(basket.lines.length > 0, 'ProductItemsRequired', 'The basket is empty');
  check(!basket.lines.map(productOf).some(isWhiteGlove), 'InvalidProductItem', 'Not sold in the app');
  check(basket.email, 'CustomerEmailRequired', 'Missing e-mail address');
  check(
    basket.pickUpStoreId || !basket.lines.some(({ storeId }) => storeId),
    'ShippingAddressRequired',
    'A pick-up has no shipment',
  );
  // Pick-ups and things such as virtual gift cards need neither an address nor a shipping method.
  if (!basket.lines.some(isShipped)) return;

  const method = chosenShippingMethod(basket);
  check(isComplete(basket.shippingAddress), 'ShippingAddressRequired', 'Invalid shipping address');
  check(method, 'ShippingMethodRequired', 'Missing shipping method');
  // The limit applies to the goods after all discounts, without shipping and tax. Exactly 2000
  // still passes.
  check(
    !method?.courier || productTotal.lessThanOrEqualTo(COURIER_AMOUNT_LIMIT),
    'InvalidShippingMethod',
    'The order is too large for a courier',
  );
}

/** A wallet is never charged more than its holder has agreed to. */
const covers = (agreed: Decimal | undefined, { amount }: Payment) => agreed?.greaterThanOrEqualTo(amount);

function isAuthorized(shop: Shop, basket: Basket, payment: Payment, returned: ProviderReturn) {
  const isReservedOrder = returned.orderNumber === basket.reservedOrderNumber;
  switch (payment.method) {
    case 'CREDIT_CARD':
      return !payment.card.declines && !isExpired(payment.card);
    case 'GIFT_CERTIFICATE':
      // An unknown gift card gives undefined, which counts as a refusal.
      return shop.giftCards.get(payment.giftCardNumber)?.balance.greaterThanOrEqualTo(payment.amount);
    case 'DW_APPLE_PAY':
      return covers(payment.authorizedAmount, payment);
    case 'PayPal':
      return isReservedOrder && payment.confirmed && covers(payment.approval.amount, payment);
    case 'AdyenComponent':
      return (
        isReservedOrder &&
        payment.approval.proof &&
        payment.approval.proof === returned.redirectResult &&
        covers(payment.approval.amount, payment)
      );
  }
}

function assertPaid(basket: Basket, { total }: Pricing) {
  // The match has to be exact: 20 and 30 pay for 50, but not for 50.01. With no payments the sum
  // is 0, so only a total of 0 passes, and no billing address is asked for then.
  const paid = sum(basket.payments.map(({ amount }) => amount));
  check(
    paid.equals(total),
    'PaymentAmountMismatch',
    `The payments of ${paid.toFixed(2)} do not add up to the total of ${total.toFixed(2)}`,
  );
  check(
    isComplete(basket.billingAddress) || basket.payments.every(({ method }) => method === 'GIFT_CERTIFICATE'),
    'BillingAddressRequired',
    'Invalid billing address',
  );
}

/**
 * Expects payments that have already been authorized, and does not check balances again. Gift
 * cards lose the amount here, while other methods only leave a record.
 */
function charge(shop: Shop, { number, basket }: Order) {
  for (const payment of basket.payments) {
    const { amount } = payment;
    const giftCard = payment.method === 'GIFT_CERTIFICATE' && shop.giftCards.get(payment.giftCardNumber);
    if (giftCard) giftCard.balance = giftCard.balance.minus(amount);
    shop.charges.push({ orderNumber: number, method: payment.method, amount: amount.toFixed(2) });
  }
}

/** Turns the basket into an order, or refuses and leaves it as it was. What was declined stays among the failed orders. */
export function placeOrder(shop: Shop, basket: Basket, returned: ProviderReturn): Order {
  const pricing = priceBasket(shop, basket);
  for (const line of basket.lines) assertAvailable(shop, basket, line);
  assertDeliverable(basket, pricing);
  assertPaid(basket, pricing);

  const { customerId } = basket;
  // Shared by the failed and the successful order. Both hold the basket object itself, not a copy.
  const details = { customerId, placedAt: new Date(), status: 'Created', basket, pricing } as const;
  const isPaid = basket.payments.every((payment) => isAuthorized(shop, basket, payment, returned));
  // The record has to come before the check, which throws. It takes the next number from the
  // counter, 70002001 after 70002000, and not the one reserved for the basket.
  if (!isPaid) shop.failedOrders.push({ ...details, number: String(++shop.lastOrderNumber) });
  check(isPaid, 'PaymentDeclined', 'Payment declined');

  // The number is settled before charging because each charge is recorded under it, which is how
  // failOrder later finds the charges to remove.
  const order: Order = { ...details, number: reserveOrderNumber(shop, basket) };
  charge(shop, order);
  takeFromStock(shop, basket);
  shop.baskets.delete(basket.id);
  shop.orders.push(order);
  return order;
}
