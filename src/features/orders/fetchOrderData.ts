/*
 * Fetches one order's details with retries. askForOrder turns an empty or an error answer into a
 * thrown error, so that fetchOrderData can treat it like a lost connection.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import type { OrderDetail } from '@/commerce/records/orderHistory';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';

export async function askForOrder(orderNumber: string, customerNumber?: string): Promise<OrderDetail> {
  const order = await commerceDataSource.fetchOrder(orderNumber, customerNumber);
  if (!order) throw new Error('The order service gave an empty answer');
  if (order.status === 'Error') throw new Error('Error while fetching Order data');
  return order;
}

/** One order's details. It asks again after any failure, as often as the environment says. */
export async function fetchOrderData(orderNumber: string, customerNumber?: string): Promise<OrderDetail> {
  const { retries, factor, minTimeout, maxTimeout, randomize } = env.app.retry;
  for (let retry = 0; retry < retries; retry++) {
    try {
      // Without the await a rejection would bypass the catch, and nothing would be retried.
      return await askForOrder(orderNumber, customerNumber);
    } catch (error) {
      recordFailure(error);
      const spread = randomize ? 1 + Math.random() : 1;
      // With minTimeout 1000 and factor 2 the waits are 1000, 2000 and 4000. The spread can nearly
      // double them, and the cap comes last, so it holds for the spread too.
      await sleep(Math.min(Math.round(spread * minTimeout * factor ** retry), maxTimeout));
    }
  }
  // The last attempt: its error goes to the caller and is not recorded here.
  return askForOrder(orderNumber, customerNumber);
}
