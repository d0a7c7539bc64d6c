import escapeRegExp from 'lodash/escapeRegExp';

/**
 * The first value of a parameter anywhere in the address, fragment included:
 * "" when it has no value, null when it is absent.
 */
export function getUrlQueryParam(name: string, url: string): string | null {
  const match = new RegExp(`[?&]${escapeRegExp(name)}(?:=([^&#]*)|&|#|$)`).exec(url);
  if (!match) return null;
  const value = (match[1] ?? '').replace(/\+/g, ' ');
  try {
    return decodeURIComponent(value);
  } catch {
    // These addresses come from payment pages; a stray "%" must not break the return from one.
    return value;
  }
}

/** A query string without the leading "?". */
export const getUrlsParams = (params: Record<string, unknown>): string =>
  Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
