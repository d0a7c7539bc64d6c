import { commerceDataSource } from '@/commerce/dataSource';
import { isCourierMethod, WITH_SHIPPING_PRICES } from '@/commerce/delivery/shippingMethods';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ShippingDeliveries } from '@/commerce/records/shipment';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import type { PaymentDetails, PaymentRequest } from '@/platform/vendors/wallet/types';
import { ApplePayRequestBuilder as builder } from './ApplePayRequestBuilder';

/** Without the courier methods, which only the checkout's delivery step offers. */
async function fetchShippingMethods(cartId: string): Promise<ShippingDeliveries> {
  const { defaultDeliveryId = '', deliveries = [] } =
    (await commerceDataSource.getShippingMethods(cartId)) ?? {};
  return {
    defaultDeliveryId: isCourierMethod(defaultDeliveryId) ? '' : defaultDeliveryId,
    deliveries: deliveries.filter(({ id }) => !isCourierMethod(id)),
  };
}

/** Sets the chosen method, or else the first, which is the one that the sheet selects. Gives the new amounts. */
async function setShippingMethod(cartId: string, chosenId?: string): Promise<PaymentDetails> {
  const methods = await fetchShippingMethods(cartId);
  const id = chosenId || (methods.deliveries[0]?.id ?? methods.defaultDeliveryId);
  const { shipmentId, methodId } = builder.getShippingMethodOptions(id, cartId);
  const cart = await commerceDataSource.addShippingMethod(cartId, shipmentId, methodId);
  return builder.getPaymentDetailsInit(cart, false, methods);
}

/** Keeps the basket in step with the address and the method that the shopper picks in the sheet. */
export function followShippingChoices(
  request: PaymentRequest,
  cart: NormalizedCart,
  setError: (text: string) => void,
): void {
  request.addEventListener('shippingaddresschange', async ({ updateWith }) => {
    setError('');
    if (!request.shippingAddress) return updateWith(builder.getPaymentDetailsInit(cart, false));
    try {
      await commerceDataSource.setShipmentAddress(
        builder.getPartialShippingAddressOptions(request.shippingAddress, cart.id),
      );
    } catch (error) {
      setError(string(keys.errors.shippingAddressIncorrect));
      throw error;
    }
    await commerceDataSource.calculateBasket(cart.id, WITH_SHIPPING_PRICES).catch(doNothing);
    updateWith(await setShippingMethod(cart.id));
  });

  request.addEventListener('shippingoptionchange', async ({ updateWith }) =>
    updateWith(await setShippingMethod(cart.id, request.shippingOption)),
  );
}
