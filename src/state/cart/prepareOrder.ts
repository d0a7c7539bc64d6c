import { isAddressAsSent } from '@/commerce/address/isSameAddress';
import { unlessMade } from '@/commerce/client/unlessMade';
import { amountDue, isGiftCardPayment } from '@/commerce/payments/amountDue';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import type { CommerceDataSource, PaymentOptions } from '@/commerce/types';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { Currency } from '@/foundation/money/types';

/** The basket has not taken the billing address. */
export class BillingRefusedError extends Error {}

/** Bills the address, unless the basket does so already. */
export async function billTo(
  basket: CommerceDataSource,
  cart: NormalizedCart,
  address: AddressRequest,
): Promise<NormalizedCart> {
  const { id: _id, ...wanted } = { ...address, countryCode: COUNTRY_CODE };
  const isBilled = ({ billingAddress }: NormalizedCart) => isAddressAsSent(wanted, billingAddress);
  if (isBilled(cart)) return cart;
  const change = basket.setBillingAddress({ cartId: cart.id, address: wanted });
  await unlessMade(basket, change, isBilled).catch((cause) => {
    throw new BillingRefusedError('The billing address was not taken', { cause });
  });
  return basket.calculateBasket(cart.id);
}

/** The billing address of a pick-up order for which the shopper has given none. */
export function storeBillingAddress(pickUp: NormalizedShipment | undefined): AddressRequest | undefined {
  if (!pickUp?.address) return undefined;
  const { address1, city, postalCode, stateCode } = pickUp.address;
  return {
    firstName: pickUp.c_storeName || 'Davrin',
    lastName: pickUp.c_fromStoreId || 'Olvesk',
    address1,
    city,
    postalCode,
    stateCode,
  };
}

/** Takes a payment out, which may have gone before. */
export const takeOutPayment = (basket: CommerceDataSource, paymentId: string): Promise<NormalizedCart> =>
  unlessMade(basket, basket.removePayment(paymentId), ({ payments }) =>
    payments.every(({ id }) => id !== paymentId),
  );

/**
 * Removes what failed, cancelled or late attempts have left in the basket: every payment but its gift cards and, with an id,
 * the one that is to pay. `found` comes from the backend: the store never saw a payment whose answer was lost.
 */
export async function removeAbandonedPayments(
  basket: CommerceDataSource,
  found: NormalizedCart,
  paymentId?: string,
): Promise<NormalizedCart> {
  let cart = found;
  for (const payment of found.payments)
    if (!isGiftCardPayment(payment) && payment.id !== paymentId)
      cart = await takeOutPayment(basket, payment.id);
  return cart;
}

interface PaymentBesideGiftCards {
  billing?: AddressRequest;
  /** Told what the gift cards leave by then. Not called when they pay for all. */
  pay?: (due: Currency) => PaymentInstrumentRequest;
  options?: PaymentOptions;
}

/** Makes the payment the basket's only one beside its gift cards. */
export async function payBesideGiftCards(
  basket: CommerceDataSource,
  { billing, pay, options }: PaymentBesideGiftCards,
): Promise<NormalizedCart> {
  const bill = async (found: NormalizedCart) => (billing ? billTo(basket, found, billing) : found);
  const cart = await bill(await removeAbandonedPayments(basket, await basket.calculateBasket()));
  const due = amountDue(cart);
  if (!pay || due.value.isZero()) return cart;
  const isMade = ({ payments }: NormalizedCart) => payments.length > cart.payments.length;
  const paid = await unlessMade(basket, basket.addPayment(cart.id, pay(due), options), isMade);
  // A gateway can have sent it twice.
  const { id } = paid.payments.findLast((payment) => !isGiftCardPayment(payment)) ?? {};
  // Meanwhile, another device may have it bill somebody else.
  return bill(await removeAbandonedPayments(basket, paid, id));
}
