/*
 * Sends requests with the page's `fetch` while `browserCookieJar` does the work of the browser's
 * own cookie store, which "omit" keeps out.
 */
import { browserCookieJar } from './browserCookieJar';
import { readAnswer } from './readAnswer';
import type { Transport } from './types';

/** Headers that a page may not set. They travel under names that the sandbox translates back. */
const MIRRORED = new Set(['cookie', 'origin', 'user-agent']);
const MIRRORED_SET_COOKIE = 'x-mirror-set-cookie';

export const transport: Transport = async (url, { useCookies, headers, ...request }) => {
  const target = new URL(url, window.location.href).href;
  // A Cookie header from the caller takes the place of the jar's cookies; the two are not joined.
  const cookie = headers.cookie ?? (useCookies ? browserCookieJar.header(target) : '');
  const mirrored = Object.entries({ ...headers, ...(cookie && { cookie }) }).map(
    ([name, value]): [string, string] => [MIRRORED.has(name) ? `x-mirror-${name}` : name, value],
  );

  const answer = await readAnswer(
    await fetch(target, { ...request, headers: mirrored, credentials: 'omit' }),
  );

  // The cookies arrive as a JSON list in one header. It is taken out here, so that callers find
  // them in `setCookies` alone, and counts as an empty list when absent.
  const { [MIRRORED_SET_COOKIE]: cookieList = '[]', ...answerHeaders } = answer.headers;
  const setCookies: string[] = JSON.parse(cookieList);
  if (useCookies) for (const setCookie of setCookies) browserCookieJar.store(answer.url, setCookie);
  return { ...answer, headers: answerHeaders, setCookies };
};
