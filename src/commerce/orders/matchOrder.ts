import { minBy } from 'es-toolkit/array/minBy';
import { required } from '@/commerce/client/answers';
import type { OrderDocument } from '@/commerce/wire/order';
import type { SentOrder } from './sentOrders';

const createdAt = ({ creation_date = '' }: OrderDocument) => Date.parse(creation_date);

const isSince = (order: OrderDocument, moment = '') => createdAt(order) >= Date.parse(moment);

/** Whether the order has come to nothing, as when its payment was declined. */
export const hasFailed = ({ status }: { status?: string }): boolean => status === 'failed';

/** What the shop has declined of what was sent. Paying anew changes the basket, so an attempt before that is older. */
export const findDeclined = ({ basketChangedAt }: SentOrder, orders: OrderDocument[]): OrderDocument[] =>
  orders.filter((order) => hasFailed(order) && isSince(order, basketChangedAt));

/**
 * What became of a basket that is gone. A customer has one basket at a time, so it is the first order since the basket
 * began, whatever was changed in it after it was sent. An attempt that failed before it was changed last has left it the
 * basket, and so has one that is known to be declined. It fails while there is no telling.
 */
export function matchOrder(
  { basketCreatedAt, basketChangedAt, declined = [] }: SentOrder,
  orders: OrderDocument[],
): OrderDocument {
  const candidates = orders.filter(
    (order) =>
      isSince(order, hasFailed(order) ? basketChangedAt : basketCreatedAt) &&
      !declined.includes(order.order_no ?? ''),
  );
  return required(minBy(candidates, createdAt), 'No order matches the bag');
}
