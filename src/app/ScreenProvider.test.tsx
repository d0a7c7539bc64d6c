/*
 * Checks against the sandbox shop that what an outage kept from the app arrives later: the bag and
 * wishes on return to the app, an add once the connection is back, and the member with the next
 * screen. Each test breaks some requests, lets the app fail, mends the outage and waits for the
 * store to catch up. Two of them render only a text, as the recovery belongs to the app around the
 * screen.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { WishlistCarousel } from '@/features/tiles/WishlistCarousel/WishlistCarousel';
import { doNothing } from '@/foundation/utils/noop';
import { recentFailures } from '@/platform/failures/recordFailure';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { addToCart } from '@/state/cart/addToCart';
import { fetchCart } from '@/state/cart/fetchCart';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getEmail } from '@/state/selectors/account';
import { getCartItemsCount } from '@/state/selectors/cart';
import { requestsTo, signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { leaveAndReturn, setOnline } from '@/testing/device';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';

/**
 * The query must follow the name directly, so a request for something below the lists is not
 * counted.
 */
const LISTS = /GET .*product_lists\?/;

test('the bag’s count and the wishes come with the return to any screen, each asked for once', async () => {
  const store = createTestStore();
  const { customerId } = await signInMember(store);
  await fillBag([samples.polo], store);
  // Stays broken until mended, so both fetches below fail, and their errors are ignored.
  const outage = sandbox().breakRequest(/baskets|product_lists/, { status: 503 }, { times: Infinity });
  await fetchCart(store.dispatch).catch(doNothing);
  await fetchProductLists(store.dispatch, customerId).catch(doNothing);
  renderWithApp(<WishlistCarousel />, { store });
  await waitFor(() => expect(store.getState().productLists.data.loading).toBe(false));

  outage.mend();
  // Counted after the failed attempts, so that the one further request is due to the return.
  const before = requestsTo(LISTS).length;
  act(leaveAndReturn);
  expect(await screen.findByLabelText('Your Wishlist')).toBeOnTheScreen();
  await waitFor(() => expect(getCartItemsCount(store.getState())).toBe(1));
  expect(requestsTo(LISTS)).toHaveLength(before + 1);
});

test.each([
  ['beside others', [samples.sale]],
  ['as the first', []],
])('an add whose answer goes with the connection is in the bag once that is back, %s', async (_, lines) => {
  // The second case starts with a new store and no lines, so the add has to work without an
  // earlier bag.
  const store = lines.length ? await fillBag(lines) : createTestStore();
  renderWithApp(<Text>Product</Text>, { store });
  const add = /POST .*\/items/;
  sandbox().breakRequest(add, 'lose-answer');
  // The condition looks at the requests made so far, not at the one in hand: nothing is dropped
  // until an add has gone out.
  const outage = sandbox().breakRequest(() => requestsTo(add).length > 0, 'drop', { times: Infinity });
  const failures = recentFailures().length;
  await act(() => addToCart(store.dispatch, samples.polo.variantId).catch(doNothing));
  act(() => setOnline(false));
  // The add, and a look at the bag after it.
  await waitFor(() => expect(recentFailures().length).toBeGreaterThan(failures + 1));

  outage.mend();
  act(() => setOnline(true));
  // One line more than at the start: 2 beside the sale product, 1 in the bag that began empty.
  await waitFor(() => expect(getCartItemsCount(store.getState())).toBe(lines.length + 1));
});

test('a member whom an outage at launch has left unknown is found again by the next screen', async () => {
  const { id, email } = shopSamples.member;
  // The member is signed in, but the new store does not know them yet. Launch loading is then
  // marked as over, as it would be after a failed start.
  await signInAs();
  const store = createTestStore();
  setAccountLoadingDuringAppLaunch(store.dispatch, false);
  // The pattern ends right after the id or at a query, so requests below the customer, such as one
  // for their lists, still get through.
  const account = new RegExp(`GET .*/customers/${id}(\\?|$)`);
  const outage = sandbox().breakRequest(account, { status: 503 }, { times: Infinity });
  // The newest failure comes first, so a different one in this place shows that the first screen's
  // attempt has failed.
  const [earlier] = recentFailures();
  renderWithApp(<Text>Shop</Text>, { store });
  await waitFor(() => expect(recentFailures()[0]).not.toBe(earlier));
  outage.mend();
  // Mending the outage does not bring the member back by itself; the email is still empty until
  // another screen is drawn.
  expect(getEmail(store.getState())).toBe('');

  renderWithApp(<Text>Product</Text>, { store });
  await waitFor(() => expect(getEmail(store.getState())).toBe(email));
});
