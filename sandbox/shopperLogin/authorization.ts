/*
 * Covers the authorization code flow with PKCE, from the first request to the exchange of the
 * code. readAuthorizationRequest checks the client, redirect and challenge; redirectWithCode
 * stores that request with the customer under a new code; redeemCode later compares the token
 * request with what was stored. The codes live in shop.logins.codes, and each failed check ends in
 * refuse, which throws.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { settings } from '@/sandbox/settings';
import { newId } from '@/sandbox/shop/newId';
import type { AuthorizationRequest, Shop } from '@/sandbox/shop/types';

const STATUS_CODES = { 400: '400 BAD_REQUEST', 401: '401 UNAUTHORIZED', 409: '409 CONFLICT' };

/** The login service has an error format of its own. */
export function refuse(c: Context, status: keyof typeof STATUS_CODES, message: string): never {
  throw new HTTPException(status, { res: c.json({ status_code: STATUS_CODES[status], message }, status) });
}

export function assertKnownClient(c: Context) {
  if (c.req.query('client_id') !== settings.commerceClientId) refuse(c, 401, 'Unknown client_id');
  if (c.req.query('channel_id') !== settings.siteId) refuse(c, 400, 'Unknown channel_id');
}

/** Codes go only to the app's own scheme or to a page of the storefront. */
const isRegisteredRedirect = (c: Context, uri: string) =>
  uri === settings.appRedirectUri || uri.startsWith(`${new URL(c.req.url).origin}/`);

export function readAuthorizationRequest(c: Context): AuthorizationRequest {
  assertKnownClient(c);
  const { redirect_uri: redirectUri = '', code_challenge: codeChallenge = '', usid } = c.req.query();
  if (!isRegisteredRedirect(c, redirectUri)) refuse(c, 400, 'Unknown redirect_uri');
  // A SHA-256 hash has 32 bytes, which is 43 characters in base64url without padding.
  if (!/^[\w-]{43}$/.test(codeChallenge)) refuse(c, 400, 'Invalid code_challenge');
  // An empty usid is replaced too, not just a missing one.
  return { redirectUri, codeChallenge, usid: usid || randomUUID() };
}

export function redirectBack(c: Context, redirectUri: string, parameters: Record<string, string>) {
  // A redirect address that already has a query is extended with &, so its own parameters survive.
  // Status 303 makes the browser follow with a GET even after a POST.
  const separator = redirectUri.includes('?') ? '&' : '?';
  return c.redirect(`${redirectUri}${separator}${new URLSearchParams(parameters)}`, 303);
}

export function redirectWithCode(shop: Shop, c: Context, request: AuthorizationRequest, customerId: string) {
  const code = newId();
  shop.logins.codes.set(code, { ...request, customerId });
  return redirectBack(c, request.redirectUri, { code, usid: request.usid });
}

/** A code works once, and only for whoever holds the verifier behind its challenge. */
export function redeemCode(shop: Shop, c: Context) {
  const { code = '', code_verifier: verifier = '', redirect_uri: redirectUri, usid } = c.req.query();
  const grant = shop.logins.codes.get(code);
  // The code is deleted before any check, so an attempt with a wrong verifier, redirect_uri or
  // usid uses it up as well.
  shop.logins.codes.delete(code);
  if (!grant) refuse(c, 400, 'Invalid authorization code');
  // Repeats the client's own step: hashing the verifier must give the challenge sent at the start.
  if (createHash('sha256').update(verifier).digest('base64url') !== grant.codeChallenge) {
    refuse(c, 400, 'Invalid code_verifier');
  }
  if (redirectUri !== grant.redirectUri) refuse(c, 400, 'The redirect_uri does not match');
  if (usid !== grant.usid) refuse(c, 400, 'The usid does not match');
  return grant;
}
