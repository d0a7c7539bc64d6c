/*
 * Drives a real commerce client against the sandbox shop and checks what leaves the device, and
 * what the caller and the stored token look like after a refusal. The tests share one pattern:
 * stage a breakage or alter the shop's tokens, make a call through the client, then read the
 * sandbox's request list, the token storage or the device's alerts. Order matters within a test,
 * since a breakage must be in place before the request it is meant for, and a sign-in must come
 * before tokens are revoked.
 */
import { setEmailPassword } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import type { CommerceDataSource } from '@/commerce/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { sleep } from '@/foundation/utils/sleep';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newClient, quantitiesOf, requestsTo, signInAs, storedToken } from '@/testing/commerce';
import { fakeDevice, pressAlertButton } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { AuthGate } from './AuthGate';

// The pauses between tries resolve at once, so no test waits for them; the 429 cases read the
// mock's calls to learn how long the pause would have been.
jest.mock('@/foundation/utils/sleep', () => ({ sleep: jest.fn(async () => undefined) }));

const { member } = shopSamples;
/**
 * The part of a rejected request's error that these tests compare. It is used with toMatchObject,
 * so the error may carry more than the status.
 */
const refusedWith = (status: number) => ({ response: { status } });

describe('on the way out', () => {
  it('adds the locale and the app’s headers, and a token to open requests only for a member', async () => {
    // The staged header must reach the shop, because the pipeline merges the bot defence's headers
    // last.
    stageVendorAnswer('botDefence', 'getHeaders', { 'x-px-authorization': 'human' });
    const client = newClient();
    await client.fetchCategory('men');
    const { token } = await signInAs();
    // The stored email and password, not the token, are what make shouldAddAuth ask for a token on
    // an open request, so signing in is not enough here.
    await setEmailPassword(member.email, member.password);
    await setStorageValue(AsyncStorageKeys.IsEmployee, true);
    await client.fetchCategory('men');

    // The category address already has a query, so the locale is joined to it with an ampersand.
    // Both calls give the same address and differ in headers alone.
    const [asGuest, asMember] = requestsTo('/categories/men?levels=2&locale=en-US');
    expect(asGuest?.headers).toMatchObject({
      'user-agent': expect.stringMatching(/^App /),
      'x-apptype': 'HVAPP',
      'x-employee-tnc': 'false',
      'x-px-authorization': 'human',
    });
    expect(asGuest?.headers.authorization).toBeUndefined();
    expect(asMember?.headers).toMatchObject({ authorization: token.authorization, 'x-employee-tnc': 'true' });
  });

  it('sends searches to the proxy when it is on, as one visitor and without the shop API’s headers', async () => {
    await setStorageValue(AsyncStorageKeys.MulesoftEnabled, true);
    const client = newClient();
    expect((await client.fetchProductIndex({ keyword: 'polo' })).products.length).toBeGreaterThan(0);
    expect((await client.fetchFiltersAvailability({ keyword: 'polo' })).total).toBeGreaterThan(0);
    expect((await client.customSearchSuggestion('polo')).query).toBe('polo');

    const proxied = requestsTo('/proxy/');
    // Picks the visitor id and the hit count out of the address, as a pair such as [uid, '1'], so
    // that one comparison covers both.
    const visitors = proxied.map(({ url }) => /_br_uid_2=(uid=[^&]+):hc=(\d)/.exec(url)?.slice(1));
    const visitor = visitors[0]?.[0];
    // The first search finds no stored visitor and makes one, hence hit count 1. The later two
    // read the same id back and send 2.
    expect(visitors).toEqual([
      [visitor, '1'],
      [visitor, '2'],
      [visitor, '2'],
    ]);
    // viaSearchProxy sets the shop API's default headers to undefined, so this one must not reach
    // the proxy.
    expect(proxied[0]?.headers['x-dw-client-id']).toBeUndefined();
  });

  it('holds a token call back until the one before it succeeds, or for five seconds', async () => {
    jest.useFakeTimers();
    const gate = new AuthGate();
    const passed = jest.fn();
    // The first call passes an open gate and closes it behind itself, so the next one has to wait.
    await gate.enter();
    void gate.enter().then(passed);
    // One millisecond short of the limit the second call is still held; the next step brings the
    // total to 5000 and lets it through.
    await jest.advanceTimersByTimeAsync(4999);
    expect(passed).toHaveBeenCalledTimes(0);
    await jest.advanceTimersByTimeAsync(1);
    expect(passed).toHaveBeenCalledTimes(1);

    // The second call closed the gate again on passing. This third one is released by open() with
    // no time elapsed, and advancing by 0 merely lets the pending promises settle.
    void gate.enter().then(passed);
    gate.open();
    await jest.advanceTimersByTimeAsync(0);
    expect(passed).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });
});

