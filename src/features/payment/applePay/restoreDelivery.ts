import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { DeliveryOption } from '@/commerce/records/store';

/**
 * The payment sheet writes the wallet's address and method to the basket as soon as it opens. When it
 * ends without an order, this puts back what `before` had, which is what the checkout still shows.
 */
export async function restoreDelivery(before: NormalizedCart): Promise<void> {
  const { id: cartId, billingAddress, customerInfo } = before;
  const { address, shippingMethod } = before.shipments.find(({ id }) => id === DeliveryOption.Home) ?? {};
  if (!address?.address1) return;

  await commerceDataSource.setShipmentAddress({ cartId, shipmentId: DeliveryOption.Home, address });
  if (billingAddress) await commerceDataSource.setBillingAddress({ cartId, address: billingAddress });
  if (customerInfo?.email) await commerceDataSource.setCustomerInfo({ cartId, email: customerInfo.email });
  if (shippingMethod)
    await commerceDataSource.addShippingMethod(cartId, DeliveryOption.Home, shippingMethod.id);
}
