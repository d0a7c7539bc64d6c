/*
 * Turns shipments and shipping methods into records. A shipment is joined from its basic members
 * and, if one has been chosen, its shipping method. The same method mapper serves the list of
 * methods on offer, so a chosen method and an offered one have the same shape. Amounts use the
 * currency given by the caller.
 */
import { compact } from 'es-toolkit/array/compact';
import { address } from '@/commerce/normalizers/address';
import { makeCurrency } from '@/commerce/normalizers/money';
import type {
  ShipmentRecord,
  ShippingMethodRecord,
  ShippingMethodResponse,
  ShippingMethodSummary,
  ShippingPromotion,
} from '@/commerce/records/shipment';
import type {
  ShipmentDocument,
  ShippingMethodDocument,
  ShippingMethodResult,
  ShippingPromotionDocument,
} from '@/commerce/wire/shipment';

function shippingMethodPromo(document: ShippingPromotionDocument): ShippingPromotion {
  return {
    id: document.promotion_id || '',
    name: document.promotion_name || '',
    calloutMessage: document.callout_msg,
    link: document.link,
  };
}

/**
 * Holds the part of a method that needs no currency, so it can be used where prices are not
 * wanted.
 */
export function shippingMethodSummary(document: ShippingMethodDocument): ShippingMethodSummary {
  return {
    id: document.id,
    name: document.name || '',
    description: document.description,
    externalShippingMethod: document.external_shipping_method,
  };
}

function shippingMethod(document: ShippingMethodDocument, currency: string): ShippingMethodRecord {
  // Null promotions are removed first, because shippingMethodPromo reads its argument without a
  // check.
  return {
    ...shippingMethodSummary(document),
    price: makeCurrency(document.price, currency),
    shippingPromotions: compact(document.shipping_promotions ?? []).map(shippingMethodPromo),
  };
}

/** The members that every kind of shipment record has. */
export function shipmentBasics(document: ShipmentDocument): Omit<ShipmentRecord, 'shippingMethod'> {
  // A shipment that does not say whether it is a gift counts as none. The address is undefined
  // until the shipment has one.
  const { gift = false } = document;
  return {
    id: document.shipment_id || '',
    address: address(document.shipping_address),
    gift,
    giftMessage: document.gift_message,
    shipmentNumber: document.shipment_no,
  };
}

export function shipments(documents: ShipmentDocument[] | undefined, currency: string): ShipmentRecord[] {
  // A missing list gives an empty one, and null entries are dropped before their members are read.
  return compact(documents ?? []).map((document) => ({
    ...shipmentBasics(document),
    shippingMethod: document.shipping_method && shippingMethod(document.shipping_method, currency),
  }));
}

export function shippingMethodResponse(
  answer: ShippingMethodResult | undefined,
  currency: string,
): ShippingMethodResponse | undefined {
  // No answer gives undefined, which stays distinct from an answer that offers no methods: that
  // one gives a record with an empty list.
  if (!answer) return undefined;
  return {
    defaultMethodId: answer.default_shipping_method_id || '',
    shippingMethods: compact(answer.applicable_shipping_methods ?? []).map((method) =>
      shippingMethod(method, currency),
    ),
  };
}
