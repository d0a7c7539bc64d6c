import type { NormalizedCart } from '@/commerce/records/cart';
import type { ShipmentRequest } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { bopisShippingMethodId } from '@/foundation/constants/commerce';

type Lines = Pick<NormalizedCart, 'items'>;

/** The store at which the bag's pick-up lines wait. */
export function pullStoreFromCart(cart?: Lines): string | undefined {
  return cart?.items.find((line) => line.c_fromStoreId)?.c_fromStoreId;
}

/** The shipment under which a store's lines are picked up. */
export const pickUpShipment = (fromStoreId: string): ShipmentRequest => ({
  id: DeliveryOption.Store,
  shippingMethod: { id: bopisShippingMethodId, name: '' },
  fromStoreId,
});
