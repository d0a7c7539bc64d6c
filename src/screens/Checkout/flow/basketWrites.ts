/*
 * Two writes to the basket for checkout: the home shipment's address, and the shipment for a store
 * pick-up.
 */
import type { Dispatch } from 'redux';
import { pickUpShipment } from '@/commerce/cart/pickup';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import type { CheckoutAddressValues } from '@/screens/Checkout/types';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { setShipment, updateShippingAddress } from '@/state/cart/shipping';

export function saveShippingAddress(dispatch: Dispatch, cartId: string, values: CheckoutAddressValues) {
  // The id and the title are left out of what is sent, and the e-mail travels as `emailAddress`.
  // The country code is set after the spread, so it wins over one in the values.
  const { id: _id, title: _title, email, ...address } = values;
  return updateShippingAddress(dispatch, {
    cartId,
    shipmentId: DeliveryOption.Home,
    useAsBilling: true,
    address: { ...address, emailAddress: email, countryCode: COUNTRY_CODE },
  });
}

export async function setBopisShipment(
  dispatch: Dispatch,
  cartId: string,
  fromStoreId: string,
  existing?: NormalizedShipment,
): Promise<void> {
  // The basket is calculated only after the shipment is set. If setting it fails, the error
  // reaches the caller and no calculation runs.
  await setShipment(dispatch, pickUpShipment(fromStoreId), existing);
  await calculateBasket(dispatch, cartId);
}
