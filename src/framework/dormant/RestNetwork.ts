/*
 * Adds four HTTP verbs to the network client, each a thin wrapper that hands its method, URL and
 * config to the inherited `request`.
 */
import { QVNetwork } from '@/framework/network/QVNetwork';
import type { HttpResponse, RequestConfig } from '@/platform/http/HttpClient';

/** Has a call for each of the further methods, which this app names in `request`. */
export class RestNetwork extends QVNetwork {
  delete<T = unknown>(url: string, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'DELETE', url });
  }

  head<T = unknown>(url: string, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'HEAD', url });
  }

  /**
   * `data` is spread after `config`, as `method` and `url` are, so the arguments win: even an
   * omitted `data` overwrites one in `config`.
   */
  put<T = unknown>(url: string, data?: unknown, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'PUT', url, data });
  }

  patch<T = unknown>(url: string, data?: unknown, config?: RequestConfig): Promise<HttpResponse<T>> {
    return this.request<T>({ ...config, method: 'PATCH', url, data });
  }
}
