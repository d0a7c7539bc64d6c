import { parseDocument } from './parseDocument';
import { type RequestOptions, sendRequest } from './sendRequest';
import type { HttpAnswer } from './types';

export interface RequestConfig extends Omit<RequestOptions, 'body'> {
  baseURL?: string;
  /** Follows `baseURL`, unless it is absolute. */
  url?: string;
  /** A list gives one pair for each of its values. What has no value is left out. */
  params?: object;
  /** A text goes out as it is, anything else as JSON. */
  data?: unknown;
  /** For what may be answered with something other than JSON. */
  responseType?: 'text';
}

export interface HttpResponse<Data = unknown> extends Omit<HttpAnswer, 'body'> {
  data: Data;
}

/** The request was answered with an error status. */
export class HttpError<Data = unknown> extends Error {
  override name = 'HttpError';

  constructor(
    readonly response: HttpResponse<Data>,
    /** What was asked for. Nothing else that the request came with, such as a token or a PIN: failures are kept. */
    readonly config: Pick<RequestConfig, 'method' | 'baseURL' | 'url' | 'params'>,
  ) {
    super(`Request failed with status code ${response.status}`);
  }
}

/** What the request was answered with, when that is why it has failed. */
export const responseOf = <Data = unknown>(error: unknown): HttpResponse<Data> | undefined =>
  error instanceof HttpError ? error.response : undefined;

export type Interceptor<Value> = [
  onValue?: (value: Value) => Value | Promise<Value>,
  onFailure?: (error: unknown) => Value | Promise<Value>,
];

class Interceptors<Value> {
  private readonly installed = new Set<Interceptor<Value>>();

  use(...interceptor: Interceptor<Value>): Interceptor<Value> {
    this.installed.add(interceptor);
    return interceptor;
  }

  eject(interceptor: Interceptor<Value>): void {
    this.installed.delete(interceptor);
  }

  /** Each gets what the one before it has made of the value or the failure. */
  run(start: Promise<Value>): Promise<Value> {
    return [...this.installed].reduce((result, interceptor) => result.then(...interceptor), start);
  }
}

const lowerCased = (headers: RequestOptions['headers'] = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

function addressOf({ baseURL, url = '', params = {} }: RequestConfig): string {
  const isAbsolute = !baseURL || /^https?:/i.test(url);
  const address = isAbsolute ? url : `${baseURL.replace(/\/+$/, '')}/${url.replace(/^\/+/, '')}`;
  const query = Object.entries(params)
    .flatMap(([name, values]) => [values].flat().map((value) => [name, value]))
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
  return query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
}

/**
 * When the connection breaks within an answer, Android hands over what had come of it, as if that were all. And a hotel's
 * Wi-Fi answers any request with its own log-in page, as if that were what was asked for. What cannot be read as a document
 * counts as no answer, but for a refusal, whose status says enough, and where `responseType` asks for text.
 */
function readBody({ status, headers, body }: HttpAnswer, responseType: RequestConfig['responseType']) {
  if (body.trim() === '') return body;
  try {
    return parseDocument(body);
  } catch (cause) {
    const isHalfDocument = headers['content-type']?.includes('json') && /^\s*[[{]/.test(body);
    if (!isHalfDocument && (status >= 400 || responseType === 'text')) return body;
    throw new TypeError('Network request failed', { cause });
  }
}

async function send(config: RequestConfig): Promise<HttpResponse> {
  const { baseURL, url, params, data, responseType, headers, ...options } = config;
  const hasBody = data !== undefined;
  const { body, ...answer } = await sendRequest(addressOf(config), {
    ...options,
    headers: {
      ...headers,
      'content-type': hasBody ? (headers?.['content-type'] ?? 'application/json') : undefined,
    },
    body: typeof data === 'string' ? data : JSON.stringify(data),
  });
  const response = { ...answer, data: readBody({ ...answer, body }, responseType) };
  if (answer.status < 200 || answer.status >= 300)
    throw new HttpError(response, { method: config.method, baseURL, url, params });
  return response;
}

/** Sends requests that have settings in common. It rejects with an `HttpError`, or as `sendRequest` does. */
export class HttpClient {
  readonly interceptors = {
    request: new Interceptors<RequestConfig>(),
    response: new Interceptors<HttpResponse>(),
  };

  constructor(readonly defaults: RequestConfig) {}

  request<Data>(config: RequestConfig): Promise<HttpResponse<Data>> {
    const { defaults, interceptors } = this;
    const request = {
      ...defaults,
      ...config,
      headers: {
        accept: 'application/json, text/plain, */*',
        ...lowerCased(defaults.headers),
        ...lowerCased(config.headers),
      },
      params: { ...defaults.params, ...config.params },
    };
    const answer = interceptors.request.run(Promise.resolve(request)).then(send);
    return interceptors.response.run(answer) as Promise<HttpResponse<Data>>;
  }
}
