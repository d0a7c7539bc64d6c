/*
 * Puts a jar behind the promises of `CookieStore`: what the jar throws becomes a rejection, and
 * `useWebKit` has no effect.
 */
import type { CookieJar } from './CookieJar';
import type { CookieStore } from './types';

export const cookieStoreOver = (jar: CookieJar): CookieStore => ({
  get: async (url) => jar.matching(url),
  getAll: async () => jar.all(),
  setFromResponse: async (url, setCookie) => jar.store(url, setCookie),
  clearAll: async () => jar.clear(),
});
