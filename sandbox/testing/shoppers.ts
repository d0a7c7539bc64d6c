/*
 * Gives tests shoppers that are already logged in. A guest or account login yields a redirect, its
 * code is exchanged for a token, and the token is wrapped in a small client that sends authorised
 * requests and can fill a basket. The login and the exchange must use the same verifier, since the
 * first sends its hash and the second the verifier itself.
 */
import { createHash } from 'node:crypto';
import type { Sandbox } from '@/sandbox/createSandbox';
import { settings } from '@/sandbox/settings';

export const OAUTH = `/slas/shopper/auth/v1/organizations/${settings.organizationId}/oauth2`;
const SHOP_API = '/qmdapi/dw/shop/v20_10';
const VERIFIER = 'a-verifier-that-only-this-client-knows-0123456789';

type Query = Record<string, string>;
type Token = Record<'access_token' | 'refresh_token' | 'customer_id' | 'usid', string>;

/**
 * Values passed in come last and so replace the defaults of the same name.
 */
export const loginQuery = (query: Query) =>
  new URLSearchParams({
    client_id: settings.commerceClientId,
    channel_id: settings.siteId,
    redirect_uri: settings.appRedirectUri,
    code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
    ...query,
  });

export const locationOf = (response: Response) => new URL(response.headers.get('Location') ?? '');

export const basic = (credentials: string) => `Basic ${Buffer.from(credentials).toString('base64')}`;

/** Exchanges the code that a redirect carries. */
export const redeem = (sandbox: Sandbox, redirect: Response, overrides: Query = {}) =>
  sandbox.request(
    `${OAUTH}/token?${loginQuery({
      grant_type: 'authorization_code_pkce',
      code_verifier: VERIFIER,
      ...Object.fromEntries(locationOf(redirect).searchParams),
      ...overrides,
    })}`,
    { method: 'POST' },
  );

/** A bare client of the shop API that holds one token. */
export async function shopperFrom(sandbox: Sandbox, redirect: Response) {
  // Fetched once and kept for the client's lifetime; nothing here renews it.
  const token: Token = await (await redeem(sandbox, redirect)).json();

  // Given headers are spread last, so a test can put another Authorization in place of the token.
  async function send(method: string, path: string, body?: unknown, headers: Query = {}) {
    // Paths that start with /slas are sent as they are, while the rest get the shop API's prefix:
    // "/baskets" becomes "/qmdapi/dw/shop/v20_10/baskets".
    const response = await sandbox.request(path.startsWith('/slas') ? path : SHOP_API + path, {
      method,
      body: JSON.stringify(body),
      headers: { Authorization: `Bearer ${token.access_token}`, ...headers },
    });
    // Read as text first, because parsing an empty body as JSON would throw; such a reply gives an
    // empty object.
    const text = await response.text();
    return { status: response.status, headers: response.headers, body: JSON.parse(text || '{}') };
  }

  /** Opens a basket with these quantities by variant id, and gives its path. */
  async function fillBasket(quantities: Record<string, number>) {
    const path = `/baskets/${(await send('POST', '/baskets')).body.basket_id}`;
    const items = Object.entries(quantities).map(([id, quantity]) => ({ product_id: id, quantity }));
    // Fails the running test here if the items are not accepted, before later steps meet a
    // half-filled basket.
    expect((await send('POST', `${path}/items`, items)).status).toBe(200);
    return path;
  }

  return { token, send, fillBasket };
}

export const authorizeGuest = (sandbox: Sandbox) =>
  sandbox.request(`${OAUTH}/authorize?${loginQuery({ hint: 'guest' })}`);

/**
 * The email and password travel as Basic credentials, not in the query.
 */
export const logIn = (sandbox: Sandbox, account: { email: string; password: string }, usid = '') =>
  sandbox.request(`${OAUTH}/login?${loginQuery({ usid })}`, {
    method: 'POST',
    headers: { Authorization: basic(`${account.email}:${account.password}`) },
  });

export const guestOf = async (sandbox: Sandbox) => shopperFrom(sandbox, await authorizeGuest(sandbox));

/**
 * Takes the same arguments as logIn, of which the first is the sandbox that the token exchange
 * needs as well.
 */
export const signedIn = async (...login: Parameters<typeof logIn>) =>
  shopperFrom(login[0], await logIn(...login));

export const choose = (sandbox: Sandbox, page: string, choice: 'accept' | 'cancel') =>
  sandbox.request(page, { method: 'POST', body: `choice=${choice}` });
