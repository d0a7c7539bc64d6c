/*
 * Issues access tokens for four kinds of proof and can later end the sign-in or start a storefront
 * session. The requested type picks a function from GRANTS, which yields a shopper, and that
 * shopper is turned into a token in the Authorization response header. The body then describes the
 * member or the guest.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { object, string } from 'yup';
import { authenticateMember } from '@/sandbox/shop/customers/members';
import { findSession, startSession } from '@/sandbox/shop/customers/sessions';
import { createGuest, issueAccessToken, signOut } from '@/sandbox/shop/customers/tokens';
import type { Shop, Shopper } from '@/sandbox/shop/types';
import { requireShopper, requireTokenHolder } from '@/sandbox/shopApi/access';
import { customerDocument } from '@/sandbox/shopApi/documents/customerDocuments';
import { API_VERSION, Fault } from '@/sandbox/shopApi/Fault';
import { readBody } from '@/sandbox/shopApi/requests';

/**
 * The keys must match the types that grantSchema allows, since the type is used as a key without a
 * further check. Each entry is called with the shop and the context.
 */
const GRANTS = {
  guest: createGuest,
  refresh: requireShopper,
  session: findSession,
  // Each sign-in with credentials gets a fresh usid. Failed credentials give undefined, which the
  // route answers with 401.
  credentials(shop: Shop, c: Context): Shopper | undefined {
    const member = authenticateMember(shop, c.req.header('Authorization'));
    return member && { customerId: member.id, usid: randomUUID() };
  },
};

const grantSchema = object({
  type: string()
    .oneOf(['guest', 'refresh', 'session', 'credentials'] as const)
    .required(),
});

/** The shop API's own, older way to a token, and the bridge from a token to the storefront. */
export function sessionRoutes(shop: Shop) {
  const routes = new Hono();

  routes.post('/customers/auth', async (c) => {
    const { type } = await readBody(c, grantSchema);
    const shopper = GRANTS[type](shop, c);
    if (!shopper) throw new Fault(401, 'AuthenticationFailedException', 'Authentication failed.');

    // A customer id that is not among the members is a guest's, and gets the short document.
    const member = shop.members.get(shopper.customerId);
    c.header('Authorization', `Bearer ${issueAccessToken(shop, shopper)}`);
    return c.json(
      member
        ? customerDocument(member)
        : { _v: API_VERSION, auth_type: 'guest', customer_id: shopper.customerId },
    );
  });

  routes.delete('/customers/auth', (c) => {
    signOut(shop, requireTokenHolder(shop, c));
    return c.body(null, 204);
  });

  routes.post('/sessions', (c) => {
    // The session cookie goes out in the response headers, so the empty 204 is enough.
    startSession(shop, c, requireShopper(shop, c));
    return c.body(null, 204);
  });

  return routes;
}
