import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { NormalizedShipment, ShipmentRequest } from '@/commerce/records/shipment';
import type { ShipmentAddressOptions, ShippingMethodOptions } from '@/commerce/types';
import type { CustomAttributes } from '@/commerce/wire/common';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions } from './cartActions';
import { changeBasket } from './changeBasket';

export const setCustomerInfo = (dispatch: Dispatch, info: { email?: string }) =>
  changeBasket(dispatch, (basket) => basket.setCustomerInfo(info));

/** Creates the shipment; given the `existing` one, only reads the basket. */
export const setShipment = (
  dispatch: Dispatch,
  shipment: ShipmentRequest,
  existing?: NormalizedShipment,
  silent = false,
) => changeBasket(dispatch, (basket) => basket.setShipment(shipment, existing), { silent });

export const updateShipment = (
  dispatch: Dispatch,
  shipment: ShipmentRequest & { id: string },
  extraFields?: CustomAttributes,
) => changeBasket(dispatch, (basket) => basket.updateShipment(shipment, extraFields));

export const removeShipment = (dispatch: Dispatch, shipmentId: string) =>
  changeBasket(dispatch, (basket) => basket.removeShipment(shipmentId));

export const updateShippingAddress = (dispatch: Dispatch, request: ShipmentAddressOptions) =>
  changeBasket(dispatch, (basket) => basket.setShipmentAddress(request), {
    types: cartActions.updateShippingAddress,
  });

export async function addShippingMethod(
  dispatch: Dispatch,
  basketId: string | undefined,
  shipmentId: string,
  methodId: string,
  options?: ShippingMethodOptions,
) {
  requireCommerceCloud();
  return changeBasket(
    dispatch,
    (basket) => basket.addShippingMethod(basketId, shipmentId, methodId, options),
    { types: cartActions.addShipping },
  );
}

export async function removeShippingMethod(dispatch: Dispatch, basketId: string, shipmentId: string) {
  if (!isDataSource(commerceDataSource)) return null;
  return changeBasket(dispatch, (basket) => basket.removeShippingMethod(basketId, shipmentId), {
    types: cartActions.removeShippingMethod,
  });
}
