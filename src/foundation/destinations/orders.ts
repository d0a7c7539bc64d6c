/*
 * Opens the order summary at a fixed path; the order's id travels as route data.
 */
import type { Destination } from './destination';

export interface OrderSummaryRouteData {
  orderId: string;
}

export const toOrderSummary = ({ orderId }: OrderSummaryRouteData): Destination => [
  '/account/order-summary',
  { orderId },
];
