/*
 * Shows the sign-in page for a pending request, then sends the shopper back with a code or with an
 * error. Both routes find the request by the `state` in the query, which survives the post because
 * the form goes to the page's own address. Showing the page leaves the request in place, so it can
 * be reloaded; posting uses it up.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { findMemberByEmail, registerMember } from '@/sandbox/shop/customers/members';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Shop } from '@/sandbox/shop/types';
import { redirectBack, redirectWithCode } from '@/sandbox/shopperLogin/authorization';
import { choiceButton, expiredPage, isAccepted, providerPage } from './providerPage';

const PROVIDER_NAMES = { google: 'Google', apple: 'Apple' };

export function signInRoutes(shop: Shop) {
  const routes = new Hono();
  const { providerRequests } = shop.logins;

  routes.get('/', (c) => {
    const request = providerRequests.get(c.req.query('state') ?? '');
    if (!request) return expiredPage(c);
    const { email, firstName } = shopSamples.providerAccounts[request.provider];
    return c.html(
      providerPage(
        `Sign in with ${PROVIDER_NAMES[request.provider]}`,
        html`<p>${email}</p>
          ${choiceButton('accept', `Continue as ${firstName}`)}
          ${choiceButton('cancel', 'Cancel')}`,
      ),
    );
  });

  routes.post('/', async (c) => {
    const accepted = await isAccepted(c);
    const state = c.req.query('state') ?? '';
    const request = providerRequests.get(state);
    if (!request) return expiredPage(c);
    // Removed before the choice is looked at, so a second post with the same state gets the
    // expired page, whether the first accepted or cancelled.
    providerRequests.delete(state);
    if (!accepted) return redirectBack(c, request.redirectUri, { error: 'access_denied' });

    const account = shopSamples.providerAccounts[request.provider];
    // Looking up the email first lets an existing member sign in again without a second
    // registration.
    const member = findMemberByEmail(shop, account.email) ?? registerMember(shop, account);
    return redirectWithCode(shop, c, request, member.id);
  });

  return routes;
}
