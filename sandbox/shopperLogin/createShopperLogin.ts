/*
 * Runs the login service: a shopper first obtains a code and then trades it for tokens. Guests get
 * the code at once from authorize, members get it from login, and for an identity provider the
 * request is parked under a state while the browser goes to the sign-in page. The token route also
 * trades refresh tokens, and both grants lead to the same answer. After signing in, a member can
 * have the former guest's basket merged. What must last between these calls is kept in
 * shop.logins.
 */
import { type Context, Hono } from 'hono';
import { settings } from '@/sandbox/settings';
import { findBasketOf, mergeBaskets, openBasket } from '@/sandbox/shop/baskets/baskets';
import { authenticateMember } from '@/sandbox/shop/customers/members';
import { createGuest, issueAccessToken, issueRefreshToken } from '@/sandbox/shop/customers/tokens';
import { newId } from '@/sandbox/shop/newId';
import type { IdentityProvider, Shop } from '@/sandbox/shop/types';
import { requireShopper } from '@/sandbox/shopApi/access';
import { basketDocument } from '@/sandbox/shopApi/documents/basketDocument';
import { Fault } from '@/sandbox/shopApi/Fault';
import { originOf } from '@/sandbox/shopApi/requests';
import {
  assertKnownClient,
  readAuthorizationRequest,
  redeemCode,
  redirectWithCode,
  refuse,
} from './authorization';

const OAUTH_PATH = `/shopper/auth/v1/organizations/${settings.organizationId}/oauth2`;
const MERGE_PATH = `/checkout/shopper-baskets/v1/organizations/${settings.organizationId}/baskets/actions/merge`;

/** The service lets nobody in twice within this time. */
const LOGIN_INTERVAL_MS = 1000;

/**
 * The key type includes undefined so that a request without a hint can be looked up as well; it
 * finds nothing and is refused.
 */
const PROVIDERS_BY_HINT = new Map<string | undefined, IdentityProvider>([
  ['Google', 'google'],
  ['apple-login', 'apple'],
]);

/** A refresh token works once. */
function redeemRefreshToken({ logins }: Shop, c: Context) {
  const token = c.req.query('refresh_token') ?? '';
  // refuse throws, so the deletion and the return below are reached only with a known shopper.
  const shopper = logins.refreshTokens.get(token) ?? refuse(c, 400, 'Invalid refresh_token');
  logins.refreshTokens.delete(token);
  return shopper;
}

/**
 * Both grants yield a customerId and a usid, which is all that the token route needs.
 */
function redeemGrant(shop: Shop, c: Context) {
  switch (c.req.query('grant_type')) {
    case 'authorization_code_pkce':
      return redeemCode(shop, c);
    case 'refresh_token':
      return redeemRefreshToken(shop, c);
    default:
      return refuse(c, 400, 'Unsupported grant_type');
  }
}

export function createShopperLogin(shop: Shop) {
  const service = new Hono();

  service.get(`${OAUTH_PATH}/authorize`, (c) => {
    const request = readAuthorizationRequest(c);
    const hint = c.req.query('hint');
    if (hint === 'guest') {
      // The guest's own usid replaces the one in the request, so the stored code and the redirect
      // carry the usid that belongs to this guest.
      const { customerId, usid } = createGuest(shop);
      return redirectWithCode(shop, c, { ...request, usid }, customerId);
    }
    const provider = PROVIDERS_BY_HINT.get(hint) ?? refuse(c, 400, 'Unknown identity provider');
    const state = newId();
    // The checked request waits under the state, which is all that travels in the address;
    // redirect and challenge need not be sent again.
    shop.logins.providerRequests.set(state, { ...request, provider });
    return c.redirect(`${originOf(c)}/providers/sign-in?state=${state}`, 303);
  });

  service.post(`${OAUTH_PATH}/login`, (c) => {
    const request = readAuthorizationRequest(c);
    const member =
      authenticateMember(shop, c.req.header('Authorization')) ?? refuse(c, 401, 'Invalid Credentials');
    const { latestLogins } = shop.logins;
    // Without an earlier login the subtraction is from 0, which gives a huge interval and passes.
    const sinceLatest = Date.now() - (latestLogins.get(member.id) ?? 0);
    // One refusal is enough: the clock of a device under test may run ahead of the shop's.
    latestLogins.delete(member.id);
    // For example, a login at 5000 ms and another at 5400 ms are 400 ms apart, so the second gets
    // 409. Its entry is already deleted, so a third at 5500 ms is let in.
    if (sinceLatest < LOGIN_INTERVAL_MS) refuse(c, 409, 'The user has only just logged in');
    latestLogins.set(member.id, Date.now());
    return redirectWithCode(shop, c, request, member.id);
  });

  service.post(`${OAUTH_PATH}/token`, (c) => {
    assertKnownClient(c);
    // The old code or refresh token is spent here, and the answer brings a new refresh token to
    // replace it.
    const shopper = redeemGrant(shop, c);
    return c.json({
      token_type: 'BEARER',
      access_token: issueAccessToken(shop, shopper),
      refresh_token: issueRefreshToken(shop, shopper),
      expires_in: shop.logins.tokenLifetimeSeconds,
      usid: shopper.usid,
      customer_id: shopper.customerId,
      c_activeEmployee: shop.members.get(shopper.customerId)?.isEmployee,
    });
  });

  // The guest is the one whose usid the member signed in with.
  service.post(MERGE_PATH, (c) => {
    const { customerId, usid } = requireShopper(shop, c);
    // The token's usid leads to the guest's id, and that to the guest's basket. If either is
    // missing there is no source.
    const source = findBasketOf(shop, shop.logins.guestIdsByUsid.get(usid));
    // The member check stops a guest from merging a basket into itself.
    if (!source || !shop.members.has(customerId)) {
      throw new Fault(409, 'BasketMergeException', 'There is no guest basket to merge.');
    }
    // A member without a basket gets a new one, so the merge has a target and the answer shows the
    // member's basket, not the guest's.
    const basket = findBasketOf(shop, customerId) ?? openBasket(shop, customerId);
    mergeBaskets(shop, source, basket);
    return c.json(basketDocument(shop, basket, originOf(c)));
  });

  return service;
}
