/*
 * Builds the document of a placed order by laying order fields over the members that
 * purchaseMembers gives for the same purchase. Each product line gains a delivery day, and whether
 * the shop lists the order as failed decides the three statuses together.
 */
import { settings } from '@/sandbox/settings';
import type { Order, Shop } from '@/sandbox/shop/types';
import { purchaseMembers } from './basketDocument';
import { fullNameOf } from './customerDocuments';
import { shopDay } from './shipmentDocuments';

export function orderDocument(shop: Shop, order: Order, origin: string) {
  const purchase = purchaseMembers(shop, order, origin);
  const [home] = purchase.shipments;
  // The `in` test is needed because a pick-up shipment has no c_shippingMethodEdd. Without a
  // chosen method the value is undefined, and lines then show the day of the order, as pick-up
  // lines do.
  const homeArrival = home && 'c_shippingMethodEdd' in home ? home.c_shippingMethodEdd : undefined;
  return {
    ...purchase,
    product_items: purchase.product_items?.map((line) => ({
      ...line,
      c_dateEDDFilled: (!line.c_IsBopis && !('c_isVGC' in line) && homeArrival) || shopDay(order.placedAt),
    })),
    order_no: order.number,
    order_token: order.basket.id,
    site_id: settings.siteId,
    creation_date: order.placedAt.toISOString(),
    customer_name: fullNameOf(order.basket.billingAddress ?? {}),
    channel_type: 'storefront',
    ...(shop.failedOrders.includes(order)
      ? { status: 'failed', confirmation_status: 'not_confirmed', payment_status: 'not_paid' }
      : { status: 'new', confirmation_status: 'confirmed', payment_status: 'paid' }),
  };
}
