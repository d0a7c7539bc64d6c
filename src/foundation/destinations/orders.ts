import type { OrderSummary } from '@/commerce/records/orderHistory';
import type { Destination } from './destination';

export interface OrderSummaryRouteData {
  orderId: string;
  /** Counts where the loaded order has no status. */
  orderStatus: string;
  trackingURL?: string;
  /** The order as the history has it, which alone knows the parcels. */
  externalOrder: OrderSummary;
}

export function toOrderSummary(order: OrderSummary, trackingURL?: string): Destination {
  const { orderId, orderStatus } = order;
  const data: OrderSummaryRouteData = { orderId, orderStatus, trackingURL, externalOrder: order };
  return ['/account/order-summary', data];
}
