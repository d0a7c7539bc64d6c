import type { Dispatch } from 'redux';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { findHomeShipment } from '@/commerce/delivery/shippingMethods';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import type { CommerceDataSource, ShippingMethodOptions } from '@/commerce/types';
import { changeBasket, currentBasket } from '@/state/cart/changeBasket';

/**
 * The payment sheet writes the wallet's address and method to the basket as soon as it opens, and its holder's e-mail
 * with the payment. When it ends without an order, this puts back what `before` had, and what came with its method.
 */
export async function restoreDelivery(
  dispatch: Dispatch,
  before: NormalizedCart,
  options?: ShippingMethodOptions,
): Promise<void> {
  const { id: cartId, billingAddress, customerInfo, shipments } = before;
  const { address, shippingMethod } = findHomeShipment(shipments) ?? {};

  async function restore(basket: CommerceDataSource) {
    if (customerInfo?.email) await basket.setCustomerInfo({ cartId, email: customerInfo.email });
    if (address?.address1)
      await basket.setShipmentAddress({ cartId, shipmentId: DeliveryOption.Home, address });
    if (billingAddress) await basket.setBillingAddress({ cartId, address: billingAddress });
    if (shippingMethod)
      await basket.addShippingMethod(cartId, DeliveryOption.Home, shippingMethod.id, options);
    return currentBasket(basket);
  }
  await changeBasket(dispatch, (basket) => repeatOnFailure(() => restore(basket)), { silent: true });
}
