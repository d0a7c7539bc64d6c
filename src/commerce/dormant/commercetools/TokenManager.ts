import type { TokenAnswer } from '@/commerce/commercetools/AuthClient';
import { TokenProvider } from '@/commerce/commercetools/TokenProvider';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { ShopAuthClient } from './ShopAuthClient';

/** The place for the shopper's refresh token between starts. It keeps nothing, so every start is a guest's. */
class TokenStorage {
  async get(): Promise<string | undefined> {
    return undefined;
  }

  async set(_refreshToken?: string): Promise<void> {}
}

/** The shopper's token: a guest's, until a customer signs in. */
export class TokenManager {
  private tokenProvider?: TokenProvider;
  private readonly started: Promise<void>;

  constructor(
    private readonly sdkAuth: ShopAuthClient,
    private readonly refreshTokenStorage = new TokenStorage(),
  ) {
    this.started = this.init().catch(recordFailure);
  }

  async getAccessToken(): Promise<string> {
    return (await this.provider()).getAccessToken();
  }

  async login(username: string, password: string): Promise<TokenAnswer> {
    const token = await this.sdkAuth.customerPasswordFlow(username, password);
    (await this.provider()).setToken(token);
    return token;
  }

  async logout(): Promise<boolean> {
    await this.started;
    // A refresh provider would fetch the token of the shopper who has just left.
    this.setGuest();
    return true;
  }

  private async init() {
    const refreshToken = await this.refreshTokenStorage.get();
    if (refreshToken) this.setProvider(() => this.sdkAuth.refreshTokenFlow(refreshToken));
    else this.setGuest();
  }

  private setGuest() {
    this.setProvider(async () => {
      const token = await this.sdkAuth.anonymousFlow();
      await this.refreshTokenStorage.set(token.refresh_token);
      return token;
    });
  }

  private setProvider(fetchToken: () => Promise<TokenAnswer>) {
    this.tokenProvider = new TokenProvider(async (expired) => {
      const refresh_token = expired?.refresh_token;
      if (!refresh_token) return fetchToken();
      // The answer does not repeat the refresh token, which stays good.
      return { refresh_token, ...(await this.sdkAuth.refreshTokenFlow(refresh_token)) };
    });
  }

  private async provider(): Promise<TokenProvider> {
    await this.started;
    if (!this.tokenProvider) throw new Error('The stored token could not be read');
    return this.tokenProvider;
  }
}
