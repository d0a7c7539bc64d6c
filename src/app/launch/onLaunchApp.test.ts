/*
 * Starts the whole app against the sandbox and checks what a launch reads, in which order, and
 * what the vendors are told. Guest, member and first run are compared by the list that shopReads
 * takes from the sandbox's requests. Other tests stall or break requests or the storage, to show
 * what a launch waits for and how it catches up afterwards. The listeners of each start live on,
 * so the first and last tests must keep their places.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { firstValueFrom, of } from 'rxjs';
import { getExternalData } from '@/framework/app/registries';
import { storage } from '@/platform/storage/storage';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { getCustomerNumber, getEmail, getOrders } from '@/state/selectors/account';
import { getCart, getCartItemsCount } from '@/state/selectors/cart';
import { getAccountLoadingDuringAppLaunch } from '@/state/selectors/global';
import { getMaxStockLevel } from '@/state/selectors/product';
import { getWishlistData } from '@/state/selectors/wishlist';
import { signInAs } from '@/testing/commerce';
import { fakeDevice, setOnline } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { adobeHits, sentTo } from '@/testing/vendors';

/**
 * Listed in the order of the requests, as the tests compare the order, too.
 */
const SITE_CONTENT = ['content/mobileSitePrefContentAsset', 'content/mobilePaymentSitePrefContentAsset'];
const RETURNS = 'content/pdp-shipping-returns-app';

/**
 * Keeps the GET requests to the shop and cuts each path down to what follows the version, such as
 * "customers/1/baskets".
 */
const shopReads = () =>
  sandbox()
    .requests.filter(({ method, path }) => method === 'GET' && path.includes('/v20_10/'))
    .map(({ path }) => path.split('/v20_10/')[1]);

afterEach(() => jest.restoreAllMocks());

// First, as each start leaves its listeners behind.
test('each change of tab is reported once', async () => {
  await startWholeApp();
  for (const name of ['Shop', 'Shop', 'Stores']) {
    await act(async () => fireEvent.press(screen.getByRole('tab', { name })));
  }
  // Three presses, two reports: the second press on Shop changes nothing.
  expect(adobeHits('Bottom nav click')).toMatchObject([
    { data: { tabId: 'SHOP_TAB' } },
    { data: { tabId: 'STORES_TAB' } },
  ]);
});

test('a guest’s start loads the site’s settings, then the bag, and names nobody to the vendors', async () => {
  // Stands for an earlier run that left the mark at "Y", which this start has to turn into "N".
  fakeDevice.storage.set('firstTimeSignIn', 'Y');
  const { store } = await startWholeApp();
  await waitFor(() => expect(getCart(store.getState())?.id).toBeTruthy());

  expect(shopReads()).toEqual([...SITE_CONTENT, RETURNS, expect.stringMatching(/baskets$/)]);
  expect(getAccountLoadingDuringAppLaunch(store.getState())).toBe(false);
  expect(fakeDevice.storage.get('firstTimeSignIn')).toBe('N');
  expect(sentTo('consent', 'startSDK')).toHaveLength(1);
  expect(sentTo('appsFlyer', 'initSdk')).toHaveLength(1);
  expect(sentTo('dynatrace', 'identifyUser')).toEqual([]);
});

test('a member’s start loads the account before all that is theirs, and tells the vendors who they are', async () => {
  const { id, email } = shopSamples.member;
  // The monthly profile upload is not due.
  fakeDevice.storage.set('brazeMonthlyCheck', new Date().toISOString().slice(0, 10));
  await signInAs();
  const { store } = await startWholeApp();
  await waitFor(() => expect(getOrders(store.getState())).not.toEqual([]));

  const reads = shopReads();
  // The first four have a fixed order, with the account last, because the later reads need to know
  // the member.
  expect(reads.slice(0, 4)).toEqual([...SITE_CONTENT, RETURNS, `customers/${id}`]);
  // These may come in any order and among others, so only their presence is checked.
  expect(reads.slice(4)).toEqual(
    expect.arrayContaining(
      ['baskets', 'product_lists', 'addresses'].map((part) => `customers/${id}/${part}`),
    ),
  );
  expect(getEmail(store.getState())).toBe(email);
  expect(fakeDevice.storage.get('isEmployee')).toBe('false');
  // Compared as a whole list, so telling the vendor twice would fail, too.
  expect(sentTo('appsFlyer', 'setCustomerUserId')).toEqual([[id]]);
  expect(sentTo('geofencing', 'setUserId')).toEqual([[id]]);
  expect(sentTo('braze', 'changeUser')).toContainEqual([getCustomerNumber(store.getState())]);
  expect(adobeHits('Successful Login')).toHaveLength(1);
  // Without a registered source the empty stream makes firstValueFrom reject, so the test fails
  // instead of waiting.
  expect(await firstValueFrom(getExternalData('customerId') ?? of())).toBe(id);
});

