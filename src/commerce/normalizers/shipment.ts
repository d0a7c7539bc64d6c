/*
 * Normalizes one shipment by adding store, method and eco-friendly details to the shared basics.
 */
import type { NormalizedShipment } from '@/commerce/records/shipment';
import type { ShipmentDocument } from '@/commerce/wire/shipment';
import { shipmentBasics, shippingMethodSummary } from './base/shipments';

export function shipment(document?: ShipmentDocument | null): NormalizedShipment | undefined {
  // Null and undefined both give undefined, so callers can pass on a shipment that may be missing.
  if (!document) return undefined;
  return {
    ...shipmentBasics(document),
    isShipToStore: document.c_shipmentType === 'instore',
    shippingMethod: document.shipping_method && shippingMethodSummary(document.shipping_method),
    c_storeName: document.c_storeName,
    c_fromStoreId: document.c_fromStoreId,
    // The backend keeps this flag as text.
    c_ecoFriendlyShipment: document.c_ecoFriendlyShipment === 'true',
  };
}
