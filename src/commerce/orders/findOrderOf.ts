import maxBy from 'lodash/maxBy';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { OrderDocument } from '@/commerce/wire/order';

/** How far the device's clock may run ahead of the backend's. */
const CLOCK_SLACK_MS = 10 * 60_000;

const createdAt = ({ creation_date = '' }: OrderDocument) => Date.parse(creation_date);

/** The order that a bag became when it was sent at that time. An earlier order of the same things is not it. */
export function findOrderOf(
  { items, total }: Pick<NormalizedCart, 'items' | 'total'>,
  orders: OrderDocument[],
  sentAt: number,
): OrderDocument | undefined {
  const matches = orders.filter(
    (order) =>
      createdAt(order) >= sentAt - CLOCK_SLACK_MS &&
      total?.value.equals(order.order_total ?? Number.NaN) &&
      items.every(({ productId, quantity }) =>
        order.product_items?.some((line) => line.product_id === productId && line.quantity === quantity),
      ),
  );
  return maxBy(matches, createdAt);
}
