import type { Currency } from '@/foundation/money/types';
import type { NormalizedAddress } from './address';

export interface ShippingMethodSummary {
  id: string;
  name: string;
  description?: string;
  externalShippingMethod?: string;
}

export interface ShippingPromotion {
  id: string;
  name: string;
  calloutMessage?: string;
  link?: string;
}

export interface ShippingMethodRecord extends ShippingMethodSummary {
  price?: Currency;
  shippingPromotions: ShippingPromotion[];
}

export interface ShippingMethodResponse {
  defaultMethodId: string;
  shippingMethods: ShippingMethodRecord[];
}

interface Shipment {
  /** "me" for delivery, "bopis" for store pick-up. */
  id: string;
  address?: NormalizedAddress;
  gift: boolean;
  giftMessage?: string;
  shipmentNumber?: string;
}

/** A shipment of an order, and the first-stage record of a bag's shipment. */
export interface ShipmentRecord extends Shipment {
  shippingMethod?: ShippingMethodRecord;
}

export interface NormalizedShipment extends Shipment {
  isShipToStore: boolean;
  shippingMethod?: ShippingMethodSummary;
  c_storeName?: string;
  c_fromStoreId?: string;
  c_ecoFriendlyShipment: boolean;
}

/** One way of delivering the home shipment. */
export interface ShippingDelivery {
  id: string;
  name: string;
  /** Display text, such as "Arrives by Tue, March 05". */
  arrivedDate?: string;
  /** Month/day/year, as the backend sent it. */
  estDeliveryDate?: string;
  price: number;
  bopis: boolean;
  sameDayLimitExceed?: boolean;
  sameDayAmountLimit?: number;
  /** The name of the method by which the other lines ship for free. */
  sameDayFreeShipMethod?: string;
}

export interface ShippingDeliveries {
  defaultDeliveryId: string;
  deliveries: ShippingDelivery[];
}

export interface ShipmentRequest {
  id?: string;
  shippingMethod?: { id: string; name?: string };
  fromStoreId?: string;
}

export interface GiftOptions {
  gift?: boolean;
  giftMessage?: string;
  shipmentId?: string;
}
