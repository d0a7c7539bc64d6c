/*
 * Runs the token code against a simulated shop and login service, from a guest's first token
 * through sign-in, refresh and refusal to the hand-over of a lapsed guest's bag. Most tests put a
 * session in the store, age it with `expireTokenIn` or break a request, and then let a client call
 * trigger the renewal. They judge the outcome by what is stored afterwards and by the requests
 * that the sandbox logged. Races are staged with a stalled request: wait until it is reached,
 * change the session, then mend it.
 */
import { NoAnswerError } from '@/commerce/client/errors';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import {
  getEmailPassword,
  getToken,
  removeToken,
  setEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import { storage } from '@/platform/storage/storage';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import {
  DAY,
  expireTokenIn,
  MINUTE,
  newClient,
  olderGuestToken,
  quantitiesOf,
  requestsTo,
  signInAs,
  storedToken,
} from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { createGuestToken } from './createGuestToken';
import { getAuthUrl } from './getAuthUrl';
import { getSLASToken } from './getSLASToken';
import { getUsidAndCode } from './loginService';
import { SLASLogin } from './SLASLogin';
import { isRefreshTokenExpired, isTokenExpired, isTokenExpires } from './tokenState';
import { LoginType } from './types';

const { member, employee } = shopSamples;
const polo = samples.polo.variantId;

// A reporter stays installed until another replaces it, so without this a mock from one test could
// be called during the next.
afterEach(() => setCommerceReporter({}));

// The columns follow the limits in tokenState. 4 minutes is inside the 5-minute refresh window but
// not yet expired. At -30 days the 29 days that a refresh token outlives the expiry are over too,
// by one day. NaN makes each comparison false, so an unreadable expiry counts as none of the
// three.
it.each([
  [6 * MINUTE, [false, false, false]],
  [4 * MINUTE, [true, false, false]],
  [-MINUTE, [true, true, false]],
  [-30 * DAY, [true, true, true]],
  [Number.NaN, [false, false, false]],
])('with %d ms left, a token is due, expired, lapsed: %j', (left, expected) => {
  const token = { token: { auth_type: 'guest' as const }, expiresAt: new Date(Date.now() + left) };
  expect([isTokenExpires, isTokenExpired, isRefreshTokenExpired].map((test) => test(token))).toEqual(
    expected,
  );
});

describe('a guest token', () => {
  it('is made once for twenty requests on a fresh install', async () => {
    // The first request of a test run loads modules, which can take longer than callers wait for a token.
    await createGuestToken();
    // Brings back the state of a fresh install while the modules stay loaded. The log is emptied
    // as well, so that the token made for warming up is not counted below.
    await removeToken();
    sandbox().requests.length = 0;

    const client = newClient();
    // All twenty calls start before any of them is awaited, so they compete for a token that does
    // not exist yet.
    await Promise.all(Array.from({ length: 20 }, () => client.customSearchSuggestion('polo')));

    expect(requestsTo('/oauth2/authorize')).toHaveLength(1);
    const { token } = await storedToken();
    // One authorize request alone would not show that the waiting calls got its result. Each
    // search must carry the very token that was stored.
    expect(requestsTo('search_suggestion').map(({ headers }) => headers.authorization)).toEqual(
      Array(20).fill(token.authorization),
    );
  });

  it('is not waited for without end', async () => {
    const stall = sandbox().breakRequest('/oauth2/authorize', 'stall');
    const first = createGuestToken();
    // The second call waits for the one under way and then gives up. That does not cancel the
    // first, which still delivers its token once the stall is mended.
    await expect(createGuestToken()).rejects.toThrow('Guest token creation already in progress');
    stall.mend();
    expect((await first).token.customer_id).toBeTruthy();
  });

  it('does not sign out a shopper who signed in while it was made', async () => {
    const stall = sandbox().breakRequest('/oauth2/authorize', 'stall');
    const late = createGuestToken();
    // Without this wait the sign-in could come before the creation has sent anything, and the race
    // would not be tested.
    await stall.reached;
    await signInAs();
    stall.mend();

    // The overtaken call resolves to the member's session instead of the guest token it set out to
    // make, so its caller goes on as the shopper who is signed in.
    expect((await late).token.customer_id).toBe(member.id);
    expect((await storedToken()).token.customer_id).toBe(member.id);
  });

  it('never takes the place of a member who signs in just before it is made', async () => {
    const token = await SLASLogin(member.email, member.password);
    // Each `await undefined` lets one round of microtasks pass, so the member's token is written 0
    // to 59 rounds after the read began. That tries the write at many points between the read's
    // look at the store and its own write.
    for (let ticks = 0; ticks < 60; ticks += 1) {
      await removeToken();
      const read = newClient().fetchCart();
      for (let tick = 0; tick < ticks; tick += 1) await undefined;
      await setToken(token);
      // Whether the read succeeds is beside the point here; what counts is who is in the store
      // once it has settled.
      await read.catch(() => undefined);
      expect((await storedToken()).token.customer_id).toBe(member.id);
    }
  });

  it('is asked for twice, and the refusal reported once', async () => {
    const tokenRequestFailed = jest.fn();
    setCommerceReporter({ tokenRequestFailed });
    // Broken for one request only: the first attempt gets the 503, the second a token. Comparing
    // the whole list of calls checks the number of reports as well as their content.
    sandbox().breakRequest(
      '/oauth2/token',
      { status: 503, body: { message: 'Busy', status_code: '503' } },
      { times: 1 },
    );

    expect((await createGuestToken()).token.customer_id).toBeTruthy();
    expect(tokenRequestFailed.mock.calls).toEqual([
      [
        'Get SLAS token error',
        { error_message: 'Busy', status_code: '503', request_url: expect.stringMatching(/oauth2\/token$/) },
      ],
    ]);
  });
});

describe('signing in', () => {
  it('leaves the guest’s token alone when the password is wrong', async () => {
    await createGuestToken();
    const guest = await storedToken();

    // A wrong password is an answer, so the login resolves to a token with nothing but
    // `auth_type`. Callers have to look for a customer id; an exception comes only when the
    // service gave no proper answer, as in the next test.
    expect((await SLASLogin(member.email, 'wrong', guest)).token).toEqual({ auth_type: 'guest' });
    expect(await storedToken()).toEqual(guest);
  });

  // Neither a 200 nor a redirect is proof of a login: an error body or a redirect to some other
  // page must count as no answer, and not as a wrong password.
  it.each<Failure>([
    'drop',
    'not-json',
    { status: 503 },
    { status: 200, body: { error: 'Blocked' } },
    { status: 302, headers: { location: '/wifi/log-in' } },
  ])('fails when the service meets %j', async (failure) => {
    sandbox().breakRequest('/oauth2/login', failure);
    await expect(SLASLogin(member.email, member.password)).rejects.toThrow(NoAnswerError);
  });

  it('waits where the service has only just let the member in', async () => {
    const conflict = sandbox().breakRequest('/oauth2/login', { status: 409 });
    expect((await SLASLogin(member.email, member.password)).token.customer_id).toBe(member.id);
    // Ends the first breakage, so that exactly two conflicts lie ahead of the next login. One 409
    // is overcome, two make it fail.
    conflict.mend();
    sandbox().breakRequest('/oauth2/login', { status: 409 }, { times: 2 });
    await expect(SLASLogin(member.email, member.password)).rejects.toThrow(NoAnswerError);
  });

  it('stores nothing, and takes a new verifier each time', async () => {
    const guest = await createGuestToken();
    expect((await SLASLogin(member.email, member.password, guest)).token.customer_id).toBe(member.id);
    // `SLASLogin` only returns the member's token. Storing it is up to the caller, so until then
    // the guest's session stands.
    expect(await storedToken()).toMatchObject({ token: guest.token });

    const verifiers = requestsTo('code_verifier').map(({ url }) => /code_verifier=([^&]+)/.exec(url)?.[1]);
    // One verifier belongs to the guest token and one to the login. A reused verifier would leave
    // a single entry in the set.
    expect(new Set(verifiers).size).toBe(2);
  });

  it('starts at the provider’s page, and sends nothing for a return without a code', async () => {
    const socialLoginStarted = jest.fn();
    setCommerceReporter({ socialLoginStarted });
    expect(getAuthUrl('challenge', LoginType.Apple).uri).toMatch(/&hint=apple-login&.*&usid=$/);
    expect(socialLoginStarted).toHaveBeenCalledWith('apple');

    // The `#` at the end of the return address must not become part of the code.
    expect(getUsidAndCode('app:/oauth?usid=u&code=c#')).toEqual({ usid: 'u', code: 'c' });
    const { token } = await getSLASToken({ authUrl: 'app:/oauth?usid=u', codeVerifier: 'v' });
    expect(token.access_token).toBeUndefined();
    expect(sandbox().requests).toEqual([]);
  });
});

describe('a stored token', () => {
  // With 4 minutes left the token still works but is due; a day past its expiry it does not,
  // though its refresh token has 28 days to go. Both must lead to a refresh, shared by the two
  // requests.
  it.each([4 * MINUTE, -DAY])('with %d ms left is refreshed once, and stays the member’s', async (left) => {
    await signInAs();
    const old = await expireTokenIn(left);
    const client = newClient();
    await Promise.all([client.fetchSavedAddresses(), client.fetchSavedPayments()]);

    const { token } = await storedToken();
    expect(token).toMatchObject({ auth_type: 'registered', customer_id: old.token.customer_id });
    expect(token.access_token).not.toBe(old.token.access_token);
    expect(requestsTo('grant_type=refresh_token')).toHaveLength(1);
  });

  it.each<Failure>(['drop', 'not-json', { status: 503 }, { status: 200, body: { error: 'Blocked' } }])(
    'survives a refresh that meets %j',
    async (failure) => {
      await signInAs();
      // With a saved password the client could sign in afresh. The single login counted below is
      // the one from `signInAs`, which shows that an unanswered refresh is not taken for a
      // refusal.
      await setEmailPassword(member.email, member.password);
      const old = await expireTokenIn(-MINUTE);
      // Broken without limit, so that no repeated attempt gets through before `mend`.
      const outage = sandbox().breakRequest('grant_type=refresh_token', failure, { times: Infinity });

      const client = newClient();
      await expect(client.fetchSavedAddresses()).rejects.toThrow(/network/i);
      expect(await storedToken()).toEqual(old);
      expect(requestsTo('/oauth2/login')).toHaveLength(1);
      outage.mend();
      expect(await client.fetchSavedAddresses()).toHaveLength(3);
    },
  );

  it.each([
    ['a sign-in', signInAs, member.id],
    ['a sign-out', removeToken, undefined],
  ])('is not brought back by a refresh that %s has overtaken', async (_, overtake, customerId) => {
    // Starts as the employee because `signInAs` without an argument signs in the member. The
    // overtaking sign-in is then a change of customer.
    await signInAs(shopSamples.employee);
    await expireTokenIn(MINUTE);
    const stall = sandbox().breakRequest('grant_type=refresh_token', 'stall');
    const refresh = newClient().checkAndGetRefreshedToken();
    await stall.reached;
    await overtake();
    stall.mend();
    await refresh;

    // The refresh that finishes late must follow the rule of `withRenewedToken`: a renewal counts
    // only while the stored token is still the one it replaces.
    expect((await getToken())?.token.customer_id).toBe(customerId);
  });

  it.each([
    ['another member signs in', signInAs],
    ['the member signs out', () => removeToken().then(() => createGuestToken())],
  ])('that is refreshed while %s takes none of the member’s requests along', async (_, overtake) => {
    await signInAs(employee);
    await expireTokenIn(MINUTE);
    const stall = sandbox().breakRequest('grant_type=refresh_token', 'stall');
    const client = newClient();
    const late = [client.fetchSavedAddresses(), client.addLines([{ productId: polo }])];
    // A search belongs to no customer in particular, so it may go on with whichever token is
    // stored after the change.
    const search = client.customSearchSuggestion('polo');
    await stall.reached;
    await overtake();
    stall.mend();

    for (const request of late) await expect(request).rejects.toThrow('The member has signed out');
    expect(requestsTo(/addresses|baskets/)).toEqual([]);
    await expect(search).resolves.toBeDefined();
  });

  it('that is given up takes the changes that are under way out of the next shopper’s basket', async () => {
    await signInAs();
    const client = newClient();
    await client.fetchCart();
    const stall = sandbox().breakRequest(/GET .*baskets/, 'stall');
    // `addLines` is held up at reading the basket. Meanwhile the member leaves and a new guest
    // fetches a cart, so a change that went on regardless could put the polo into the wrong
    // basket.
    const late = (await client.forShopper()).addLines([{ productId: polo }]);
    await stall.reached;
    await removeToken();
    await newClient().fetchCart();
    stall.mend();

    await expect(late).rejects.toThrow();
    expect(quantitiesOf(await newClient().fetchCart())).toEqual({});
  });

  it('of a member that has lapsed gives way to a guest, who can go on', async () => {
    await signInAs();
    // 30 days is past the 29 of the refresh token, so a refresh is no longer possible and the
    // request has to go on as a new guest.
    await expireTokenIn(-30 * DAY);

    expect(quantitiesOf(await newClient().addLines([{ productId: polo }]))).toEqual({ [polo]: 1 });
    expect((await storedToken()).token.auth_type).toBe('guest');
  });

  it('is dropped when the service refuses to refresh it', async () => {
    await signInAs();
    await expireTokenIn(-MINUTE);
    sandbox().shop.revokeTokens();

    await expect(newClient().fetchSavedAddresses()).rejects.toThrow();
    // This is the placeholder for a session without a usable token, not a sign-out that empties
    // the store. The next request replaces it with a new guest.
    expect((await storedToken()).token).toEqual({ auth_type: 'guest' });
  });

  it('of a guest whose refresh went unanswered gives way to a new guest, who keeps the bag', async () => {
    await newClient().addLines([{ productId: polo, quantity: 2 }]);
    await expireTokenIn(-MINUTE);
    sandbox().breakRequest('grant_type=refresh_token', 'lose-answer');
    await expect(newClient().checkAndGetRefreshedToken()).rejects.toThrow(NoAnswerError);

    // The failed attempt must leave the old guest's session stored, since the new guest can only
    // get the bag from there.
    await newClient().checkAndGetRefreshedToken();
    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 2 });
  });

  it.each<[string, Failure]>([
    ['drop', 'drop'],
    ['lose-answer', 'lose-answer'],
    ['a 503', { status: 503 }],
    ['a 429', { status: 429 }],
  ])('that has lapsed keeps the bag through a hand-over that meets %s', async (_name, failure) => {
    await newClient().addLines([{ productId: polo, quantity: 2 }]);
    await expireTokenIn(-30 * DAY);
    const outage = sandbox().breakRequest('/baskets/reference', failure, { times: Infinity });
    await expect(newClient().fetchCart()).rejects.toThrow();

    outage.mend();
    // Exactly 2 matters in both directions: 0 would mean a lost bag, and 4 that repeating a
    // hand-over whose answer was lost had added the lines twice.
    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 2 });
  });

  it('written by an earlier version knows the basket that was kept beside it', async () => {
    await newClient().addLines([{ productId: polo, quantity: 2 }]);
    // Rebuilds the older layout: the session without its basket id, and the id under a key of its
    // own. The renewal has to join the two, or the new guest would not know which basket to take
    // over.
    const { basketId, ...earlier } = await expireTokenIn(-30 * DAY);
    await setToken(earlier);
    await storage.setItem('vevozadurodu:basketId', JSON.stringify({ value: basketId }));

    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 2 });
  });

  it('that has lapsed keeps the promo codes, also those that the shop does not hear of at once', async () => {
    const codes = Object.values(shopSamples.coupons);
    await newClient().addLines([{ productId: polo, quantity: 2 }]);
    for (const code of codes) await newClient().applyPromo(code);
    await expireTokenIn(-30 * DAY);
    const outage = sandbox().breakRequest('/coupons', { status: 503 }, { times: Infinity });
    await newClient().fetchCart();
    // The lines have come over but the codes have not. The old guest must therefore stay in
    // `inherits`, or the next fetch would have nothing to take the codes from.
    expect(sandbox().shop.readBasket()?.coupons).toEqual([]);

    outage.mend();
    const { promos } = await newClient().fetchCart();
    expect(promos.map(({ code }) => code)).toEqual(codes);
  });

  it('that has lapsed gives way to a new guest, who keeps the bag', async () => {
    const guestBasketHandedOver = jest.fn();
    setCommerceReporter({ guestBasketHandedOver });
    const client = newClient();
    const before = await client.addLines([{ productId: polo, quantity: 2 }]);
    const old = await expireTokenIn(-30 * DAY);

    // The hand-over happens in the middle of an ordinary change, on a client that has already
    // worked with the old basket. The promo code has to land in the new one.
    const after = await client.applyPromo(shopSamples.coupons.tenPercentOff);

    expect(quantitiesOf(after)).toEqual(quantitiesOf(before));
    expect((await storedToken()).token.customer_id).not.toBe(old.token.customer_id);
    expect(guestBasketHandedOver).toHaveBeenCalledTimes(1);
  });
});