test('a member’s start waits for nothing of the shop but the account, and follows what comes later', async () => {
  await signInAs();
  // Stalled requests neither answer nor fail, so a start that waited for one of them would never
  // get past the next step.
  const late = sandbox().breakRequest(/\/content\/|POST .*\/sessions/, 'stall', {
    times: Number.POSITIVE_INFINITY,
  });
  const { store } = await startWholeApp();
  expect(getEmail(store.getState())).toBe(shopSamples.member.email);
  // Shows that the settings are really still on their way when the start is done.
  expect(getMaxStockLevel(store.getState())).toBeUndefined();

  late.mend();
  await waitFor(() => expect(getMaxStockLevel(store.getState())).toBe(10));
  await waitFor(() => expect(getOrders(store.getState())).not.toEqual([]));
});

test('a member whose account could not be read at launch has it all after a pull on For You', async () => {
  const { id, email } = shopSamples.member;
  await signInAs();
  // The pattern ends at the id or a question mark, so only the account itself fails, while paths
  // below it, such as its baskets, are still answered.
  const outage = sandbox().breakRequest(
    new RegExp(`GET .*/customers/${id}(\\?|$)`),
    { status: 503 },
    { times: Number.POSITIVE_INFINITY },
  );
  const { store } = await startWholeApp();
  expect(getEmail(store.getState())).toBe('');

  outage.mend();
  // Stands for the pull on For You. It is not awaited, as the account comes back as a consequence
  // and not as its result.
  act(() => void fetchStories(store.dispatch));
  await waitFor(() => expect(getOrders(store.getState())).not.toEqual([]));
  await waitFor(() => expect(getWishlistData(store.getState())?.type).toBe('wish_list'));
  expect(getEmail(store.getState())).toBe(email);
  // Told once, after the account was read at last: the failed launch had not named the member.
  expect(sentTo('appsFlyer', 'setCustomerUserId')).toEqual([[id]]);
});

test('a first run loads only the site’s settings', async () => {
  await startWholeApp({ firstRun: true });
  // Neither the returns text nor a bag is read, unlike at a guest's later start.
  await waitFor(() => expect(shopReads()).toEqual(SITE_CONTENT));
  expect(sentTo('consent', 'startSDK')).toEqual([]);
  expect(sentTo('appsFlyer', 'initSdk')).toHaveLength(1);
});

test('stored values that cannot be read neither hold up the start data nor bring the welcome pages back', async () => {
  const { getItem } = storage;
  jest
    .spyOn(storage, 'getItem')
    .mockImplementation((key) =>
      ['FTUE', 'firstTimeSignIn', 'devKeepPage'].includes(key)
        ? Promise.reject(new Error('Unreadable'))
        : getItem(key),
    );
  const { store } = await startWholeApp({ getInitialURL: () => Promise.reject(new Error('No activity')) });
  await waitFor(() => expect(getCart(store.getState())?.id).toBeTruthy());
  // A home tab that opens the welcome pages leaves this to them.
  expect(sentTo('braze', 'requestPushPermission')).toHaveLength(1);
});

// Last, as the earlier starts' listeners hear of the connection, too.
test('a bag that could not be read at launch is counted as soon as the connection is back', async () => {
  await signInAs();
  sandbox().shop.putInBasket(shopSamples.member.id, samples.polo.variantId, 2);
  const outage = sandbox().breakRequest('/baskets', 'drop', { times: Number.POSITIVE_INFINITY });
  const { store } = await startWholeApp();
  // Waits for the launch's own read to fail, or the bag could be filled by that read and not by
  // the return of the connection.
  await waitFor(() => expect(store.getState().cart.data.error).toBeTruthy());

  act(() => setOnline(false));
  // Mended while offline, so the first read after the connection returns already succeeds.
  outage.mend();
  act(() => setOnline(true));
  await waitFor(() => expect(getCartItemsCount(store.getState())).toBe(2));
});
