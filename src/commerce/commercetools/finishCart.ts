/*
 * Fills in the parts of a normalized cart that come straight from the platform's cart. It runs as
 * middleware after the cart has been normalized, and returns a copy with these fields replaced.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { NormalizedShipment } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { address } from './normalizers/customer';
import { typedMoney } from './normalizers/shared';
import type { VersionedCart } from './types';

const shipmentTo = (shippingAddress: Platform.Address): NormalizedShipment => ({
  id: DeliveryOption.Home,
  address: address(shippingAddress),
  gift: false,
  isShipToStore: false,
  c_ecoFriendlyShipment: false,
});

/** What the app's bag and checkout show beside the lines: who orders, where it goes, and what is taken off or put on. */
export function finishCart(raw: Platform.Cart, cart: VersionedCart): VersionedCart {
  const { customerEmail: email, billingAddress, shippingAddress, shippingInfo, discountOnTotalPrice } = raw;
  // A discount on the whole cart has no code of its own, so it gets a fixed one and goes ahead of
  // the entered codes: with two codes in `cart.promos`, the result has three promos.
  const discount = discountOnTotalPrice && {
    code: 'implicit',
    valid: true,
    value: typedMoney(discountOnTotalPrice.discountedAmount),
  };
  // The spread has to come first, or the cart's own fields would overwrite the ones set here.
  return {
    ...cart,
    customerInfo: email ? { email, login: email, firstName: '', lastName: '' } : undefined,
    billingAddress: billingAddress && address(billingAddress),
    shipments: shippingAddress ? [shipmentTo(shippingAddress)] : [],
    shipping: shippingInfo && typedMoney(shippingInfo.price),
    promos: discount ? [discount, ...cart.promos] : cart.promos,
  };
}
