import { fetch } from '@/platform/http/fetch';
import { parseDocument } from '@/platform/http/parseDocument';
import type { RequestOptions } from '@/platform/http/sendRequest';
import { NoAnswerError } from './errors';

export const REQUEST_TIMEOUT_MS = 30_000;

export interface PlainAnswer {
  ok: boolean;
  status: number;
  /** The final address, after redirects. */
  url: string;
  headers: { get(name: string): string | null };
  body: string;
  /** Fails when the body is not JSON. */
  json<T>(): T;
}

/** A request outside the pipeline: no token and none of the app's headers. */
export async function plainFetch(address: string, options?: RequestOptions): Promise<PlainAnswer> {
  try {
    const { ok, status, url, headers, text } = await fetch(address, {
      timeout: REQUEST_TIMEOUT_MS,
      ...options,
    });
    const body = await text();
    return { ok, status, url, headers, body, json: () => parseDocument(body) };
  } catch (error) {
    throw new NoAnswerError(error);
  }
}
