/*
 * Adds the writing requests to the inherited client.
 */
import { ApiClient } from '@/commerce/commercetools/ApiClient';

/** Also changes what it finds. */
export class ShopClient extends ApiClient {
  post<Answer>(path: string, body: object) {
    return this.send<Answer>('POST', path, { body });
  }

  /**
   * commercetools refuses a delete whose version is no longer the current one.
   */
  delete<Answer>(path: string, query: { version: number }) {
    return this.send<Answer>('DELETE', path, { query });
  }
}
