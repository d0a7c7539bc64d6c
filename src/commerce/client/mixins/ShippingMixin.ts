import { documentOf } from '@/commerce/client/answers';
import { PUT_OVERRIDE } from '@/commerce/client/headers';
import { basketPath } from '@/commerce/client/paths';
import type { RequestOptions } from '@/commerce/client/types';
import { shippingMethodsNormalizer } from '@/commerce/normalizers/shippingMethodsNormalizer';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedShipment, ShipmentRequest, ShippingDeliveries } from '@/commerce/records/shipment';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type {
  BillingAddressOptions,
  CartAddressOptions,
  ShipmentAddressOptions,
  ShippingMethodOptions,
} from '@/commerce/types';
import type { CustomAttributes } from '@/commerce/wire/common';
import type { ShippingMethodResult } from '@/commerce/wire/shipment';
import { path } from '@/foundation/utils/path';
import type { CartLinesMixin } from './CartLinesMixin';

/** Names a saved address in the query, or carries a new one in the body. */
export function addressRequest(
  { address, addressId }: CartAddressOptions,
  params: object,
  toBody: (address: AddressRequest) => unknown,
): RequestOptions {
  if (addressId) return { params: { ...params, customer_address_id: addressId } };
  if (address) return { params, data: toBody(address) };
  throw new Error('Invalid Request: address or addressId is required.');
}

/** Who an order is for, where it goes and how it gets there. */
export function ShippingMixin(Base: ReturnType<typeof CartLinesMixin>) {
  abstract class Client extends Base {
    async setCustomerInfo({ email }: { cartId?: string; email?: string }): Promise<NormalizedCart> {
      if (!email) throw new Error('Invalid Request: email is required.');
      return this.changeCart('POST', '/customer', { data: { email }, headers: PUT_OVERRIDE });
    }

    async setShipmentAddress(options: ShipmentAddressOptions): Promise<NormalizedCart> {
      const request = addressRequest(
        options,
        { use_as_billing: options.useAsBilling ?? false },
        (address) => ({
          ...DemandwareDenormalizer.address(address),
          ...CommerceCloudRequestMapping.address(address),
        }),
      );
      return this.changeCart('PUT', path`/shipments/${options.shipmentId}/shipping_address`, request);
    }

    async setBillingAddress(options: BillingAddressOptions): Promise<NormalizedCart> {
      const params = { use_as_shipping: options.useAsShipping ?? false };
      const request = addressRequest(options, params, DemandwareDenormalizer.address);
      return this.changeCart('POST', '/billing_address', { ...request, headers: PUT_OVERRIDE });
    }

    /** The ways of delivering the home shipment. */
    async getShippingMethods(cartId: string): Promise<ShippingDeliveries | null> {
      const url = basketPath(cartId, '/shipments/me/shipping_methods');
      const response = await this.authRequest<ShippingMethodResult>('GET', url, { ofBag: true });
      return response.status === 200 && response.data
        ? shippingMethodsNormalizer(documentOf(response))
        : null;
    }

    async addShippingMethod(
      _cartId: string | undefined,
      shipmentId: string,
      methodId: string,
      { useAnswer, smsOptIn }: ShippingMethodOptions = {},
    ): Promise<NormalizedCart> {
      const cart = await this.currentCart();
      const basket = await this.basketRequest(
        cart.id,
        'PUT',
        path`/shipments/${shipmentId}/shipping_method`,
        {
          data: { id: methodId },
          headers: smsOptIn ? { 'x-sameday-smsoptin': 'true' } : {},
        },
      );
      return useAnswer ? this.refreshCart(basket, cart) : this.calculateBasket();
    }

    /** Creates the shipment, unless the cart has it already. */
    setShipment(shipment: ShipmentRequest, existing?: NormalizedShipment): Promise<NormalizedCart> {
      return existing
        ? this.changeCart('GET', '?locale=en-US')
        : this.changeCart('POST', '/shipments', { data: CommerceCloudRequestMapping.shipment(shipment) });
    }

    updateShipment(
      shipment: ShipmentRequest & { id: string },
      extraFields?: CustomAttributes,
    ): Promise<NormalizedCart> {
      return this.changeCart('PATCH', path`/shipments/${shipment.id}`, {
        data: { ...extraFields, ...CommerceCloudRequestMapping.shipment(shipment) },
      });
    }
  }
  return Client;
}
