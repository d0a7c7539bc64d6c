import { commerceDataSource } from '@/commerce/dataSource';
import { removeToken } from '@/commerce/storage/credentials';
import { env } from '@/framework/env/env';
import { Navigation } from '@/platform/navigation/Navigation';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { samples } from '@/sandbox/catalogue/samples';
import { takeTurn } from '@/state/cart/changeBasket';
import { signInAs } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, sentTo } from '@/testing/vendors';
import { getInitialURL } from './getInitialURL';
import { formatUrl } from './linkTargets';

const site = (path: string) => `${env.app.siteName}/${path}`;
const opened = jest.fn();

// The mock is shared by the whole module and some tests swap the timers or spy on Navigation, so
// each test has to hand these back.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  opened.mockClear();
});

// A guest reaches the wishlist and support screens, but their flags are for members and stay down.
// Search has no such limit. 'SEARCH' is not among the listed spellings, so it comes back
// unchanged.
test.each([
  ['zuzir://orders', 'zuzir://account/orders', undefined],
  ['zuzir://wishlist', 'zuzir://account', undefined],
  ['zuzir://support', 'zuzir://account/support', undefined],
  ['zuzir://Search', '', 'deeplinkedSearch'],
  ['zuzir://SEARCH', 'zuzir://SEARCH', undefined],
  ['zuzir://chat', '', undefined],
])('%s opens "%s"', async (url, target, flag) => {
  expect(await formatUrl(url)).toBe(target);
  // Compares the entire storage, so a stray write fails the test too.
  expect(Object.fromEntries(fakeDevice.storage)).toEqual(flag ? { [flag]: 'deeplinked' } : {});
});

describe('a payment that returns when its page has gone', () => {
  const openReturn = async (path: string) => {
    expect(await formatUrl(site(path))).toBe('zuzir://cart');
    // formatUrl does not wait for the message about the approval. An empty turn queued behind the
    // reading of the bag ends after it, so the alerts are complete when they are read.
    await takeTurn(async () => undefined);
    return fakeDevice.alerts.map(({ message }) => message);
  };
  const TOLD = [expect.stringContaining('your order has yet to be placed')];

  it.each([
    ['return?isFromCart=false&token=EC-1', TOLD],
    ['us/checkoutPaymentReturn?result=success&redirectResult=abc', TOLD],
    ['us/checkoutPaymentReturn?result=cancel', []],
    ['cancel?token=EC-1', []],
  ])('by %s leads to the bag', async (path, alerts) => {
    await commerceDataSource.addLines([{ productId: samples.polo.variantId }]);
    // This payment makes the bag bear out an approval. The two cancelled returns stay silent in
    // spite of it.
    await commerceDataSource.addPayment(undefined, { paymentMethodId: 'PayPal' });
    expect(await openReturn(path)).toEqual(alerts);
  });

  it('is not believed of a bag that holds none, but where the bag cannot be read', async () => {
    await commerceDataSource.addLines([{ productId: samples.polo.variantId }]);
    expect(await openReturn('return?isFromCart=true')).toEqual([]);

    await removeToken();
    // Dropping the requests without limit means that no retry can succeed. The failed read leaves
    // no bag, and then the link is believed.
    sandbox().breakRequest(/baskets|oauth2/, 'drop', { times: Infinity });
    expect(await openReturn('return?isFromCart=true')).toEqual(TOLD);
  });
});

test('a payment that returns while its page waits leads nowhere', async () => {
  // A waiting page ends followPaymentReturn at once with "", before the bag is consulted.
  jest.spyOn(Navigation, 'mustBeFinished').mockReturnValue(true);
  expect(await formatUrl(site('return?isFromCart=false&token=EC-1'))).toBe('');
  expect(fakeDevice.alerts).toEqual([]);
});

test.each([
  ['zuzir://support', 'zuzir://account/support', 'deeplinkedAccountFaq'],
  ['zuzir://wishlist', 'zuzir://account', 'deeplinkedWishlist'],
])('%s asks for a part of the account that only a member has', async (url, target, flag) => {
  await signInAs();
  expect(await formatUrl(url)).toBe(target);
  expect(fakeDevice.storage.get(flag)).toBe('deeplinked');
});

