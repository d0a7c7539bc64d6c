import axios, {
  type AxiosAdapter,
  AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
  type ResponseType,
} from 'axios';
import { sendRequest, TimeoutError } from './sendRequest';
import type { HttpAnswer } from './types';

/** Without defaults, which `axios` itself would merge into the whole request once more. */
const addresses = new axios.Axios({});

function getUrl({ baseURL, url, allowAbsoluteUrls, params, paramsSerializer }: InternalAxiosRequestConfig) {
  return addresses.getUri({ baseURL, url, allowAbsoluteUrls, params, paramsSerializer });
}

/**
 * When the connection breaks within an answer, Android hands over what had come of it, as if that were all. And a hotel's
 * Wi-Fi answers any request with its own log-in page, as if that were what was asked for. What cannot be read as a document
 * counts as no answer, but for a refusal, whose status says enough, and where `responseType` asks for text.
 */
function readBody({ status, headers, body }: HttpAnswer, responseType?: ResponseType): unknown {
  const isDocument = headers['content-type']?.includes('json') && /^\s*[[{]/.test(body);
  const mustBeDocument = status < 400 && responseType !== 'text' && body.trim() !== '';
  return isDocument || mustBeDocument ? JSON.parse(body) : body;
}

/** What a failure tells of its request. Failures are kept, as what was sent, such as a token or a PIN, must not be. */
const withoutSecrets = (config: InternalAxiosRequestConfig): InternalAxiosRequestConfig => ({
  ...config,
  headers: new AxiosHeaders(),
  data: undefined,
});

async function send(config: InternalAxiosRequestConfig) {
  const { method = 'get', headers, data, timeout, withCredentials, signal } = config;
  const hasBody = data !== undefined && data !== null && !/^(get|head)$/i.test(method);
  if (!hasBody) headers.delete('content-type');

  const url = getUrl(config);
  const controller = new AbortController();
  const abort = () => controller.abort();
  signal?.addEventListener?.('abort', abort);
  try {
    const answer = await sendRequest(url, {
      method,
      headers: Object.fromEntries(
        Object.entries(headers.toJSON(true)).map(([name, value]) => [name, String(value)]),
      ),
      body: hasBody ? String(data) : undefined,
      credentials: withCredentials === false ? 'omit' : 'include',
      timeout,
      signal: controller.signal,
    });
    return { ...answer, data: readBody(answer, config.responseType) };
  } catch (error) {
    if (error instanceof URIError) throw error;
    if (signal?.aborted) throw new CanceledError();
    if (error instanceof TimeoutError)
      throw new AxiosError(error.message, AxiosError.ECONNABORTED, withoutSecrets(config), {});
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, withoutSecrets(config), {});
  } finally {
    signal?.removeEventListener?.('abort', abort);
  }
}

/** Sends axios requests through the device's transport. `request.responseURL` is the answer's final address. */
export const httpAdapter: AxiosAdapter = async (config) => {
  const { url, status, statusText, headers, setCookies, data } = await send(config);
  const request = { responseURL: url };
  const response: AxiosResponse = {
    data,
    status,
    statusText,
    headers: new AxiosHeaders({ ...headers, ...(setCookies.length > 0 && { 'set-cookie': setCookies }) }),
    config,
    request,
  };
  if (!config.validateStatus || config.validateStatus(status)) return response;

  const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
  const about = withoutSecrets(config);
  throw new AxiosError(`Request failed with status code ${status}`, code, about, request, {
    ...response,
    config: about,
  });
};
