import axios, { type Axios, type AxiosRequestConfig, type AxiosResponse } from 'axios';
import { httpAdapter } from '@/platform/http/httpAdapter';

export interface QVNetworkInterceptors {
  /** Called with each successful response; its result replaces the response. */
  responseIntercept?: (response: AxiosResponse) => AxiosResponse | Promise<AxiosResponse>;
  /** Called with each failure; its result or rejection replaces the failure. */
  responseError?: (error: unknown) => unknown;
}

export interface QVNetworkConfig extends AxiosRequestConfig, QVNetworkInterceptors {}

// The library's defaults that matter here. It copies all of them for each request.
const { transformRequest, transformResponse, validateStatus, headers } = axios.defaults;
const defaults = { adapter: httpAdapter, transformRequest, transformResponse, validateStatus };
const { Accept } = headers.common;

/** The HTTP client under every REST client of the app. */
export class QVNetwork {
  /** Exposed so that a client can install interceptors of its own. */
  readonly instance: Axios;
  private interceptor?: number;

  constructor({ responseIntercept, responseError, ...settings }: QVNetworkConfig = {}) {
    this.instance = new axios.Axios({ ...defaults, ...settings, headers: { Accept, ...settings.headers } });
    this.setInterceptor({ responseIntercept, responseError });
  }

  removeInterceptor(): void {
    if (this.interceptor === undefined) return;
    this.instance.interceptors.response.eject(this.interceptor);
    this.interceptor = undefined;
  }

  /** Replaces the one response interceptor that this class manages. */
  setInterceptor({ responseIntercept, responseError }: QVNetworkInterceptors = {}): void {
    this.removeInterceptor();
    if (responseIntercept || responseError) {
      this.interceptor = this.instance.interceptors.response.use(responseIntercept, responseError);
    }
  }

  request<T = unknown>(config: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.request<T>(config);
  }

  get<T = unknown>(url: string, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.get<T>(url, config);
  }

  post<T = unknown>(url: string, body?: unknown, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.post<T>(url, body, config);
  }
}
