/*
 * Keeps cookies in localStorage as one JSON list, which outlives a reload; a missing entry reads
 * as empty.
 */
import { scopedKey } from '@/platform/simulator/launchOptions';
import { CookieJar } from './CookieJar';

const KEY = scopedKey('cookies');

export const browserCookieJar = new CookieJar({
  read: () => JSON.parse(localStorage.getItem(KEY) ?? '[]'),
  write: (cookies) => localStorage.setItem(KEY, JSON.stringify(cookies)),
});
