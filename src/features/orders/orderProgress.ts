import { ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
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

/** The same for a delivery and a pick-up. */
export const getOrderProgressPercent = (status?: string): number => PERCENTS.get(status) ?? SUBMITTED_PERCENT;

export const shipItemsIsReturnable = (lines: OrderDetailLine[]): boolean =>
  lines.some(({ status }) => RETURNABLE.has(status));
