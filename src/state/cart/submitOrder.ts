import { commerceDataSource } from '@/commerce/dataSource';
import type { PlacedOrder } from '@/commerce/records/order';
import { takeTurn } from './changeBasket';

/** Places the order that cards pay. The basket in the store stays as it was ordered. */
export const submitOrder = (cartId: string): Promise<PlacedOrder> =>
  takeTurn(() => commerceDataSource.submitOrder(cartId));
