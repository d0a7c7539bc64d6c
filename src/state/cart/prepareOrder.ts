import { isAddressAsSent } from '@/commerce/address/isSameAddress';
import { unlessMade } from '@/commerce/client/unlessMade';
import { amountDue, isGiftCardPayment } from '@/commerce/payments/amountDue';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import type { CommerceDataSource } from '@/commerce/types';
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

/** Removes what failed or cancelled attempts have left in the basket: every payment but its gift cards. */
async function removeAbandonedPayments(basket: CommerceDataSource): Promise<NormalizedCart> {
  // Asked of the backend: an attempt whose answer was lost has left a payment that the store never saw.
  let cart = await basket.calculateBasket();
  for (const payment of cart.payments)
    if (!isGiftCardPayment(payment)) cart = await basket.removePayment(payment.id);
  return cart;
}

interface PaymentBesideGiftCards {
  billing?: AddressRequest;
  /** Told what the gift cards leave by then. Not called when they pay for all. */
  pay?: (due: Currency) => PaymentInstrumentRequest;
}

/** Makes the payment the basket's only one beside its gift cards. */
export async function payBesideGiftCards(
  basket: CommerceDataSource,
  { billing, pay }: PaymentBesideGiftCards,
): Promise<NormalizedCart> {
  const bill = async (found: NormalizedCart) => (billing ? billTo(basket, found, billing) : found);
  const cart = await bill(await removeAbandonedPayments(basket));
  const due = amountDue(cart);
  if (!pay || due.value.isZero()) return cart;
  const isMade = ({ payments }: NormalizedCart) => payments.length > cart.payments.length;
  // Meanwhile, another device may have it bill somebody else.
  return bill(await unlessMade(basket, basket.addPayment(cart.id, pay(due)), isMade));
}
