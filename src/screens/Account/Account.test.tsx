/*
 * Checks the account screen, the order history and the store code against a sandbox shop whose
 * requests can be broken, stalled and counted. Most tests sign a member in on a fresh store, load
 * orders, render a page and then read the screen or the store. Together they guard two concerns: a
 * failed or pending read must not pass for a guest or an empty history, and paging must neither
 * lose nor double orders. The order of steps matters, since a fault must be set before the request
 * it is meant to hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { Notification } from '@/foundation/toast/Notification';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { allOrders } from '@/sandbox/shop/orders/orderHistory';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { CheckInQRCode } from '@/screens/CheckInQRCode/CheckInQRCode';
import { MyOrders } from '@/screens/MyOrders/MyOrders';
import { fetchAccount } from '@/state/account/fetchAccount';
import { askForOrdersAhead, fetchMoreOrders, fetchOrders } from '@/state/account/orders';
import { setAccountLoadingDuringAppLaunch, setRedirectAccountTabAction } from '@/state/global/setters';
import { getAccountOrdersDetails, getOrders } from '@/state/selectors/account';
import { getRedirectAccountTab } from '@/state/selectors/global';
import { requestsTo, signInAs } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { Account } from './Account';

const HISTORY = 'Service-OrderHistoryService';

/**
 * Signs in first, because the orders are fetched by customer number, and fills the store before
 * the first render. That fetch counts as one history request in the tests that count them.
 */
async function openAsMember() {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  await fetchOrders(store.dispatch, customerNumber);
  renderWithApp(<Account componentId="account" />, { store });
  // Lets effects and promises started by the first render settle, so later assertions see a quiet
  // page.
  await act(async () => undefined);
  return store;
}

/**
 * getByRole throws when nothing matches, so this fails by itself if the named tab exists but is
 * not selected.
 */
const activeTab = (name: string) => screen.getByRole('button', { name, selected: true });

// Also puts back properties swapped with replaceProperty, so the changed features of one test do
// not leak into the next.
afterEach(() => jest.restoreAllMocks());

test('nobody is taken for a guest while the launch still finds out who shops', async () => {
  // Nobody is signed in, yet the launch flag is still set, so the page must show progress instead
  // of the guest's buttons.
  const { store } = renderWithApp(<Account componentId="account" />);
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Sign in' })).toBeNull();

  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  expect(await screen.findByRole('button', { name: 'Sign in' })).toBeOnTheScreen();
});

test.each([
  ['the account page', <Account key="account" componentId="account" />, /^Welcome back/],
  ['a member’s page', <MyOrders key="orders" componentId="orders" />, /70001789/],
  ['the code for the store', <CheckInQRCode key="code" componentId="code" />, 'Maya Lindqvist'],
])('%s takes no member whose account cannot be read for a guest', async (_name, page, words) => {
  // Only the session exists at this point; the store gets its account from the fetch below, which
  // is made to fail.
  await signInAs();
  const store = createTestStore();
  // The fault lasts until it is mended, so repeated attempts cannot slip through and hide the
  // error state.
  const outage = sandbox().breakRequest(/GET .*\/customers\/[\w-]+$/, { status: 503 }, { times: Infinity });
  await fetchAccount(store.dispatch).catch(doNothing);
  // Ends the launch, so that what follows is the failed read and not the ordinary wait.
  setAccountLoadingDuringAppLaunch(store.dispatch, false);
  renderWithApp(page, { store });
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByRole('button', { name: 'Sign in' })).toBeNull();

  // Mended before the press, because the retry has to succeed for the member's own content to
  // appear.
  outage.mend();
  fireEvent.press(tryAgain);
  expect((await screen.findAllByText(words)).length).toBeGreaterThan(0);
});

test('a member who gave no name is greeted without one', async () => {
  const member = sandbox().shop.members.get(shopSamples.member.id);
  // The names are blanked in the shop before signing in, so the account that is read already lacks
  // them.
  if (member) Object.assign(member, { firstName: '', lastName: '' });
  await openAsMember();

  // A string name has to match whole, so a greeting with a dangling comma would fail.
  expect(screen.getByRole('heading', { name: 'Welcome back' })).toBeOnTheScreen();
});

test.each([
  ['the account page', <Account key="account" componentId="account" />, 'No active orders'],
  [
    'the order history',
    <MyOrders key="orders" componentId="orders" />,
    'We have no order records for this account.',
  ],
])('%s does not take orders that could not be read for none', async (_name, page, emptyTitle) => {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  // The page asks once more as it opens.
  sandbox().breakRequest(HISTORY, { status: 503 }, { times: 2 });
  // The rejection is the point of the setup and is swallowed, leaving the store with a failed read
  // before the page renders.
  await fetchOrders(store.dispatch, customerNumber).catch(doNothing);
  renderWithApp(page, { store });
  expect(await screen.findByText('Something went wrong, please try again later')).toBeOnTheScreen();

  // Both faults are spent by now, on the fetch above and on the page's own, so this third request
  // gets its answer.
  await pressWhenShown('Try again');
  await screen.findAllByText(/70001789/);
  expect(screen.queryByText(emptyTitle)).toBeNull();
});

// The page starts on Overview, so the first press changes nothing. Settings shows no orders, the
// change to Orders/Returns loads them, and pressing that tab again adds no request. With the fetch
// in openAsMember that makes two.
test('the orders are loaded again on a change to a tab that shows them, and only then', async () => {
  await openAsMember();
  for (const name of ['Overview', 'Settings', 'Orders/Returns', 'Orders/Returns']) await pressWhenShown(name);
  await screen.findByRole('button', { name: '+ LOAD MORE ORDERS' });

  expect(requestsTo(HISTORY)).toHaveLength(2);
});

