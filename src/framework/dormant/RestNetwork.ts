import type { AxiosRequestConfig, AxiosResponse } from 'axios';
import { QVNetwork } from '@/framework/network/QVNetwork';

/** Has a call for each of the further methods, which this app names in `request`. */
export class RestNetwork extends QVNetwork {
  delete<T = unknown>(url: string, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.delete<T>(url, config);
  }

  head<T = unknown>(url: string, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.head<T>(url, config);
  }

  put<T = unknown>(url: string, body?: unknown, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.put<T>(url, body, config);
  }

  patch<T = unknown>(url: string, body?: unknown, config?: AxiosRequestConfig): Promise<AxiosResponse<T>> {
    return this.instance.patch<T>(url, body, config);
  }
}
