/*
 * Runs the cookie session client against the sandbox shop, through sign-in, refresh, restored
 * cookies and the basket's move into an account. Each test makes its own client, so a token passes
 * from one client to the next only by way of the cookie store.
 */
import { clearCookies } from '@/commerce/client/cookies';
import { env } from '@/framework/env/env';
import { cookieStore } from '@/platform/http/cookieStore';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { quantitiesOf } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { CookieSessionClient } from './CookieSessionClient';

const { member } = shopSamples;
const options = { ...env.app.dataSource.apiConfig, networkClient: undefined };
const polo = samples.polo.variantId;
const cap = samples.singleVariant.variantId;

// These tokens arm a timer for their expiry, which must not outlive the test.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

it('keeps a refreshed member’s token when no storefront session can be made for it', async () => {
  const client = new CookieSessionClient(options);
  // Signing in has to precede the break: createLoginToken opens a storefront session too, and does
  // not catch a failure there.
  const signedIn = await client.createLoginToken(member.email, member.password);
  sandbox().breakRequest('/sessions', { status: 500 }, { times: Infinity });

  expect((await client.refreshToken(signedIn)).token).toMatchObject({ customer_id: member.id });
});

it('carries on the session of restored cookies, until the shopper signs out', async () => {
  await new CookieSessionClient(options).login(member.email, member.password);
  const kept = await cookieStore.getAll();
  await clearCookies();
  const restoreCookies = jest.fn(async () => {
    for (const { name, value } of kept) {
      await cookieStore.setFromResponse(options.endpoint, `${name}=${value}; Path=/`);
    }
  });

  const client = new CookieSessionClient({ ...options, restoreCookies });
  expect((await client.fetchAccount()).email).toBe(member.email);

  await client.logout();
  // The client now goes on as a guest. authRequest rejects with this bare string when a request
  // has no address for the token at hand.
  await expect(client.fetchAccount()).rejects.toBe('Unauthorized');
  // The request after the sign-out looked for a first token again, but found the restoration
  // already done.
  expect(restoreCookies).toHaveBeenCalledTimes(1);
});

it('shops without the pipeline, taking the guest’s basket into the account', async () => {
  sandbox().shop.putInBasket(member.id, cap, 1);
  const client = new CookieSessionClient(options);
  const token = await client.createGuestToken();
  sandbox().shop.putInBasket(token.token.customer_id ?? '', polo, 2);

  // createGuestToken does not put its token in the session manager, so the guest is named here.
  // Without shouldMergeCart the account's cap would be deleted, leaving the two polos alone.
  await client.login(member.email, member.password, { token, shouldMergeCart: true });

  expect(quantitiesOf(await client.fetchCart())).toEqual({ [cap]: 1, [polo]: 2 });
  expect(await client.logout()).toBe(true);
});
