import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { NormalizedShipment, ShipmentRequest } from '@/commerce/records/shipment';
import type { BillingAddressOptions, ShipmentAddressOptions, ShippingMethodOptions } from '@/commerce/types';
import type { CustomAttributes } from '@/commerce/wire/common';
import { asyncAction } from '@/state/async/asyncAction';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { cartActions } from './cartActions';

export function setCustomerInfo(dispatch: Dispatch, info: { email?: string }) {
  return asyncAction(commerceDataSource.setCustomerInfo(info), cartActions.update, dispatch);
}

/** Creates the shipment; given the `existing` one, only reads the basket. */
export function setShipment(
  dispatch: Dispatch,
  shipment: ShipmentRequest,
  existing?: NormalizedShipment,
  silent = false,
) {
  return asyncAction(
    commerceDataSource.setShipment(shipment, existing),
    cartActions.update,
    dispatch,
    silent,
  );
}

export function updateShipment(
  dispatch: Dispatch,
  shipment: ShipmentRequest & { id: string },
  extraFields?: CustomAttributes,
) {
  return asyncAction(commerceDataSource.updateShipment(shipment, extraFields), cartActions.update, dispatch);
}

export function removeShipment(dispatch: Dispatch, shipmentId: string) {
  return asyncAction(commerceDataSource.removeShipment(shipmentId), cartActions.update, dispatch);
}

export function updateShippingAddress(dispatch: Dispatch, request: ShipmentAddressOptions) {
  return asyncAction(
    commerceDataSource.setShipmentAddress(request),
    cartActions.updateShippingAddress,
    dispatch,
  );
}

/** Leaves the basket in the store as it is: follow it with `calculateBasket`. */
export function updateBillingAddress(dispatch: Dispatch, request: BillingAddressOptions) {
  return asyncAction(
    commerceDataSource.setBillingAddress(request),
    cartActions.updateBillingAddress,
    dispatch,
  );
}

export async function addShippingMethod(
  dispatch: Dispatch,
  basketId: string | undefined,
  shipmentId: string,
  methodId: string,
  options?: ShippingMethodOptions,
) {
  const change = requireCommerceCloud().addShippingMethod(basketId, shipmentId, methodId, options);
  return asyncAction(change, cartActions.addShipping, dispatch);
}

export async function removeShippingMethod(dispatch: Dispatch, basketId: string, shipmentId: string) {
  if (!isDataSource(commerceDataSource)) return null;
  const change = commerceDataSource.removeShippingMethod(basketId, shipmentId);
  return asyncAction(change, cartActions.removeShippingMethod, dispatch);
}
