import { recordFailure } from '@/platform/failures/recordFailure';
import { transport } from './transport';
import type { HttpAnswer } from './types';

/** Android's network stack would otherwise wait for ever. */
const DEFAULT_TIMEOUT_MS = 60_000;

/** "." and "..", which percent-encoding does not disarm: a value from a link could climb out of its path. */
const DOT_SEGMENT = /^[^?#]*\/(\.|%2e){1,2}([/?#]|$)/i;

export interface RequestOptions {
  method?: string;
  /** A header without a value is left out. */
  headers?: Record<string, string | undefined>;
  body?: string;
  /** "omit" keeps the cookie store out of the request. */
  credentials?: 'include' | 'omit';
  timeout?: number;
  signal?: AbortSignal;
}

export class TimeoutError extends Error {
  override name = 'TimeoutError';
}

/** Without the query, which can hold secrets. */
const nameOf = (method: string, url: string) => `${method.toUpperCase()} ${url.replace(/\?.*/, '')}`;

export async function sendRequest(url: string, options: RequestOptions = {}): Promise<HttpAnswer> {
  if (DOT_SEGMENT.test(url)) throw new URIError('The address has a dot segment');

  const { method = 'GET', body, credentials, signal } = options;
  const timeout = options.timeout || DEFAULT_TIMEOUT_MS;
  const headers: Record<string, string> = {};
  for (const [name, value] of Object.entries(options.headers ?? {})) {
    if (value !== undefined) headers[name.toLowerCase()] = value;
  }

  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, timeout);
  signal?.addEventListener('abort', abort);
  if (signal?.aborted) abort();

  try {
    const answer = await transport(url, {
      method: method.toUpperCase(),
      headers,
      body,
      useCookies: credentials !== 'omit',
      signal: controller.signal,
    });
    // Android answers a request that is broken off half-way with what had come so far.
    if (controller.signal.aborted) throw new Error('Broken off');
    if (answer.status >= 400) recordFailure(`${nameOf(method, url)} answered ${answer.status}`);
    return answer;
  } catch (cause) {
    if (signal?.aborted) throw cause;
    recordFailure(`${nameOf(method, url)} got no answer`);
    if (controller.signal.aborted) throw new TimeoutError(`timeout of ${timeout}ms exceeded`);
    // Each platform words this differently.
    throw new TypeError('Network request failed', { cause });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
}