describe.each([
  ['the shop', 20 * MINUTE],
  ['the login service', -MINUTE],
])('a member’s token that %s refuses', (_, left) => {
  // Shared by all tests of this block, hence the `mockClear` before each: the counts below would
  // otherwise add up.
  const memberSessionRefused = jest.fn();

  beforeEach(async () => {
    setCommerceReporter({ memberSessionRefused: memberSessionRefused.mockClear() });
    await signInAs();
    await setEmailPassword(member.email, member.password);
    await expireTokenIn(left);
    sandbox().shop.revokeTokens();
    // Drops the requests of the setup, whose sign-in would be counted as a second one.
    sandbox().requests.length = 0;
  });

  it('is replaced by one sign-in with the saved password, and the requests go through', async () => {
    const client = newClient();
    const lists = await Promise.all([client.fetchSavedAddresses(), client.fetchSavedPayments()]);

    expect(lists).toMatchObject([{ length: 3 }, { length: 3 }]);
    // A login that succeeds answers with 303, so this counts the sign-ins that went through and
    // leaves out other attempts.
    expect(requestsTo('/oauth2/login').filter(({ status }) => status === 303)).toHaveLength(1);
    expect(memberSessionRefused).not.toHaveBeenCalled();
  });

  it('outlasts an outage of that sign-in', async () => {
    const client = newClient();
    sandbox().breakRequest('/oauth2/login', { status: 503 });
    // An outage says nothing about the password. The session and the saved password must both
    // survive it, so that the next request can sign in.
    await expect(client.fetchSavedAddresses()).rejects.toThrow();

    expect(await client.fetchSavedAddresses()).toHaveLength(3);
  });

  it('is not brought back after a sign-out', async () => {
    const stall = sandbox().breakRequest('/oauth2/login', 'stall');
    const late = newClient().fetchSavedAddresses();
    await stall.reached;
    await removeToken();
    stall.mend();

    await expect(late).rejects.toThrow();
    expect(await getToken()).toBeUndefined();
  });

  it('never gives way to another member, whose password is still saved', async () => {
    // The saved password is valid but belongs to someone else. `maySucceed` rules this out: the
    // customer ids differ and the newcomer is no guest, so the session ends instead.
    await setEmailPassword(employee.email, employee.password);
    await expect(newClient().fetchSavedAddresses()).rejects.toThrow();

    expect((await storedToken()).token.customer_id).toBeUndefined();
    expect(memberSessionRefused).toHaveBeenCalledTimes(1);
  });

  it('ends the session when the saved password is refused too', async () => {
    await setEmailPassword(member.email, 'changed elsewhere');
    await expect(newClient().fetchSavedAddresses()).rejects.toThrow();

    // A refused password is forgotten, so later requests do not try it again.
    expect(await getEmailPassword()).toBeUndefined();
    expect(memberSessionRefused).toHaveBeenCalledTimes(1);
  });
});

