import { stringify } from 'qs';
import { NoDocumentError } from '@/commerce/commercetools/failures';
import { isObject } from '@/foundation/utils/emptiness';
import type { QVNetwork } from '@/framework/network/QVNetwork';

interface RequestOptions {
  query?: object;
  body?: object;
}

/** A record, a page of them, or a new customer. What a proxy answers in the platform's place, also with status 200, is none. */
const isPlatformDocument = (answer: unknown) =>
  isObject(answer) && ('id' in answer || 'results' in answer || 'customer' in answer);

/** Requests to one project of the HTTP API, all with one kind of token. An error status rejects. */
export class ApiClient {
  constructor(
    private readonly projectUrl: string,
    private readonly network: QVNetwork,
    private readonly getHeaders: () => Promise<{ authorization: string }>,
  ) {}

  get<Answer>(path: string, query?: object) {
    return this.send<Answer>('GET', path, { query });
  }

  post<Answer>(path: string, body: object, query?: object) {
    return this.send<Answer>('POST', path, { query, body });
  }

  delete<Answer>(path: string, query: { version: number }) {
    return this.send<Answer>('DELETE', path, { query });
  }

  private async send<Answer>(method: string, path: string, { query, body }: RequestOptions): Promise<Answer> {
    const search = stringify(query, { arrayFormat: 'repeat', addQueryPrefix: true });
    const { data } = await this.network.request<Answer>({
      method,
      url: `${this.projectUrl}${path}${search}`,
      data: body,
      headers: await this.getHeaders(),
    });
    if (!isPlatformDocument(data)) throw new NoDocumentError();
    return data;
  }
}
