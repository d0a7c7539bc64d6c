/*
 * Drives the Commerce Cloud client against the sandbox shop and follows a shopper's identity
 * through its changes: an expired token to its successor, restored cookies to a running session, a
 * guest to a member, and a web view's session to its basket. The stored token, the cookie store
 * and the sandbox are shared state, so a test first arranges them in order and then checks what a
 * client makes of them.
 */
import { CommerceCloudDataSource } from '@/commerce/dormant/CommerceCloudDataSource';
import { removeToken, setToken } from '@/commerce/storage/credentials';
import { env } from '@/framework/env/env';
import { cookieStore } from '@/platform/http/cookieStore';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { expireTokenIn, MINUTE, newClient, quantitiesOf, requestsTo, storedToken } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { clearCookies, getAllCookies, getCookies, getDwsidCookie } from './cookies';

const { member } = shopSamples;
const { apiConfig } = env.app.dataSource;
/**
 * Two different variants, so that the lines of a basket can be told apart by product id.
 */
const polo = samples.polo.variantId;
const cap = samples.singleVariant.variantId;

// These tokens arm a timer for their expiry, which must not outlive the test.
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

it('refreshes an expired token of the older scheme at the shop API', async () => {
  const client = newClient();
  await setToken(await client.createGuestToken());
  await client.addToCart(polo);
  // A negative time puts the expiry one minute into the past, so the next request has to renew the
  // token first.
  const old = await expireTokenIn(-MINUTE);

  expect(quantitiesOf(await client.fetchCart())).toEqual({ [polo]: 1 });
  // The basket above shows that the shopper is still the same, and this that the token is a new
  // one.
  expect((await storedToken()).token.authorization).not.toBe(old.token.authorization);
  expect(requestsTo('/oauth2/')).toEqual([]);
});

it('keeps a refreshed member’s token when no storefront session can be made for it', async () => {
  // The key follows the spread, so it blanks any network client that the settings hold.
  const client = new CommerceCloudDataSource({ ...apiConfig, networkClient: undefined });
  const signedIn = await client.createLoginToken(member.email, member.password);
  // Broken only after the sign-in, so that the failure meets the refresh alone. It lasts, so a
  // repeated attempt fails too.
  sandbox().breakRequest('/sessions', { status: 500 }, { times: Infinity });

  expect((await client.refreshToken(signedIn)).token).toMatchObject({ customer_id: member.id });
});

it('carries on the session of restored cookies, until the shopper signs out', async () => {
  const options = { ...apiConfig, networkClient: undefined };
  await new CommerceCloudDataSource(options).login(member.email, member.password);
  // Copied before the store is cleared, as the callback below has to put the same cookies back.
  const kept = await cookieStore.getAll();
  await clearCookies();
  const restoreCookies = jest.fn(async () => {
    for (const { name, value } of kept) {
      await cookieStore.setFromResponse(apiConfig.endpoint, `${name}=${value}; Path=/`);
    }
  });

  const client = new CommerceCloudDataSource({ ...options, restoreCookies });
  expect((await client.fetchAccount()).email).toBe(member.email);

  await client.logout();
  // The rejection is the bare string, not an Error, so `toThrow` would not do here.
  await expect(client.fetchAccount()).rejects.toBe('Unauthorized');
  // Still one call after the sign-out: restoring once more would bring back the session that the
  // shopper has ended.
  expect(restoreCookies).toHaveBeenCalledTimes(1);
});

it('shops without the pipeline, taking the guest’s basket into the account', async () => {
  sandbox().shop.putInBasket(member.id, cap, 1);
  const client = new CommerceCloudDataSource({ ...apiConfig, networkClient: undefined });
  const token = await client.createGuestToken();
  sandbox().shop.putInBasket(token.token.customer_id ?? '', polo, 2);

  // The guest's token is handed over with the sign-in, since it names the basket to take along.
  await client.login(member.email, member.password, { token, shouldMergeCart: true });

  // The member's one cap and the guest's two polos are different products, so both lines survive
  // with their own quantities.
  expect(quantitiesOf(await client.fetchCart())).toEqual({ [cap]: 1, [polo]: 2 });
  expect(await client.logout()).toBe(true);
});

it('gives the cookies of one host, or of every host', async () => {
  await cookieStore.setFromResponse(apiConfig.endpoint, 'a=1; Path=/');
  await cookieStore.setFromResponse('https://elsewhere.example', 'b=2; Path=/');

  // Only the host of the address counts. The path and the query change nothing, and the other
  // host's cookie stays out.
  expect(await getCookies(`${apiConfig.endpoint}/a/path?query`)).toBe('a=1');
  expect(await getAllCookies()).toBe('a=1;b=2');
});

describe('what was designed in the web view', () => {
  // Fills a basket, opens a web session for it, and returns that session's cookie. The session
  // comes last, so that it finds the lines already there.
  async function webSession(fill: (web: ReturnType<typeof newClient>) => Promise<unknown>) {
    const web = newClient();
    await fill(web);
    await web.initSession();
    // Without this the client that reads the cart afterwards would still find the stored token of
    // the one that filled it.
    await removeToken();
    return (await getDwsidCookie(apiConfig.endpoint)) ?? '';
  }

  it('is the last line of its basket', async () => {
    const design = { c_unmadeRecipeId: 'recipe', c_unmadeSizeValue: 'M' };
    // The cap goes in first and must not be returned: the design belongs to the line added last.
    const cookie = await webSession(async (web) => {
      await web.addToCart(cap);
      await web.addToCart(polo, 1, undefined, undefined, design);
    });
    expect(await newClient().readWebViewCart(cookie)).toEqual({ productId: polo, customProperties: design });
  });

  it('fails when it is empty', async () => {
    const cookie = await webSession((web) => web.fetchCart());
    await expect(newClient().readWebViewCart(cookie)).rejects.toThrow('Error while adding item to cart');
  });
});
