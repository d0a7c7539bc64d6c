import { randomUUID } from 'node:crypto';
import { newId } from '@/sandbox/shop/newId';
import type { Shop, Shopper } from '@/sandbox/shop/types';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export function createGuest({ logins }: Shop): Shopper {
  const guest = { customerId: newId(), usid: randomUUID() };
  logins.guestIdsByUsid.set(guest.usid, guest.customerId);
  return guest;
}

/** Shaped as a JSON web token, whose expiry clients read. The shop itself looks tokens up. */
export function issueAccessToken({ logins }: Shop, { customerId, usid }: Shopper) {
  const expiresAt = Date.now() + logins.tokenLifetimeSeconds * 1000;
  const claims = { sub: customerId, exp: Math.floor(expiresAt / 1000) };
  const token = [encode({ typ: 'JWT' }), encode(claims), newId()].join('.');
  logins.accessTokens.set(token, { customerId, usid, expiresAt });
  return token;
}

export function issueRefreshToken({ logins }: Shop, { customerId, usid }: Shopper) {
  const token = newId();
  logins.refreshTokens.set(token, { customerId, usid });
  return token;
}

/** Ends one visit's tokens and sessions. The customer stays signed in on other devices. */
export function signOut({ logins }: Shop, { customerId, usid }: Shopper) {
  for (const grants of [logins.accessTokens, logins.refreshTokens, logins.sessions]) {
    for (const [key, holder] of grants) {
      if (holder.usid === usid && holder.customerId === customerId) grants.delete(key);
    }
  }
}
