import { stringify } from 'qs';
import type { CommercetoolsSettings } from '@/environments/types';
import type { QVNetwork } from '@/framework/network/QVNetwork';

interface RequestOptions {
  query?: object;
  body?: object;
}

/** Requests to one project of the HTTP API, all with one kind of token. An error status rejects. */
export class ApiClient {
  private readonly projectUrl: string;

  constructor(
    { apiHost, projectKey }: CommercetoolsSettings,
    private readonly network: QVNetwork,
    private readonly token: { getAccessToken(): Promise<string> },
  ) {
    this.projectUrl = `${apiHost}/${encodeURIComponent(projectKey)}`;
  }

  get<Answer>(path: string, query?: object) {
    return this.send<Answer>('GET', path, { query });
  }

  async send<Answer>(method: string, path: string, { query, body }: RequestOptions): Promise<Answer> {
    const search = stringify(query, { arrayFormat: 'repeat', addQueryPrefix: true });
    const { data } = await this.network.request<Answer>({
      method,
      url: `${this.projectUrl}${path}${search}`,
      data: body,
      headers: { authorization: `Bearer ${await this.token.getAccessToken()}` },
    });
    if (typeof data !== 'object') throw new Error('The answer is no JSON document');
    return data;
  }
}
