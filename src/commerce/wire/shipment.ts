/*
 * Types shipments and the methods for delivering them. A shipment's chosen method has the same
 * shape as the applicable ones, so the same code can read both.
 */
import type { AddressDocument } from './address';

export interface ShippingPromotionDocument {
  promotion_id?: string;
  promotion_name?: string;
  callout_msg?: string;
  link?: string;
}

export interface ShippingMethodDocument {
  id: string;
  name?: string;
  description?: string;
  external_shipping_method?: string;
  price?: number;
  /**
   * May contain null entries, which must be skipped before a promotion's members are read.
   */
  shipping_promotions?: (ShippingPromotionDocument | null)[];
  c_isSamedayLimitExceed?: boolean;
  /** Month/day/year, such as "03/09/2024". */
  c_narvarEstDeliveryDate?: string;
  c_omsEstDeliveryTime?: string;
  c_samedayAmountLimit?: number;
  c_samedayFreeShipMethod?: string;
  c_storePickupEnabled?: boolean;
}

export interface ShippingMethodResult {
  /**
   * Refers to an entry of the list below by `id`. Both members are optional, so the lookup may
   * find nothing.
   */
  default_shipping_method_id?: string;
  applicable_shipping_methods?: ShippingMethodDocument[];
}

export interface ShipmentDocument {
  shipment_id?: string;
  shipment_no?: string;
  gift?: boolean;
  gift_message?: string;
  shipping_address?: AddressDocument;
  shipping_method?: ShippingMethodDocument;
  /** Comes back as the text "true" or "false". */
  c_ecoFriendlyShipment?: string | boolean;
  c_fromStoreId?: string;
  c_shipmentType?: string;
  c_shippingMethodEdd?: string;
  c_storeName?: string;
}
