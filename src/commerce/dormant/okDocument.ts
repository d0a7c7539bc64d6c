import type { HttpResponse } from '@/platform/http/HttpClient';

/** The body of an answer with status 200. Any other success rejects with the answer itself. */
export function okDocument<T>(response: HttpResponse<T>): Promise<T> {
  return response.status === 200 ? Promise.resolve(response.data) : Promise.reject(response);
}
