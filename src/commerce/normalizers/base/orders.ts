/*
 * Turns order documents into order records. The header, the lines and the payments are mapped
 * separately and then merged, with one currency passed to all of them. Lines reuse the cart's line
 * mapper, so a change to that mapper reaches orders too.
 */
import { compact } from 'es-toolkit/array/compact';
import { address } from '@/commerce/normalizers/address';
import { makeCurrency } from '@/commerce/normalizers/money';
import { toDate } from '@/commerce/normalizers/toDate';
import type { OrderHeader, OrderItemRecord, OrderRecord } from '@/commerce/records/order';
import type { ProductItemDocument } from '@/commerce/wire/basket';
import type { OrderDocument } from '@/commerce/wire/order';
import { cartItem } from './cart';
import { customerAccount } from './customers';
import { payment } from './payments';
import { shipments } from './shipments';

/**
 * Adds the gift and shipment members to the shared cart line; shipmentId ties the line to one of
 * the order's shipments.
 */
function productItem(line: ProductItemDocument, currency: string): OrderItemRecord {
  const { gift = false } = line;
  return {
    ...cartItem(line, currency),
    gift,
    giftMessage: line.gift_message,
    shipmentId: line.shipment_id,
    shippingItemId: line.shipping_item_id,
  };
}

/** The members that every kind of order record has, payments aside. */
export function orderHeader(document: OrderDocument, currency: string): Omit<OrderHeader, 'payments'> {
  // The caller has already chosen the currency, so the document's own currency is not read here.
  const { order_no: orderId = '', customer_name: customerName = '' } = document;
  return {
    orderId,
    orderToken: document.order_token,
    status: document.status,
    confirmationStatus: document.confirmation_status,
    paymentStatus: document.payment_status,
    channelType: document.channel_type,
    siteId: document.site_id,
    creationDate: toDate(document.creation_date),
    currency,
    customerName,
    billingAddress: address(document.billing_address),
    shipments: shipments(document.shipments, currency),
  };
}

export function order(document: OrderDocument, fallbackCurrency: string): OrderRecord {
  // The fallback applies only when the document's currency is undefined; an empty string would be
  // kept.
  const { currency = fallbackCurrency } = document;
  // Null lines are removed before mapping because productItem destructures its argument and would
  // throw on null.
  return {
    ...orderHeader(document, currency),
    customerInfo: customerAccount(document.customer_info),
    productItems: compact(document.product_items ?? []).map((line) => productItem(line, currency)),
    payments: (document.payment_instruments ?? []).map((instrument) => payment(instrument, currency)),
    orderTax: makeCurrency(document.tax_total, currency),
    orderTotal: makeCurrency(document.order_total, currency),
  };
}

export function orders(documents: OrderDocument[] | undefined, fallbackCurrency: string): OrderRecord[] {
  // Anything but an array gives an empty list. The fallback is offered to each order separately,
  // so orders in different currencies can share one list.
  return Array.isArray(documents) ? documents.map((document) => order(document, fallbackCurrency)) : [];
}
