/*
 * Adds the token requests for guests, customers and renewals to the inherited client. The first
 * two go to a path under the project key and ask for the scope, while a renewal sends only the
 * refresh token.
 */
import { AuthClient } from '@/commerce/commercetools/AuthClient';

/** Also gives shoppers their tokens. */
export class ShopAuthClient extends AuthClient {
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
   * Encoded because the key becomes a segment of the path.
   */
  private get project() {
    return encodeURIComponent(this.settings.projectKey);
  }
}
