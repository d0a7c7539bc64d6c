/*
 * Checks that a read which set out before a change does not undo that change when its answer comes
 * late. Except for the paging test, each one holds back a request in the sandbox, makes the change
 * meanwhile, lets the old answer through and then asks the selectors. Every test starts with a new
 * store and a signed-in member.
 */
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import {
  getAccount,
  getAccountOrdersDetails,
  getCustomerNumber,
  getDefaultAddress,
  getOrders,
} from '@/state/selectors/account';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { accountActions } from './accountActions';
import { fetchSavedAddresses, updateAccountAddress } from './addresses';
import { fetchAccount } from './fetchAccount';
import { fetchMoreOrders, fetchOrders } from './orders';
import { editAccount } from './profile';

const { member } = shopSamples;

let store: AppStore;
beforeEach(async () => {
  store = createTestStore();
  await signInMember(store);
});

test('a changed name outlasts an account read that began before it', async () => {
  const slow = sandbox().breakRequest(/GET .*\/customers\/sample-member(\?|$)/, 'late-answer');
  const read = fetchAccount(store.dispatch);
  await slow.reached;
  const change = editAccount(store.dispatch, member.id, { lastName: 'Berg' });
  // The change may itself be queued behind the read that is held back, and awaiting it alone would
  // then never end. The 200 ms give it time to overtake the read if nothing makes it wait; after
  // that the read is let go in either case.
  await Promise.race([change, sleep(200)]);
  slow.mend();

  await Promise.all([read, change]);
  expect(getAccount(store.getState())?.lastName).toBe('Berg');
});

test('a new default address outlasts a read of the book that began before it', async () => {
  const slow = sandbox().breakRequest(/GET .*\/addresses/, 'late-answer');
  const read = fetchSavedAddresses(store.dispatch);
  await slow.reached;
  const change = updateAccountAddress(store.dispatch, { oldId: 'Mom', preferred: true }, member.id);
  await Promise.race([change, sleep(200)]);
  slow.mend();

  await Promise.all([read, change]);
  expect(getDefaultAddress(store.getState())?.id).toBe('Mom');
});

test('orders that were loaded after the first page outlast a reload of it, which brings the new ones', async () => {
  const { dispatch, getState } = store;
  const customerNumber = getCustomerNumber(getState());
  await fetchOrders(dispatch, customerNumber);
  await fetchMoreOrders(dispatch, customerNumber, getAccountOrdersDetails(getState())?.lastOrderHeaderKey);
  const numbers = getOrders(getState()).map(({ orderId }) => orderId);
  expect(numbers).toHaveLength(7);

  // Asks for the first page alone. Comparing the whole list of numbers shows that the later page
  // is still there, in the same order and with nothing doubled.
  await fetchOrders(dispatch, customerNumber);
  expect(getOrders(getState()).map(({ orderId }) => orderId)).toEqual(numbers);
});

test('an order outlasts a read of the history that began before it, also before the first', async () => {
  const { dispatch, getState } = store;
  const { shop } = sandbox();
  const slow = sandbox().breakRequest('OrderHistoryService', 'late-answer');
  const read = fetchOrders(dispatch, getCustomerNumber(getState()));
  await slow.reached;
  // The basket is filled and ordered in the sandbox shop itself, so the store learns of the order
  // only through the next fetch.
  shop.putInBasket(member.id, samples.virtualGiftCard.variantId, 1, { custom: { c_gcPrice: 50 } });
  const { number } = shop.orderOnWebsite(member.id);
  // This second read brings the new order while the first is still held back, so the older answer
  // arrives last.
  await fetchOrders(dispatch, getCustomerNumber(getState()));
  slow.mend();

  await read;
  // An empty page, dispatched by hand, is the extreme case of an outdated answer: even this must
  // not remove orders that the store already has.
  dispatch({ type: accountActions.fetchOrders.done, value: { orders: [] } });
  expect(getOrders(getState())[0]?.orderId).toBe(number);
  expect(getOrders(getState())).toHaveLength(6);
});
