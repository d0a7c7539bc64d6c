import Decimal from 'decimal.js';
import minBy from 'lodash/minBy';
import { required } from '@/commerce/client/answers';
import type { OrderDocument } from '@/commerce/wire/order';
import type { SentOrder } from './sentOrders';

const createdAt = ({ creation_date = '' }: OrderDocument) => Date.parse(creation_date);

/**
 * What became of a basket that is gone. A customer has one basket at a time, so it is the first order since the basket
 * began: nothing, when the bag was ordered otherwise, such as on another device. It fails while there is no telling.
 */
export function findOrderOf(
  { lines, total, basketCreatedAt }: SentOrder,
  orders: OrderDocument[],
): OrderDocument | undefined {
  const since = Date.parse(basketCreatedAt ?? '');
  const order = required(
    minBy(
      orders.filter((each) => createdAt(each) >= since),
      createdAt,
    ),
    'No order matches the bag',
  );
  const isAsSent =
    new Decimal(order.order_total ?? Number.NaN).equals(total ?? Number.NaN) &&
    lines.every(({ productId, quantity }) =>
      order.product_items?.some((line) => line.product_id === productId && line.quantity === quantity),
    );
  return isAsSent ? order : undefined;
}