describe('a token of the older scheme', () => {
  beforeEach(async () => {
    await setToken(await olderGuestToken());
  });

  it.each([MINUTE, -MINUTE])(
    'with %d ms left is refreshed at the shop API, once for all requests',
    async (left) => {
      // Fills the bag before the token is aged, so the cart below also shows that the refreshed
      // token still leads to the same basket.
      await newClient().addLines([{ productId: polo }]);
      const old = await expireTokenIn(left);
      const client = newClient();
      sandbox().requests.length = 0;

      const [cart] = await Promise.all([client.fetchCart(), client.getStores({ postalCode: '10011' })]);
      expect(quantitiesOf(cart)).toEqual({ [polo]: 1 });
      expect((await storedToken()).token).toMatchObject({
        customer_id: old.token.customer_id,
        authorization: expect.not.stringMatching(old.token.authorization ?? ''),
      });
      // The pattern covers the login service and the older endpoint together, so one match means
      // that the two requests shared a refresh and that no guest token was made besides.
      expect(requestsTo(/oauth2|customers\/auth/)).toHaveLength(1);
    },
  );

  it('that the shop refuses gives way to a guest of today, who has the bag', async () => {
    await newClient().addLines([{ productId: polo }]);
    await expireTokenIn(-MINUTE);
    sandbox().shop.revokeTokens();

    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 1 });
    // The replacement comes from the login service, so the bag has crossed from the older scheme
    // to the current one.
    expect((await storedToken()).token.isSLAS).toBe(true);
  });

  it('outlasts an outage of the shop', async () => {
    await newClient().addLines([{ productId: polo }]);
    const old = await expireTokenIn(-MINUTE);
    sandbox().breakRequest('/customers/auth', { status: 503 });
    await expect(newClient().getStores({ postalCode: '10011' })).rejects.toThrow();

    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 1 });
    // The same customer id shows that the session was refreshed after the outage. A new guest with
    // the bag handed over would pass the check on the quantities too.
    expect((await storedToken()).token.customer_id).toBe(old.token.customer_id);
  });
});

it('refreshes the token of the guest who asked, and not of the member who has signed in since', async () => {
  const guest = await createGuestToken();
  const { token } = await signInAs();
  // `replaces` names the guest, but the member's token is stored by now. The refreshed guest token
  // therefore comes too late and must leave the store as it is.
  await getSLASToken({ shouldRefresh: true, isGuestToken: true, replaces: guest });
  expect((await storedToken()).token).toEqual(token);
});