describe('a 401', () => {
  it('for an invalid token drops it, so that the next request is a new guest’s', async () => {
    await signInAs();
    sandbox().shop.revokeTokens();
    const client = newClient();
    await expect(client.fetchSavedAddresses()).rejects.toMatchObject(refusedWith(401));
    // With no customer and no access token left in storage, the next request has to obtain a new
    // guest.
    expect((await storedToken()).token).toEqual({ auth_type: 'guest' });

    await client.fetchCart();
    expect((await storedToken()).token).toMatchObject({
      auth_type: 'guest',
      customer_id: expect.any(String),
    });
  });

  it('for a guest’s token is answered by a new guest, who has the bag', async () => {
    const polo = samples.polo.variantId;
    await newClient().addLines([{ productId: polo, quantity: 2 }]);
    sandbox().shop.revokeTokens();

    // The first client put in 2 and this one adds 1, so a total of 3 shows that the bag followed
    // the guest to the new token.
    expect(quantitiesOf(await newClient().addLines([{ productId: polo }]))).toEqual({ [polo]: 3 });
  });

  // The device's clock was ahead when the token came, and has been put right since.
  it('for a token that has expired against the device’s clock refreshes it, once for all requests', async () => {
    const { token } = await signInAs();
    sandbox().shop.expireTokens();
    const client = newClient();
    // This request leaves with the old token and is held in the sandbox while the two cart reads
    // are refused and renew the token.
    const late = sandbox().breakRequest('/addresses', 'stall');
    const addresses = client.fetchSavedAddresses();
    await late.reached;
    await Promise.all([client.fetchCart(), client.fetchCart()]);
    // The held request gets its answer when the token has already been replaced, so it must go out
    // again with the new one instead of refreshing a second time.
    late.mend();

    expect(await addresses).toHaveLength(3);
    expect(requestsTo('grant_type=refresh_token')).toHaveLength(1);
    // The same customer with a different access token is what tells a refresh from a new guest.
    expect((await storedToken()).token).toMatchObject({
      customer_id: token.customer_id,
      access_token: expect.not.stringMatching(token.access_token ?? ''),
    });
  });

  it('of another kind changes nothing', async () => {
    const { token } = await signInAs();
    // This fault type is not one of the two that tokenRefusalOf accepts, so the host is not asked
    // to replace the token.
    sandbox().breakRequest('/addresses', { status: 401, body: { fault: { type: 'ClientAccessForbidden' } } });
    await expect(newClient().fetchSavedAddresses()).rejects.toMatchObject(refusedWith(401));
    expect((await storedToken()).token).toEqual(token);
  });

  it('that arrives after a sign-in does not sign the member out', async () => {
    await createGuestToken();
    // The search leaves as the guest and is held until the member has signed in. Its 401 then
    // concerns a token that is no longer the stored one.
    const stall = sandbox().breakRequest('search_suggestion', 'stall');
    const late = newClient().customSearchSuggestion('polo');
    await stall.reached;
    sandbox().shop.revokeTokens();
    const { token } = await signInAs();
    stall.mend();

    // The late request fails instead of being repeated as another shopper, and the member's token
    // stays as it was.
    await expect(late).rejects.toThrow('401');
    expect((await storedToken()).token).toEqual(token);
  });
});

