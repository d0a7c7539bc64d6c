import { type RequestOptions, sendRequest } from './sendRequest';

export interface FetchResponse {
  ok: boolean;
  status: number;
  /** The final address, after redirects. */
  url: string;
  headers: { get(name: string): string | null };
  text(): Promise<string>;
  json(): Promise<unknown>;
}

/** A plain request with the device's cookies. Follows redirects, and rejects only when no answer came. */
export async function fetch(address: string, options?: RequestOptions): Promise<FetchResponse> {
  const { url, status, headers, body } = await sendRequest(address, options);
  return {
    ok: status >= 200 && status < 300,
    status,
    url,
    headers: { get: (name) => headers[name.toLowerCase()] ?? null },
    text: async () => body,
    json: async () => JSON.parse(body),
  };
}
