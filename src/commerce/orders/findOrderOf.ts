import Decimal from 'decimal.js';
import maxBy from 'lodash/maxBy';
import type { OrderDocument } from '@/commerce/wire/order';

/** An order that has been sent, as the device keeps it until the answer is known. */
export interface SentOrder {
  basketId: string;
  /** Only an order that is paid on a provider's page has its number beforehand. */
  reservedNumber?: string;
  /** Milliseconds since 1970. */
  sentAt: number;
  lines: { productId: string; quantity: number }[];
  total?: string;
}

/** How far the device's clock may run ahead of the backend's. */
const CLOCK_SLACK_MS = 10 * 60_000;

const createdAt = ({ creation_date = '' }: OrderDocument) => Date.parse(creation_date);

/** What became of an order that was sent. An earlier order of the same things is not it. */
export function findOrderOf(
  { lines, total, sentAt }: SentOrder,
  orders: OrderDocument[],
): OrderDocument | undefined {
  const matches = orders.filter(
    (order) =>
      createdAt(order) >= sentAt - CLOCK_SLACK_MS &&
      new Decimal(order.order_total ?? Number.NaN).equals(total ?? Number.NaN) &&
      lines.every(({ productId, quantity }) =>
        order.product_items?.some((line) => line.product_id === productId && line.quantity === quantity),
      ),
  );
  return maxBy(matches, createdAt);
}
