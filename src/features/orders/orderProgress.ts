import { minBy } from 'es-toolkit/array/minBy';
import { uniq } from 'es-toolkit/array/uniq';
import { CANCELLED_STATUS, ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import type { OrderSummary, OrderSummaryItem } from '@/commerce/records/orderHistory';
import type { OrderDetailLine } from '@/commerce/wire/orderHistory';

const SUBMITTED_PERCENT = 20;

const PERCENTS = new Map<string | undefined, number>([
  [ORDER_STATUSES.SHIPPED, 100],
  [ORDER_STATUSES.PART_SHIPPED, 90],
  [ORDER_STATUSES.IN_SHIPMENT, 80],
  [ORDER_STATUSES.PART_IN_SHIPMENT, 70],
  [ORDER_STATUSES.BACKORDERED, 60],
  [ORDER_STATUSES.RELEASED, 40],
]);

const RETURNABLE = new Set<string | undefined>(Object.values(ORDER_STATUSES));

export const getOrderProgressPercent = (status?: string): number => PERCENTS.get(status) ?? SUBMITTED_PERCENT;

/** Half-way a pick-up is ready, and what the store is still waiting for is not. */
export const getBopisProgressPercent = (status?: string): number =>
  status === ORDER_STATUSES.BACKORDERED ? SUBMITTED_PERCENT : getOrderProgressPercent(status);

/**
 * The status of those of an order's lines that come together, without the cancelled ones. Where they differ it is the
 * order's, but a pick-up is only as far as its last line.
 */
export function getStatusOfLines(order: OrderSummary, lines: OrderSummaryItem[], isPickUp: boolean): string {
  const statuses = uniq(lines.map((line) => line.statuses?.[0]?.status ?? order.orderStatus));
  const open = statuses.filter((status) => status !== CANCELLED_STATUS);
  if (open.length > 1 && !isPickUp) return order.orderStatus;
  return minBy(open, getBopisProgressPercent) ?? statuses[0] ?? order.orderStatus;
}

export const shipItemsIsReturnable = (lines: OrderDetailLine[]): boolean =>
  lines.some(({ status }) => RETURNABLE.has(status));
