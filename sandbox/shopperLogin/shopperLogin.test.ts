/*
 * Drives the sandbox's shopper login through HTTP requests and checks the status codes, fault
 * types and baskets that come back. The tests cover one-time codes, passwords, token refresh,
 * basket merging, registration and a provider's page. A new sandbox is made before each test, so
 * codes, accounts and baskets from one test do not reach the next. Requests go through the shared
 * shopper helpers, while `sandbox.shop` is used directly to expire tokens and to fill or read
 * baskets.
 */
import { samples } from '@/sandbox/catalogue/samples';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { settings } from '@/sandbox/settings';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import {
  authorizeGuest,
  choose,
  guestOf,
  locationOf,
  logIn,
  loginQuery,
  OAUTH,
  redeem,
  shopperFrom,
  signedIn,
} from '@/sandbox/testing/shoppers';

const { member } = shopSamples;
const polo = samples.polo.variantId;
const MERGE = `/slas/checkout/shopper-baskets/v1/organizations/${settings.organizationId}/baskets/actions/merge`;

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox();
});

it.each<Record<string, string>>([
  { code_verifier: 'another-verifier' },
  { redirect_uri: 'http://localhost/other' },
  { usid: 'another-visit' },
])('refuses a code sent with %j', async (overrides) => {
  // Each row spoils a single field of an otherwise good exchange. The next test redeems with no
  // overrides and gets 200, so the 400 here comes from the changed field.
  expect((await redeem(sandbox, await authorizeGuest(sandbox), overrides)).status).toBe(400);
});

it('redirects by 303 with a code that works once', async () => {
  const redirect = await authorizeGuest(sandbox);
  expect(redirect.status).toBe(303);
  expect((await redeem(sandbox, redirect)).status).toBe(200);
  expect((await redeem(sandbox, redirect)).status).toBe(400);
});

it('gives no code for a wrong password or to a foreign address', async () => {
  // The foreign host begins with `localhost`, so a check of only the start of the address would
  // accept it.
  const foreign = loginQuery({ hint: 'guest', redirect_uri: 'http://localhost.evil.example/' });
  expect((await logIn(sandbox, { ...member, password: 'wrong' })).status).toBe(401);
  expect((await sandbox.request(`${OAUTH}/authorize?${foreign}`)).status).toBe(400);
});

it('lets nobody in twice within a second', async () => {
  const now = jest.spyOn(Date, 'now');
  const statuses = [];
  // The clock is moved by hand. 6000 is a full 1000 ms after 5000 and passes, while 6999 is 999 ms
  // after 6000 and gets 409. The second try at 6999 succeeds, so one refusal does not hold up the
  // next login.
  for (const time of [5000, 6000, 6999, 6999]) {
    now.mockReturnValue(time);
    statuses.push((await logIn(sandbox, member)).status);
  }
  // The real clock comes back before the assertion, so a failed expectation cannot leave
  // `Date.now` mocked for later tests.
  now.mockRestore();
  expect(statuses).toEqual([303, 303, 409, 303]);
});

it('refreshes an expired token once, and not after signing out', async () => {
  const { token, send } = await signedIn(sandbox, member);
  // Called without an argument it sends the first refresh token; `refresh(next)` sends the one
  // from the renewed answer.
  const refresh = ({ refresh_token } = token) =>
    sandbox.request(`${OAUTH}/token?${loginQuery({ grant_type: 'refresh_token', refresh_token })}`, {
      method: 'POST',
    });
  const faultType = async () => (await send('GET', `/customers/${member.id}`)).body.fault.type;

  sandbox.shop.expireTokens();
  expect(await faultType()).toBe('ExpiredTokenException');
  const next = await (await refresh()).json();
  expect(next).toMatchObject({ customer_id: member.id });
  expect(next).not.toHaveProperty('customer_no');
  // The same first token is sent again, and having been used once it is refused.
  expect((await refresh()).status).toBe(400);

  await send('DELETE', '/customers/auth');
  expect(await faultType()).toBe('InvalidAccessTokenException');
  expect((await refresh(next)).status).toBe(400);
});

it("merges the guest's basket into the member's, adding up equal lines", async () => {
  sandbox.shop.putInBasket(member.id, polo, 1);
  const guest = await guestOf(sandbox);
  await guest.fillBasket({ [polo]: 2, [samples.sale.variantId]: 1 });

  // The employee signs in without a guest's visit, so there is nothing to merge and the answer is
  // 409. The member signs in with the guest's `usid`, which ties the two baskets together: 1 polo
  // plus 2 makes 3, and the sale item is carried over as a new line.
  expect((await (await signedIn(sandbox, shopSamples.employee)).send('POST', MERGE)).status).toBe(409);
  await (await signedIn(sandbox, member, guest.token.usid)).send('POST', MERGE);

  expect(sandbox.shop.readBasket(member.id)?.quantities).toEqual({ [polo]: 3, [samples.sale.variantId]: 1 });
  expect(sandbox.shop.readBasket(guest.token.customer_id)).toBeUndefined();
});

it('opens a new account without a basket, and refuses an address that is taken', async () => {
  const guest = await guestOf(sandbox);
  await guest.fillBasket({ [polo]: 2 });
  const account = { email: 'new@example.com', password: 'with:a-Colon1' };
  const register = (email: string) =>
    guest.send('POST', '/customers', {
      password: account.password,
      customer: { login: email, email, last_name: 'New' },
    });

  // The member's address in capitals still counts as taken, so case must not matter when logins
  // are compared.
  expect((await register(member.email.toUpperCase())).body.fault.type).toBe('LoginAlreadyInUseException');
  await register(account.email);

  const { token } = await signedIn(sandbox, account);
  expect(sandbox.shop.readBasket(token.customer_id)).toBeUndefined();
});

it("signs in on a provider's page", async () => {
  const page = locationOf(await sandbox.request(`${OAUTH}/authorize?${loginQuery({ hint: 'Google' })}`)).href;
  expect(await (await sandbox.request(page)).text()).toContain('Continue as Gia');

  const { token, send } = await shopperFrom(sandbox, await choose(sandbox, page, 'accept'));
  const { body } = await send('GET', `/customers/${token.customer_id}`);
  expect(body.email).toBe(shopSamples.providerAccounts.google.email);
  // The provider's page takes one choice; repeating it on the same address gives 410.
  expect((await choose(sandbox, page, 'accept')).status).toBe(410);
});
