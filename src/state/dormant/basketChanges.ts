/*
 * Changes payments, billing address and shipments of the basket. Each change runs as a callback of
 * `changeBasket`, which hands it the basket to work on, and the callers get the resulting promise.
 * The payment functions first require Commerce Cloud.
 */
import type { Dispatch } from 'redux';
import { basketPath } from '@/commerce/client/paths';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedShipment, ShipmentRequest } from '@/commerce/records/shipment';
import type { BillingAddressOptions, PaymentOptions } from '@/commerce/types';
import { path } from '@/foundation/utils/path';
import { cartActions, paymentActions } from '@/state/cart/cartActions';
import { changeBasket, currentBasket } from '@/state/cart/changeBasket';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';

/**
 * `silent` is taken out of the options, since it is meant for `changeBasket`; the rest goes along
 * with the payment request.
 */
export async function addPayment(
  dispatch: Dispatch,
  basketId: string | undefined,
  payment: PaymentInstrumentRequest,
  { silent, ...options }: PaymentOptions & { silent?: boolean } = {},
) {
  // Stands before `changeBasket`, so that a throw here leaves the basket alone. As the function is
  // async, the caller sees it as a rejection.
  requireCommerceCloud();
  return changeBasket(dispatch, (basket) => basket.addPayment(basketId, payment, options), {
    types: cartActions.add,
    silent,
  });
}

/**
 * Reports under the payment's own update types, whereas adding a payment uses those of an add to
 * the cart.
 */
export async function updatePayment(
  dispatch: Dispatch,
  basketId: string | undefined,
  paymentId: string,
  payment: PaymentInstrumentRequest,
  options?: PaymentOptions,
) {
  requireCommerceCloud();
  return changeBasket(dispatch, (basket) => basket.updatePayment(basketId, paymentId, payment, options), {
    types: paymentActions.update,
  });
}

/**
 * Needs no basket id from the caller, and passes no options, so the defaults of `changeBasket`
 * apply.
 */
export const updateBillingAddress = (dispatch: Dispatch, request: BillingAddressOptions) =>
  changeBasket(dispatch, (basket) => basket.setBillingAddress(request));

/** Creates the shipment; given the `existing` one, only reads the basket. */
export const setShipment = (
  dispatch: Dispatch,
  shipment: ShipmentRequest,
  existing?: NormalizedShipment,
  silent = false,
) => changeBasket(dispatch, (basket) => basket.setShipment(shipment, existing), { silent });

/**
 * Works in three steps within one change: find the basket's id, delete the shipment, read the
 * basket again.
 */
export const removeShipment = (dispatch: Dispatch, shipmentId: string) =>
  changeBasket(dispatch, async (basket) => {
    // The id comes from the basket as it is when the change runs, not from the caller.
    const { id } = await currentBasket(basket);
    await basket.authRequest('DELETE', basketPath(id, path`/shipments/${shipmentId}`), { ofBag: true });
    // The answer to the deletion is not used, so the changed basket has to be fetched for the
    // result.
    return basket.fetchCart();
  });

/** The method goes with its whole shipment. Only Commerce Cloud has any. */
export const removeShippingMethod = async (
  dispatch: Dispatch,
  _basketId: string,
  shipmentId: string,
): Promise<NormalizedCart | null> =>
  isDataSource(commerceDataSource) ? removeShipment(dispatch, shipmentId) : null;