test('another screen’s request opens a tab, and ends with that', async () => {
  const store = await openAsMember();
  // `void` drops the return value, since act would treat a returned promise as asynchronous work
  // to await.
  act(() => void setRedirectAccountTabAction(store.dispatch, AccountTabId.Settings));
  expect(activeTab('Settings')).toBeOnTheScreen();
  // The request is used up once followed; if it stayed, it could pull the shopper back to Settings
  // later.
  expect(getRedirectAccountTab(store.getState())).toBeUndefined();
});

test('a page that opens on the orders takes the answer that its press asked for', async () => {
  const store = createTestStore();
  const { customerNumber = '' } = await signInMember(store);
  // The request starts before the page exists, as it would on the press that leads there.
  askForOrdersAhead(customerNumber);
  setRedirectAccountTabAction(store.dispatch, AccountTabId.Orders);
  renderWithApp(<Account componentId="account" />, { store });

  expect(activeTab('Orders/Returns')).toBeOnTheScreen();
  await screen.findByRole('button', { name: '+ LOAD MORE ORDERS' });
  // One request in all: the page picked up the answer already under way and did not ask again.
  expect(requestsTo(HISTORY)).toHaveLength(1);
});

test('further orders that cannot be read leave the others, and the shopper is told', async () => {
  // An empty mock implementation records the call without showing a toast.
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openAsMember();
  await pressWhenShown('Orders/Returns');
  await screen.findByRole('button', { name: '+ LOAD MORE ORDERS' });
  // Broken only once the first page of orders is on screen, so it is the further page that fails.
  sandbox().breakRequest(HISTORY, { status: 500 });

  await pressWhenShown('+ LOAD MORE ORDERS');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(screen.getAllByText(/70001789/).length).toBeGreaterThan(0);
});

test('the oldest orders stay within reach when one is placed on another device meanwhile', async () => {
  const { shop } = sandbox();
  const [past] = allOrders(shop);
  // A copy of an existing order under another number; only the number tells it apart.
  const place = (number: string) => past && shop.orders.push({ ...past, number });
  // Six more on top of the shop's seven make the 13 that the announcement counts.
  for (const number of ['81', '82', '83', '84', '85', '86']) place(number);
  const store = await openAsMember();
  // `held` is the number of orders expected in the store afterwards, not the number added.
  const loadMore = async (held: number) => {
    await pressWhenShown('+ LOAD MORE ORDERS');
    await waitFor(() => expect(getOrders(store.getState())).toHaveLength(held));
  };
  await pressWhenShown('Orders/Returns');
  // Cleared so that announcements made while the page opened do not count below.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await loadMore(10);
  // Comparing the whole call list also proves that the message is spoken just once.
  await waitFor(() => expect(say.mock.calls).toEqual([['Showing 10 of 13', { queue: true }]]));

  // The new order arrives while 10 of 13 are held, and the change of tab below reloads the list.
  place('87');
  await pressWhenShown('Overview');
  // The 10 held stay and the new one joins them. The next page then adds the remaining three, 14
  // in all, and the button goes.
  await waitFor(() => expect(getOrders(store.getState())).toHaveLength(11));
  await pressWhenShown('Orders/Returns');
  await loadMore(14);
  expect(screen.queryByText('+ LOAD MORE ORDERS')).toBeNull();
});

test('without the wishlist feature there is no such tab, whoever asks for it', async () => {
  // The other features are spread in unchanged; an empty locale list leaves the wishlist on
  // nowhere.
  jest.replaceProperty(env.app, 'features', { ...env.app.features, wishlist: { locale: [] } });
  const store = await openAsMember();
  act(() => void setRedirectAccountTabAction(store.dispatch, AccountTabId.Wishlist));

  expect(activeTab('Overview')).toBeOnTheScreen();
  expect(screen.queryByText('Wishlist')).toBeNull();
});

test('a page that arrives twice adds its orders once', async () => {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  await fetchOrders(store.dispatch, customerNumber);
  // The key of the last order held marks where the next page begins.
  const key = getAccountOrdersDetails(store.getState())?.lastOrderHeaderKey;
  // Both calls carry the same key, so both ask for the same page; adding it twice would give more
  // than seven.
  await Promise.all([1, 2].map(() => fetchMoreOrders(store.dispatch, customerNumber, key)));

  expect(getOrders(store.getState())).toHaveLength(7);
});

test('a page that is asked for during a reload is not lost to it', async () => {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  await fetchOrders(store.dispatch, customerNumber);
  const key = getAccountOrdersDetails(store.getState())?.lastOrderHeaderKey;

  // The stalled request keeps the reload open until `mend` is called.
  const answer = sandbox().breakRequest(HISTORY, 'stall');
  const reload = fetchOrders(store.dispatch, customerNumber);
  // Waits for the second history request, after the first load, so the reload is truly under way
  // before the further page is asked for.
  await waitFor(() => expect(requestsTo(HISTORY)).toHaveLength(2));
  const further = fetchMoreOrders(store.dispatch, customerNumber, key);
  // Gives the further page time to act while the reload still hangs, which is the overlap under
  // test.
  await act(() => sleep(100));
  answer.mend();
  await Promise.all([reload, further]);

  expect(getOrders(store.getState())).toHaveLength(7);
});
