import { escapeRegExp } from 'es-toolkit/string/escapeRegExp';

/** Addresses come from links and payment pages: a stray "%" stays as it is. */
export function decodeLeniently(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

/**
 * The first value of a parameter anywhere in the address, fragment included:
 * "" when it has no value, null when it is absent.
 */
export function getUrlQueryParam(name: string, url: string): string | null {
  const match = new RegExp(`[?&]${escapeRegExp(name)}(?:=([^&#]*)|&|#|$)`).exec(url);
  if (!match) return null;
  return decodeLeniently((match[1] ?? '').replace(/\+/g, ' '));
}

/** A query string without the leading "?". */
export const getUrlsParams = (params: Record<string, unknown>): string =>
  Object.entries(params)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
