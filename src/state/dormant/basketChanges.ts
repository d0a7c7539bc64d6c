import type { Dispatch } from 'redux';
import { basketPath } from '@/commerce/client/paths';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { NormalizedShipment, ShipmentRequest } from '@/commerce/records/shipment';
import type { PaymentOptions } from '@/commerce/types';
import { path } from '@/foundation/utils/path';
import { cartActions } from '@/state/cart/cartActions';
import { changeBasket, currentBasket } from '@/state/cart/changeBasket';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';

export async function addPayment(
  dispatch: Dispatch,
  basketId: string | undefined,
  payment: PaymentInstrumentRequest,
  { silent, ...options }: PaymentOptions & { silent?: boolean } = {},
) {
  requireCommerceCloud();
  return changeBasket(dispatch, (basket) => basket.addPayment(basketId, payment, options), {
    types: cartActions.add,
    silent,
  });
}

/** Creates the shipment; given the `existing` one, only reads the basket. */
export const setShipment = (
  dispatch: Dispatch,
  shipment: ShipmentRequest,
  existing?: NormalizedShipment,
  silent = false,
) => changeBasket(dispatch, (basket) => basket.setShipment(shipment, existing), { silent });

export const removeShipment = (dispatch: Dispatch, shipmentId: string) =>
  changeBasket(dispatch, async (basket) => {
    const { id } = await currentBasket(basket);
    await basket.authRequest('DELETE', basketPath(id, path`/shipments/${shipmentId}`), { ofBag: true });
    return basket.fetchCart();
  });
