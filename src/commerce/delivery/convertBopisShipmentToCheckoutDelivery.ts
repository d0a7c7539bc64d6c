/*
 * Turns a shipment that is collected in a store into the shape of a delivery option.
 */
import type { NormalizedShipment } from '@/commerce/records/shipment';

/** A pick-up shipment among checkout's delivery options. */
export interface BopisCheckoutDelivery {
  id: string;
  /** The store's address, in two lines. */
  name: string;
  isFree: true;
  bopis: true;
  storeId?: string;
  storeName?: string;
}

export function convertBopisShipmentToCheckoutDelivery(shipment: NormalizedShipment): BopisCheckoutDelivery {
  const { id, address, c_fromStoreId, c_storeName } = shipment;
  // An empty `c_storeName` gives way to the address's `firstName`. Without an address the option's
  // name is empty text.
  return {
    id,
    name: address ? `${address.address1},\n${address.city}, ${address.stateCode} ${address.postalCode}` : '',
    isFree: true,
    bopis: true,
    storeId: c_fromStoreId,
    storeName: c_storeName || address?.firstName,
  };
}
