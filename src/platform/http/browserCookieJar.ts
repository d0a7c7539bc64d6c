import { attempt } from 'es-toolkit/util/attempt';
import { scopedKey } from '@/platform/simulator/launchOptions';
import { CookieJar, type StoredCookie } from './CookieJar';

const KEY = scopedKey('cookies');

/** A damaged jar reads as empty, or no request could be sent. */
function read(): StoredCookie[] {
  const [, stored] = attempt(() => JSON.parse(localStorage.getItem(KEY) ?? ''));
  return Array.isArray(stored) ? stored.filter((cookie) => typeof cookie?.path === 'string') : [];
}

export const browserCookieJar = new CookieJar({
  read,
  write: (cookies) => localStorage.setItem(KEY, JSON.stringify(cookies)),
});
