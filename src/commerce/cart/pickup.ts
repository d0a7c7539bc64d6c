import { compact } from 'es-toolkit/array/compact';
import { uniq } from 'es-toolkit/array/uniq';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ShipmentRequest } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { bopisShippingMethodId } from '@/foundation/constants/commerce';

type Lines = Pick<NormalizedCart, 'items'>;
export type PickUps = Pick<NormalizedCart, 'items' | 'shipments'>;

/** More than one while a change of store is on its way. */
export const lineStores = ({ items }: Lines) => uniq(compact(items.map((line) => line.c_fromStoreId)));

/** The store at which the bag's pick-up lines wait. */
export function pullStoreFromCart(cart?: Lines): string | undefined {
  return cart && lineStores(cart)[0];
}

const shipmentStore = ({ shipments }: PickUps) => shipments.find(isPickUp)?.c_fromStoreId;

/** Every store that a pick-up or its shipment names. The backend keeps the shipment when its last line has gone. */
export function pickUpStores(cart: PickUps): string[] {
  const stores = lineStores(cart);
  return stores.length > 0 ? uniq(compact([...stores, shipmentStore(cart)])) : [];
}

/**
 * Where the bag's pick-ups are to wait, as all go to one store. While a change of store is on its way, or after bags have been
 * joined, some are elsewhere: then it is the store that their shipment has yet to reach, and of several the latest line's.
 */
export function chosenStoreOf(cart: PickUps): string | undefined {
  const stores = lineStores(cart);
  return stores.filter((id) => id !== shipmentStore(cart)).at(-1) ?? stores[0];
}

/** Whether all pick-ups wait at one store, and have their shipment there. */
export const isPickUpReady = (cart: PickUps): boolean =>
  pickUpStores(cart).length === 0 || (pickUpStores(cart).length === 1 && cart.shipments.some(isPickUp));

/** The shipment under which a store's lines are picked up. */
export const pickUpShipment = (fromStoreId: string): ShipmentRequest & { id: string } => ({
  id: DeliveryOption.Store,
  shippingMethod: { id: bopisShippingMethodId, name: '' },
  fromStoreId,
});
