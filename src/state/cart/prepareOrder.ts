import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { AddressRequest } from '@/commerce/records/address';
import { type PaymentInstrumentRequest, PaymentInstruments } from '@/commerce/records/payment';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { Currency } from '@/foundation/money/types';
import { calculateBasket } from './calculateBasket';
import { addPayment, removePayment } from './payments';
import { updateBillingAddress } from './shipping';

/** Sets the billing address and has the basket worked out again. */
export async function updateBilling(
  dispatch: Dispatch,
  cartId: string,
  { id: _id, ...address }: AddressRequest,
): Promise<void> {
  await updateBillingAddress(dispatch, {
    cartId,
    address: { ...address, countryCode: COUNTRY_CODE },
  });
  await calculateBasket(dispatch, cartId);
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
export async function removeAbandonedPayments(dispatch: Dispatch, cartId: string): Promise<void> {
  // Asked of the backend: an attempt whose answer was lost has left a payment that the store never saw.
  const { payments = [] } = await commerceDataSource.calculateBasket(cartId);
  for (const { id, paymentMethodId } of payments) {
    if (paymentMethodId !== PaymentInstruments.GIFT_CERTIFICATE) await removePayment(dispatch, id);
  }
}

/** Makes the card the basket's only payment beside its gift cards. With nothing due, it is not added. */
export async function payRestByCard(
  dispatch: Dispatch,
  cartId: string,
  card: PaymentInstrumentRequest,
  due: Currency,
): Promise<void> {
  await removeAbandonedPayments(dispatch, cartId);
  if (due.value.greaterThan(0)) await addPayment(dispatch, cartId, { ...card, amount: due });
}
