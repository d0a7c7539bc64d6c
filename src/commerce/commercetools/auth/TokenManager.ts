import { recordFailure } from '@/platform/failures/recordFailure';
import type { AuthClient, TokenAnswer } from './AuthClient';
import { TokenProvider } from './TokenProvider';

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
    private readonly sdkAuth: AuthClient,
    private readonly refreshTokenStorage = new TokenStorage(),
  ) {
    this.started = this.init().catch(recordFailure);
  }

  async getHeaders() {
    return { authorization: `Bearer ${await (await this.provider()).getAccessToken()}` };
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
    if (refreshToken) this.setRefresh(refreshToken);
    else this.setGuest();
  }

  private setGuest() {
    this.tokenProvider = new TokenProvider(this.sdkAuth, async () => {
      const token = await this.sdkAuth.anonymousFlow();
      await this.refreshTokenStorage.set(token.refresh_token);
      return token;
    });
  }

  private setRefresh(refreshToken: string) {
    this.tokenProvider = new TokenProvider(this.sdkAuth, () => this.sdkAuth.refreshTokenFlow(refreshToken));
  }

  private async provider(): Promise<TokenProvider> {
    await this.started;
    if (!this.tokenProvider) throw new Error('The stored token could not be read');
    return this.tokenProvider;
  }
}
