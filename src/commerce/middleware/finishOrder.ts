/*
 * Turns a submitted order into the record of a placed one. The first-stage record lacks details
 * that only the document has, so its items and shipments are paired with the document's by
 * position and completed. The items then decide whether anything is to be collected, which in turn
 * decides whether pick-up shipments and the store are kept. Totals are taken from the document
 * again.
 */
import { addDays } from 'date-fns/addDays';
import { lightFormat } from 'date-fns/lightFormat';
import { Decimal } from 'decimal.js';
import { isGiftBoxId } from '@/commerce/cart/giftWrap';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import { pullItemsPromos, pullOrderPriceAdjustments } from '@/commerce/normalizers/cart/promos';
import { amountOf } from '@/commerce/normalizers/money';
import type { OrderItemRecord, OrderRecord, PlacedOrder, PlacedOrderItem } from '@/commerce/records/order';
import { DeliveryOption } from '@/commerce/records/store';
import type { ProductItemDocument } from '@/commerce/wire/basket';
import type { OrderDocument } from '@/commerce/wire/order';
import type { ShipmentDocument } from '@/commerce/wire/shipment';
import {
  bopisShippingMethodId,
  nextDayShippingMethodId,
  sameDayShippingMethodId,
} from '@/foundation/constants/commerce';
import { makeCurrency } from '@/foundation/money/makeCurrency';

const usd = (value?: Decimal.Value | null) => makeCurrency({ value });

/**
 * For a price of 100.1 that is 70.2 after the item discount, with no standard price, this gives a
 * price of 70.2, an original price of 100.1 and a discount of 29.9. The total is the amount after
 * order discounts when the document has one, and otherwise the record's own.
 */
function linePrices(item: OrderItemRecord, line: Partial<ProductItemDocument>) {
  const price = amountOf(line.price);
  const discounted = amountOf(line.price_after_item_discount);
  const charged = amountOf(line.price_after_order_discount);
  const standard = amountOf(line.c_standardPrice) ?? price;
  // Amounts are compared with undefined, not tested for truth, because 0 is a real price: a line
  // of 20 that is discounted to 0 has to show 0.
  const isDiscounted = price !== undefined && discounted !== undefined && price > discounted;
  return {
    price: usd(discounted !== undefined && discounted !== standard ? discounted : price),
    originalPrice: usd(standard),
    totalPrice: charged === undefined ? item.totalPrice : usd(charged),
    discountPrice: isDiscounted ? usd(Decimal.sub(price, discounted)) : undefined,
  };
}

/**
 * An item with no line of its own is still returned, with the line's details empty. The prices are
 * spread after the item, so they replace those of the first stage. A line set for pick-up goes to
 * the store's shipment whatever shipment the item names.
 */
function placedItem(item: OrderItemRecord, line: Partial<ProductItemDocument> = {}): PlacedOrderItem {
  return {
    ...item,
    ...linePrices(item, line),
    size: line.c_size,
    color: line.c_colorname,
    imageUrl: line.c_IMAGE_URL,
    designUrl: line.c_unmadeImageURL || line.c_fluidImageURL,
    bopis: Boolean(line.c_IsBopis),
    isGiftWrapProduct: isGiftBoxId(line.product_id),
    shipmentId:
      line.c_defaultEDDShippingMethod === bopisShippingMethodId ? DeliveryOption.Store : item.shipmentId,
    c_hasGiftBox: Boolean(line.c_hasGiftBox),
    c_isVGC: Boolean(line.c_isVGC),
    c_CategoryCode: line.c_CategoryCode,
    c_standardPrice: line.c_standardPrice,
    c_dateEDDFilled: line.c_dateEDDFilled,
    c_defaultEDDShippingMethod: line.c_defaultEDDShippingMethod,
    c_giftRecipientEmail: line.c_giftRecipientEmail,
  };
}

/**
 * Same-day and next-day dates are counted from the clock of the device, at the moment the order is
 * finished: on 5 March 2024 they are "3/5/2024" and "3/6/2024". Other methods show the backend's
 * own text, and an empty one becomes undefined.
 */
function estimatedDelivery(shipment?: ShipmentDocument): string | undefined {
  const inDays = (days: number) => lightFormat(addDays(new Date(), days), 'M/d/yyyy');
  switch (shipment?.shipping_method?.id) {
    case sameDayShippingMethodId:
      return inDays(0);
    case nextDayShippingMethodId:
      return inDays(1);
    default:
      return shipment?.c_shippingMethodEdd || undefined;
  }
}

/**
 * Pick-up shipments are searched before pick-up lines, and the first entry that names a store
 * wins.
 */
function pickupOf({ shipments = [], product_items: lines = [] }: OrderDocument): PlacedOrder['pickup'] {
  const collected = shipments.filter(({ shipping_method: method }) => method?.id === bopisShippingMethodId);
  const storeId = [...collected, ...lines.filter((line) => line.c_IsBopis)].find(
    (entry) => entry.c_fromStoreId,
  )?.c_fromStoreId;
  return storeId ? { storeId } : undefined;
}

export function finishOrder(document: OrderDocument, order: OrderRecord): PlacedOrder {
  const { product_items: lines = [], order_price_adjustments: adjustments } = document;
  // Pairing by index needs the record to keep the document's lines in the same order, with none
  // left out. An item dropped in the first stage would shift the details of those after it.
  const productItems = order.productItems.map((item, index) => placedItem(item, lines[index]));
  // The backend keeps the pick-up shipment of a bag whose last pick-up has gone.
  const isCollected = productItems.some((item) => item.bopis || item.shipmentId === DeliveryOption.Store);
  // The dates have to be added before pick-up shipments are filtered out below, since removing one
  // would shift the indexes into the document.
  const shipments = order.shipments.map((shipment, index) => ({
    ...shipment,
    estDelivery: estimatedDelivery(document.shipments?.[index]),
  }));
  return {
    ...order,
    productItems,
    shipments: shipments.filter((shipment) => isCollected || !isPickUp(shipment)),
    promos: [...pullOrderPriceAdjustments(adjustments, []), ...pullItemsPromos(lines)],
    fullName: document.billing_address?.full_name,
    pickup: isCollected ? pickupOf(document) : undefined,
    subtotal: usd(amountOf(document.product_sub_total)),
    shipping: usd(amountOf(document.shipping_total)),
    tax: usd(amountOf(document.tax_total)),
    total: usd(amountOf(document.order_total)),
  };
}
