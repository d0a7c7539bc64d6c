import { minBy } from 'es-toolkit/array/minBy';
import { required } from '@/commerce/client/answers';
import type { OrderDocument } from '@/commerce/wire/order';
import type { SentOrder } from './sentOrders';

const createdAt = ({ creation_date = '' }: OrderDocument) => Date.parse(creation_date);

/**
 * What became of a basket that is gone. A customer has one basket at a time, so it is the first order since the basket
 * began, whatever was changed in it after it was sent. It fails while there is no telling.
 */
export function matchOrder({ basketCreatedAt }: SentOrder, orders: OrderDocument[]): OrderDocument {
  const since = Date.parse(basketCreatedAt ?? '');
  const candidates = orders.filter((order) => createdAt(order) >= since);
  return required(minBy(candidates, createdAt), 'No order matches the bag');
}
