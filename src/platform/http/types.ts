interface HttpRequest {
  method: string;
  /** Names are in lower case. */
  headers: Record<string, string>;
  body: string | undefined;
  /** Whether the cookie store adds its cookies to the request and keeps those of the answer. */
  useCookies: boolean;
  signal: AbortSignal;
}

export interface HttpAnswer {
  /** The final address, after redirects. */
  url: string;
  status: number;
  statusText: string;
  /** Names are in lower case. "set-cookie" is in `setCookies`. */
  headers: Record<string, string>;
  setCookies: string[];
  body: string;
}

export type Transport = (url: string, request: HttpRequest) => Promise<HttpAnswer>;

export interface Cookie {
  name: string;
  value: string;
}

export interface CookieStore {
  /** The cookies that a request to `url` would carry. On iOS `useWebKit` reads the web views' store. */
  get(url: string, useWebKit?: boolean): Promise<readonly Cookie[]>;
  /** The cookies of every host. Android cannot list them, and rejects. */
  getAll(useWebKit?: boolean): Promise<readonly Cookie[]>;
  /** Stores one Set-Cookie value as if `url` had answered with it. */
  setFromResponse(url: string, setCookie: string): Promise<void>;
  clearAll(): Promise<void>;
}
