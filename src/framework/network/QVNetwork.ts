import {
  HttpClient,
  type HttpResponse,
  type Interceptor,
  type RequestConfig,
} from '@/platform/http/HttpClient';

export interface QVNetworkInterceptors {
  /** Called with each successful response; its result replaces the response. */
  responseIntercept?: Interceptor<HttpResponse>[0];
  /** Called with each failure; its result or rejection replaces the failure. */
  responseError?: Interceptor<HttpResponse>[1];
}

export interface QVNetworkConfig extends RequestConfig, QVNetworkInterceptors {}

/** The HTTP client under every REST client of the app. */
export class QVNetwork {
  /** Exposed so that a client can install interceptors of its own. */
  readonly instance: HttpClient;
  private interceptor?: Interceptor<HttpResponse>;

  constructor({ responseIntercept, responseError, ...settings }: QVNetworkConfig = {}) {
    this.instance = new HttpClient(settings);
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

  request<T = unknown>(config: RequestConfig): Promise<HttpResponse<T>> {
    return this.instance.request<T>(config);
  }

  get<T = unknown>(url: string, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'GET', url });
  }

  delete<T = unknown>(url: string, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'DELETE', url });
  }

  head<T = unknown>(url: string, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'HEAD', url });
  }

  post<T = unknown>(url: string, data?: unknown, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'POST', url, data });
  }

  put<T = unknown>(url: string, data?: unknown, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'PUT', url, data });
  }

  patch<T = unknown>(url: string, data?: unknown, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'PATCH', url, data });
  }
}
