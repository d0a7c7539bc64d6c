/*
 * Trades credentials for tokens at the authorization service. The flows differ in path and form,
 * and they meet in `request`, which authenticates the app, posts the form and dates the answer.
 * That date is what a `TokenProvider` later checks before it hands out a kept token.
 */
import { stringify } from 'qs';
import type { CommercetoolsSettings } from '@/environments/types';
import type { QVNetwork } from '@/framework/network/QVNetwork';

export interface TokenAnswer {
  access_token: string;
  refresh_token?: string;
  /** Seconds. */
  expires_in?: number;
  /** Milliseconds since the epoch. */
  expires_at?: number;
}

/** The token flows of the platform's authorization service. */
export class AuthClient {
  constructor(
    private readonly settings: CommercetoolsSettings,
    private readonly network: QVNetwork,
  ) {}

  clientCredentialsFlow() {
    return this.request('token', { grant_type: 'client_credentials', scope: this.scope });
  }

  anonymousFlow() {
    return this.request(`${this.project}/anonymous/token`, {
      grant_type: 'client_credentials',
      scope: this.scope,
    });
  }

  customerPasswordFlow(username: string, password: string) {
    const form = { grant_type: 'password', username, password, scope: this.scope };
    return this.request(`${this.project}/customers/token`, form);
  }

  refreshTokenFlow(refreshToken: string) {
    return this.request('token', { grant_type: 'refresh_token', refresh_token: refreshToken });
  }

  /**
   * Escaped because the key becomes one segment of the URL's path.
   */
  private get project() {
    return encodeURIComponent(this.settings.projectKey);
  }

  /**
   * The settings may hold one scope or a list: `['a', 'b']` becomes `a b`, and a plain string
   * stays as it is.
   */
  private get scope() {
    return [this.settings.scopes].flat().join(' ');
  }

  private async request(path: string, form: object): Promise<TokenAnswer> {
    const { authHost, clientId, clientSecret } = this.settings;
    const { data } = await this.network.post<TokenAnswer>(`${authHost}/oauth/${path}`, stringify(form), {
      headers: {
        authorization: `Basic ${btoa(`${clientId}:${clientSecret}`)}`,
        'content-type': 'application/x-www-form-urlencoded',
      },
    });
    if (!data.access_token) throw new Error('The authorization service gave no token');
    // A lifetime of 3600 seconds ends 3,600,000 ms from now. Without `expires_in` the date stays
    // undefined, which `TokenProvider` takes as a token that does not expire.
    return { ...data, expires_at: data.expires_in && Date.now() + data.expires_in * 1000 };
  }
}
