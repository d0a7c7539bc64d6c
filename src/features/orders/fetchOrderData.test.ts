/*
 * Breaks requests to the order details service in the sandbox and checks that fetchOrderData
 * recovers or gives up. Both tests count on three retries in the environment's settings.
 */
import { pastOrders } from '@/sandbox/shop/orders/samplePastOrders';
import { requestsTo, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { fetchOrderData } from './fetchOrderData';

const DETAILS = 'OrderDetailsService';
const { number } = pastOrders.shipped;

beforeEach(() => signInAs());

test('an error answer, an empty one and a lost connection are each tried again', async () => {
  sandbox().breakRequest(DETAILS, { status: 200, body: { status: 'Error' } });
  sandbox().breakRequest(DETAILS, { status: 200, body: {} });
  sandbox().breakRequest(DETAILS, 'drop');

  // Three attempts inside the loop meet the failures, and the last one after it gets the order.
  expect(await fetchOrderData(number)).toMatchObject({ id: number, status: 'Shipped' });
});

test('it gives up after four attempts', async () => {
  await expect(fetchOrderData('404')).rejects.toThrow('Error while fetching Order data');
  expect(requestsTo(DETAILS)).toHaveLength(4);
});