test('the personal listing’s link takes a guest to the account tab and a member home', async () => {
  expect(await formatUrl(site('pplp/account?x=1'))).toBe('zuzir://account');
  await signInAs();
  expect(await formatUrl(site('pplp/account?x=1'))).toBe('zuzir://for-you');
});

test('a launch link is rewritten, and its campaign is reported', async () => {
  // One query covers four rules: keys match in any case, an empty value is dropped, "+" reads as a
  // space, and a key outside the campaign set is ignored. The opened link still keeps the query as
  // written.
  const query = '?UTM_Source=mail&utm_term=&utm_campaign=spring+sale&other=1';
  fakeDevice.initialURL = site(`men/1.html${query}`);

  expect(await getInitialURL()).toBe(`zuzir://men/1.html${query}`);
  const [hit] = adobeHits('utmparameters');
  expect(hit?.data).toMatchObject({ utm_source: 'mail', utm_campaign: 'spring sale' });
  expect(hit?.data).not.toHaveProperty('utm_term');
});

test('a fixed link waits for the tabs at launch', async () => {
  jest.useFakeTimers();
  fakeDevice.initialURL = site('Giftcertpurchase');
  void getInitialURL().then(opened);

  // Stops 1 ms short of the 500 ms that tabs get off Android, then crosses it, which pins the
  // delay from both sides.
  await jest.advanceTimersByTimeAsync(499);
  expect(opened).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(opened).toHaveBeenCalledWith('zuzir://product/31162');
});

// The last column is a function so that the calls are counted after each round, not when the table
// is built.
test.each([
  [site('account'), 500, () => opened.mock.calls],
  ['zuzir://chat', 5000, () => sentTo('chat', 'displayChat')],
])('who has gone to another screen since a launch by %s stays there', async (url, delay, shown) => {
  jest.useFakeTimers();
  Navigation.registerComponent('TAB', () => () => null);
  const children = ['HOME', 'SHOP'].map((id) => ({
    stack: { children: [{ component: { id, name: 'TAB' } }] },
  }));
  // Round 0 selects the tab already showing, so the link opens. Round 1 moves to the other tab 1
  // ms before the delay ends, so nothing is added and the count remains 1.
  for (const tab of [0, 1]) {
    await Navigation.setRoot({ root: { bottomTabs: { children } } });
    fakeDevice.initialURL = url;
    void getInitialURL().then((link) => link && opened(link));
    await jest.advanceTimersByTimeAsync(delay - 1);
    await Navigation.selectTab(tab);
    await jest.advanceTimersByTimeAsync(1);
    // Who has stayed gets what the app was launched for.
    expect(shown()).toHaveLength(1);
  }
});

// The push link skips acceptLink, so it keeps the site's address and its utm_source is not
// reported.
test('a push message’s link wins, as it is', async () => {
  fakeDevice.initialURL = 'zuzir://cart';
  stageVendorAnswer('braze', 'getInitialURL', site('contactus?utm_source=push'));
  expect(await getInitialURL()).toBe(site('contactus?utm_source=push'));
  expect(adobeHits()).toEqual([]);
});

test('one more slash after the scheme changes nothing', async () => {
  fakeDevice.initialURL = 'zuzir:///account/orders';
  expect(await getInitialURL()).toBe('zuzir://account/orders');
  stageVendorAnswer('braze', 'getInitialURL', 'zuzir:///cart');
  expect(await getInitialURL()).toBe('zuzir://cart');
});

// One address for each reason to decline: the onelink text, an associated domain, and the sign-in
// return.
test.each([
  'https://shop.onelink.example/a',
  `https://${env.app.associatedDomains[0]}/AbC1/spring`,
  'zuzir://oauth?code=1',
])('%s is left to others', async (url) => {
  fakeDevice.initialURL = url;
  expect(await getInitialURL()).toBeUndefined();
  expect(fakeDevice.storage.size).toBe(0);
});