describe('a 403', () => {
  it('from the bot defence fails the request, with one alert at a time', async () => {
    // Three blocked answers: two for the simultaneous requests and one for the request after the
    // alert is closed.
    sandbox().breakRequest(
      'password_reset',
      { status: 403, body: { blockScript: '/captcha.js' } },
      { times: 3 },
    );
    const client = newClient();
    const reset = () => expect(client.forgotPassword(member.email)).rejects.toMatchObject(refusedWith(403));

    await Promise.all([reset(), reset()]);
    // The second blocked request finds the alert's flag set and shows nothing, yet it is rejected
    // like the first.
    expect(fakeDevice.alerts).toMatchObject([
      { title: 'An error has occurred\n', options: { cancelable: false } },
    ]);
    // Closing runs onPress, which clears the flag, so the third block may show an alert again.
    pressAlertButton('Close');
    await reset();
    expect(fakeDevice.alerts).toHaveLength(1);
  });

  it('from the backend shows no alert', async () => {
    await createGuestToken();
    // A guest asks for a member's record, so this 403 comes from the shop's own access rule and
    // not from the bot defence.
    await expect(newClient().authRequest('GET', `/customers/${member.id}`)).rejects.toMatchObject(
      refusedWith(403),
    );
    expect(fakeDevice.alerts).toEqual([]);
  });
});

it('passes a 409 on with its fault, for the caller to repeat', async () => {
  await signInAs();
  const body = { fault: { type: 'ConcurrentModificationException' } };
  sandbox().breakRequest('/product_lists/', { status: 409, body });

  await expect(
    newClient().customAddItemToProductList('list', { product_id: samples.polo.id, type: 'product' }),
  ).rejects.toMatchObject({ response: { status: 409, data: body } });
  // A single request shows that the pipeline does not repeat a 409 itself.
  expect(requestsTo('/product_lists/')).toHaveLength(1);
});

describe('a 429', () => {
  it.each([
    [3, 'fulfilled'],
    [4, 'rejected'],
  ])('%d times for a product leaves the read %s after four tries', async (times, status) => {
    // The mock is shared by both rows, so calls left from the first would spoil the count in the
    // second.
    jest.mocked(sleep).mockClear();
    sandbox().breakRequest('/products/', { status: 429 }, { times });

    // Three refusals leave the fourth try to succeed; four use up the last try too. allSettled
    // turns both outcomes into a status that the table can compare.
    expect(await Promise.allSettled([newClient().fetchProduct(samples.polo.id)])).toMatchObject([{ status }]);
    expect(requestsTo('/products/')).toHaveLength(4);
    expect(jest.mocked(sleep).mock.calls).toEqual([[5000], [5000], [5000]]);
  });

  it('for anything else fails at once', async () => {
    // The address has no "products" in it, so the rate-limit branch does not apply and there is no
    // pause.
    sandbox().breakRequest('/items', { status: 429 });
    await expect(newClient().addLines([{ productId: samples.polo.variantId }])).rejects.toMatchObject(
      refusedWith(429),
    );
    expect(requestsTo('/items')).toHaveLength(1);
  });
});

// Most of these answers have status 200, so the status cannot reveal them; each read has to notice
// that the body is not the record it asked for.
describe.each<[string, Failure]>([
  ['a page', 'not-json'],
  ['an error of its own', { status: 200, body: { error: 'Blocked' } }],
  ['an error with room for data', { status: 200, body: { data: null, message: 'Blocked' } }],
  ['an empty record', { status: 200, body: {} }],
  ['nothing', { status: 200, body: '' }],
])('when a proxy answers in the shop’s place with %s', (_, answer) => {
  it.each<[string, (client: CommerceDataSource) => Promise<unknown>]>([
    ['account', (client) => client.fetchAccount()],
    ['addresses', (client) => client.fetchSavedAddresses()],
    ['bag', (client) => client.fetchCart()],
    ['cards', (client) => client.fetchSavedPayments()],
    ['categories', (client) => client.fetchCategory()],
    ['products', (client) => client.fetchProducts([samples.polo.id])],
    ['search', (client) => client.fetchProductIndex({ keyword: 'polo' })],
    ['stores', (client) => client.getStores({ postalCode: '10001' })],
    ['suggestions', (client) => client.customSearchSuggestion('polo')],
    ['wardrobe', (client) => client.fetchWardrobeItems(member.id)],
    ['wishlist', (client) => client.customFetchProductLists(member.id)],
  ])('asking for the %s fails', async (_name, ask) => {
    await signInAs();
    const client = newClient();
    // Set after the sign-in, so that the token itself still comes from the shop, and without end,
    // so that repeated tries meet the same answer.
    sandbox().breakRequest('/qmdapi', answer, { times: Infinity });
    await expect(ask(client)).rejects.toThrow();
    // The product check reports the same bad answer as undefined instead of rejecting.
    expect(await client.checkProduct(samples.polo.id)).toBeUndefined();
  });
});
