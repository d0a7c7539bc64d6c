/*
 * Sends a request through the test's fetch and follows redirects by hand, storing the cookies of
 * one answer before asking the next address.
 */
import type { CookieJar } from '@/platform/http/CookieJar';
import { readAnswer } from '@/platform/http/readAnswer';
import type { Transport } from '@/platform/http/types';

const MAX_REDIRECTS = 20;

/** A phone's network stack on Node: the cookie store is consulted at every redirect. */
export const nodeTransport =
  (jar: CookieJar, isOnline: () => boolean): Transport =>
  async (address, { useCookies, headers, signal, ...request }) => {
    if (!isOnline()) throw new Error('The device is offline.');
    let { method, body } = request;
    let url = address;

    // Hop 0 is the first request, so 20 redirects are followed and a 21st ends in the error.
    for (let hop = 0; hop <= MAX_REDIRECTS; hop++) {
      const cookie = headers.cookie ?? (useCookies ? jar.header(url) : '');
      const answer = await readAnswer(
        await globalThis.__TEST__.fetch(url, {
          method,
          body,
          signal,
          headers: { ...headers, ...(cookie && { cookie }) },
          redirect: 'manual',
        }),
      );
      if (useCookies) for (const setCookie of answer.setCookies) jar.store(url, setCookie);

      const { location } = answer.headers;
      if (!location || answer.status < 300 || answer.status > 399) return { ...answer, url };
      url = new URL(location, url).href;
      // A 302 goes on as a GET without a body, while 307 and 308 repeat the method and body.
      if (answer.status < 307) [method, body] = ['GET', undefined];
    }
    throw new Error('Too many redirects.');
  };
