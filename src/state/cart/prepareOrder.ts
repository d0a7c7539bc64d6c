import type { Dispatch } from 'redux';
import { unlessMade } from '@/commerce/client/unlessMade';
import { amountDue } from '@/commerce/payments/amountDue';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import { type PaymentInstrumentRequest, PaymentInstruments } from '@/commerce/records/payment';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import type { CommerceDataSource } from '@/commerce/types';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { Currency } from '@/foundation/money/types';
import { changeBasket } from './changeBasket';

/** Sets the billing address and has the basket worked out again. */
export async function updateBilling(
  dispatch: Dispatch,
  cartId: string,
  { id: _id, ...address }: AddressRequest,
): Promise<void> {
  await changeBasket(dispatch, async (basket) => {
    await basket.setBillingAddress({ cartId, address: { ...address, countryCode: COUNTRY_CODE } });
    return basket.calculateBasket(cartId);
  });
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
async function removeAbandonedPayments(basket: CommerceDataSource, cartId: string): Promise<NormalizedCart> {
  // Asked of the backend: an attempt whose answer was lost has left a payment that the store never saw.
  let cart = await basket.calculateBasket(cartId);
  for (const { id, paymentMethodId } of cart.payments) {
    if (paymentMethodId !== PaymentInstruments.GIFT_CERTIFICATE) cart = await basket.removePayment(id);
  }
  return cart;
}

const addPayment = (basket: CommerceDataSource, cart: NormalizedCart, payment: PaymentInstrumentRequest) =>
  unlessMade(
    basket,
    basket.addPayment(cart.id, payment),
    ({ payments }) => payments.length > cart.payments.length,
  );

/**
 * Makes the payment the basket's only one beside its gift cards. `pay` is told what is due by then, and gives
 * no payment when that needs none.
 */
export const payBesideGiftCards = (
  dispatch: Dispatch,
  cartId: string,
  pay: (due: Currency) => PaymentInstrumentRequest | undefined,
): Promise<NormalizedCart> =>
  changeBasket(dispatch, async (basket) => {
    const cart = await removeAbandonedPayments(basket, cartId);
    const payment = pay(amountDue(cart));
    return payment ? addPayment(basket, cart, payment) : cart;
  });
