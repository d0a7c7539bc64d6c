/*
 * Reads a line's own status and parcel from the order's fulfilment, with the order's status as the
 * fallback.
 */
import type { Line, Order } from '@/sandbox/shop/types';

export const statusOf = (order: Order, line: Line) => order.fulfilment?.[line.id]?.status ?? order.status;

/** Nothing until the line has been packed. */
export function trackingNumberOf(order: Order, line: Line) {
  const parcel = order.fulfilment?.[line.id]?.parcel;
  return parcel === undefined ? undefined : `1Z${order.number}0${parcel}`;
}
