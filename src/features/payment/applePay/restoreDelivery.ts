import type { Dispatch } from 'redux';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';
import { changeBasket } from '@/state/cart/changeBasket';

/**
 * The payment sheet writes the wallet's address and method to the basket as soon as it opens. When it
 * ends without an order, this puts back what `before` had, which is what the checkout still shows.
 */
export async function restoreDelivery(dispatch: Dispatch, before: NormalizedCart): Promise<void> {
  const { id: cartId, billingAddress, customerInfo } = before;
  const { address, shippingMethod } = before.shipments.find(({ id }) => id === DeliveryOption.Home) ?? {};
  if (!address?.address1) return;

  await changeBasket(
    dispatch,
    async (basket) => {
      let cart = await basket.setShipmentAddress({ cartId, shipmentId: DeliveryOption.Home, address });
      if (billingAddress) cart = await basket.setBillingAddress({ cartId, address: billingAddress });
      if (customerInfo?.email) cart = await basket.setCustomerInfo({ cartId, email: customerInfo.email });
      if (!shippingMethod) return cart;
      return basket.addShippingMethod(cartId, DeliveryOption.Home, shippingMethod.id);
    },
    { silent: true },
  );
}
