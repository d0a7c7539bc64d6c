import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { newId } from '@/sandbox/shop/newId';
import type { Shop, Shopper } from '@/sandbox/shop/types';

const SESSION_COOKIE = 'dwanonymous_sandbox';
/** The only cookie that an Android web view hands over. */
const SESSION_ID_COOKIE = 'dwsid';

export function startSession(shop: Shop, c: Context, { customerId, usid }: Shopper) {
  const id = newId();
  shop.logins.sessions.set(id, { customerId, usid });
  for (const name of [SESSION_COOKIE, SESSION_ID_COOKIE])
    setCookie(c, name, id, { path: '/', httpOnly: true });
}

/** The shopper whose storefront session the request's cookie names. */
export const findSession = (shop: Shop, c: Context) =>
  shop.logins.sessions.get(getCookie(c, SESSION_COOKIE) ?? getCookie(c, SESSION_ID_COOKIE) ?? '');
