/*
 * Signs a member in, loads the order list and then asks for one order out of it, which the
 * selector must return.
 */
import { fetchOrders } from '@/state/account/orders';
import { getAccount, getOrders } from '@/state/selectors/account';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fetchOrder } from './fetchOrder';
import { getOrder } from './selectors';

it('holds the order that was asked for', async () => {
  const store = createTestStore();
  await signInMember(store);
  const customerNumber = getAccount(store.getState())?.customerNumber;
  await fetchOrders(store.dispatch, customerNumber);
  // Takes the second order of the list. With fewer than two, `none` is asked for.
  const orderNumber = getOrders(store.getState())[1]?.orderId ?? 'none';

  await fetchOrder(store.dispatch, orderNumber, customerNumber);
  expect(getOrder(store.getState())).toMatchObject({ id: orderNumber });
});
