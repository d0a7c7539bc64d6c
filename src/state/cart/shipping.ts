/*
 * Writes the contact, the addresses and the shipping methods of a bag, each within changeBasket.
 * The functions that take a basket instead of a dispatch do a single write, so that several steps
 * can share one change, as when the contact and the country are set together. They and the choice
 * of a method hand unlessMade a test that tells from a cart whether the write is in it.
 */
import { omit } from 'es-toolkit/object/omit';
import type { Dispatch } from 'redux';
import { isAddressAsSent } from '@/commerce/address/isSameAddress';
import { unlessMade } from '@/commerce/client/unlessMade';
import { findHomeShipment, WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ShipmentRequest } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource, ShipmentAddressOptions, ShippingMethodOptions } from '@/commerce/types';
import type { CustomAttributes } from '@/commerce/wire/common';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions } from './cartActions';
import { changeBasket, currentBasket } from './changeBasket';

interface ContactInfo {
  email: string;
}

export const sendCustomerInfo = (basket: CommerceDataSource, info: ContactInfo) =>
  unlessMade(basket, basket.setCustomerInfo(info), ({ customerInfo }) => customerInfo?.email === info.email);

export const setCustomerInfo = (dispatch: Dispatch, info: ContactInfo) =>
  changeBasket(dispatch, (basket) => sendCustomerInfo(basket, info));

/** Gives a bag of e-gift cards and donations its contact, and the country in which it is priced, unless it has an address. */
export const prepareIntangibles = (dispatch: Dispatch, info: ContactInfo) =>
  changeBasket(dispatch, async (basket) => {
    const { shipments } = await sendCustomerInfo(basket, info);
    const address = { countryCode: COUNTRY_CODE };
    // The shipments are those of the answer to the contact. An address that is there stays
    // untouched, as this write would send nothing but a country.
    if (!findHomeShipment(shipments)?.address)
      await basket.setShipmentAddress({ shipmentId: DeliveryOption.Home, address });
    return basket.calculateBasket(undefined, WITH_SHIPPING_PRICES);
  });

export const updateShipment = (
  dispatch: Dispatch,
  shipment: ShipmentRequest & { id: string },
  extraFields?: CustomAttributes,
) => changeBasket(dispatch, (basket) => basket.updateShipment(shipment, extraFields), { about: [] });

type AddressChange = ShipmentAddressOptions & { address: AddressRequest };

export const sendAddress = (basket: CommerceDataSource, request: AddressChange) =>
  unlessMade(basket, basket.setShipmentAddress(request), ({ shipments }) =>
    isAddressAsSent(request.address, shipments.find(({ id }) => id === request.shipmentId)?.address),
  );

export const updateShippingAddress = (dispatch: Dispatch, request: AddressChange) =>
  changeBasket(dispatch, (basket) => sendAddress(basket, request), {
    types: cartActions.updateShippingAddress,
  });

/** Sends the address that the basket has by now once more, which has the backend check it, and bill it too. */
export const confirmShippingAddress = (dispatch: Dispatch) =>
  changeBasket(
    dispatch,
    async (basket) => {
      // Read anew, since the address goes back as a write: an older copy could undo a change made
      // elsewhere.
      const { shipments } = await basket.fetchCart();
      const home = findHomeShipment(shipments)?.address;
      // The country comes last and so replaces the one that was read. Without a home address, it
      // is all that is sent.
      return sendAddress(basket, {
        shipmentId: DeliveryOption.Home,
        useAsBilling: true,
        address: { ...(home && omit(home, ['id', 'title'])), countryCode: COUNTRY_CODE },
      });
    },
    { types: cartActions.updateShippingAddress },
  );

export async function addShippingMethod(
  dispatch: Dispatch,
  basketId: string | undefined,
  shipmentId: string,
  methodId: string,
  options?: ShippingMethodOptions,
) {
  requireCommerceCloud();
  // A cart that lacks the shipment, or whose shipment has no method yet, counts as not chosen.
  const isChosen = ({ shipments }: NormalizedCart) =>
    shipments.find(({ id }) => id === shipmentId)?.shippingMethod?.id === methodId;

  async function choose(basket: CommerceDataSource) {
    // When only the opt-in to messages changes, the basket cannot tell whether it has.
    const wasChosen = isChosen(await currentBasket(basket));
    // Started only after the look at the basket, which could otherwise find the method that this
    // call sets. If the shipment had method A and A is sent again with other options, the test
    // below fails for every cart, so a matching id is not taken as proof.
    const change = basket.addShippingMethod(basketId, shipmentId, methodId, options);
    return unlessMade(basket, change, (cart) => !wasChosen && isChosen(cart));
  }
  return changeBasket(dispatch, choose, { types: cartActions.addShipping });
}
