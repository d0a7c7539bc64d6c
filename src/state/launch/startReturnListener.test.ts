/*
 * Sends the app to the background and back with the clock moved on, and checks what the return
 * listener reads again. Short absences cover the bag and a member who is missing from the store;
 * longer ones cover the half-hour limit for content, account and lists. The sandbox plays the
 * service, so tests change its data directly to stand for other devices.
 */
import { waitFor } from '@testing-library/react-native';
import { sleep } from '@/foundation/utils/sleep';
import { recentFailures } from '@/platform/failures/recordFailure';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { discoverActions } from '@/state/discover/discoverActions';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getAccount } from '@/state/selectors/account';
import { getCartItemsCount } from '@/state/selectors/cart';
import { getDiscoverMessages } from '@/state/selectors/discover';
import { getProductContentSelector } from '@/state/selectors/product';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { MINUTE, signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { setAppState } from '@/testing/device';
import { fillBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';
import { startReturnListener } from './startReturnListener';

const { member } = shopSamples;

/**
 * The clock is moved between the two app states and then stands still. Absences add up within a
 * test, since each starts from the mocked time: 5 and then 60 minutes end 65 minutes after the
 * start.
 */
function stayAway(minutes: number) {
  setAppState('background');
  const then = Date.now() + minutes * MINUTE;
  jest.spyOn(Date, 'now').mockImplementation(() => then);
  setAppState('active');
}

// Puts the real clock back, or the next test would start at the time where this one stopped.
afterEach(() => jest.restoreAllMocks());

test('the bag’s icon counts what a guest has added elsewhere', async () => {
  const store = await fillBag([samples.polo]);
  const stop = startReturnListener(store);
  const { shop } = sandbox();
  // Goes straight to the service's basket, past the store, which still counts one item until the
  // listener catches up.
  shop.putInBasket(shop.readBasket()?.customerId ?? '', samples.sale.variantId);
  stayAway(1);
  await waitFor(() => expect(getCartItemsCount(store.getState())).toBe(2));
  stop();
});

test('a member whose account could not be read at launch is one again', async () => {
  const store = createTestStore();
  // Signs in without telling the store, so the listener finds no customer id there and has to
  // resume the session.
  await signInAs(member);
  const stop = startReturnListener(store);
  stayAway(1);
  await waitFor(() => expect(getAccount(store.getState())?.email).toBe(member.email));
  stop();
});

test('after a long absence a guest finds what the editors have published since, and the settings of today', async () => {
  const store = createTestStore();
  const { dispatch, getState } = store;
  // Starts from a known empty list. It stays empty unless the stories are fetched again, which
  // tells the two absences apart.
  dispatch({ type: discoverActions.get.done, value: [] });
  const stop = startReturnListener(store);
  stayAway(5);
  // Leaves time for a fetch that should not happen to show itself. Five minutes is below the limit
  // of thirty.
  await sleep(100);
  expect(getDiscoverMessages(getState())).toEqual([]);

  stayAway(60);
  await waitFor(() => expect(getDiscoverMessages(getState())).not.toEqual([]));
  await waitFor(() => expect(getProductContentSelector(getState()).giftCards).toBeDefined());
  stop();
});

test('after a long absence a member finds the account as other devices have left it', async () => {
  const store = createTestStore();
  const { dispatch, getState } = store;
  await signInMember(store);
  await fetchProductLists(dispatch, member.id);
  const stop = startReturnListener(store);
  const account = sandbox().shop.members.get(member.id);
  // Edits the sandbox's own record after the store has loaded its copy, so the two differ until
  // the account is read again.
  Object.assign(account ?? {}, { email: 'maya@example.com' });
  for (const list of account?.productLists ?? []) list.items = [];
  const sent = sandbox().requests.length;
  stayAway(5);
  expect(sandbox().requests).toHaveLength(sent);

  // Every read of the customer fails until the outage is mended, however often it is tried.
  const outage = sandbox().breakRequest(/GET .*customers/, { status: 503 }, { times: Infinity });
  // Remembers the newest failure, so that the wait below can tell when another has been recorded.
  const [earlier] = recentFailures();
  stayAway(60);
  await waitFor(() => expect(recentFailures()[0]).not.toBe(earlier));
  outage.mend();
  // One minute is enough here: the failed account read did not move the time of the last reading,
  // so more than half an hour still counts as passed.
  stayAway(1);
  await waitFor(() => expect(getAccount(getState())?.email).toBe('maya@example.com'));
  await waitFor(() => expect(getWishlistProductIds(getState())).toEqual([]));
  stop();
});
