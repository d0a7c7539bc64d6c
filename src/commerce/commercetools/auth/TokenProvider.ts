import type { AuthClient, TokenAnswer } from './AuthClient';

/** A token that is about to expire would not outlast its request. */
const EXPIRY_MARGIN_MS = 60_000;

const isValid = ({ expires_at = Infinity }: TokenAnswer) => expires_at - EXPIRY_MARGIN_MS > Date.now();

/** Keeps one token, and renews it when it expires. Callers that ask at the same moment share one request. */
export class TokenProvider {
  private token?: TokenAnswer;
  private renewal?: Promise<TokenAnswer>;

  constructor(
    private readonly sdkAuth: AuthClient,
    private readonly fetchToken: () => Promise<TokenAnswer>,
  ) {}

  async getAccessToken(): Promise<string> {
    if (this.token && isValid(this.token)) return this.token.access_token;

    this.renewal ??= this.renew();
    const { renewal } = this;
    try {
      const token = await renewal;
      // A sign-in or a sign-out in the meantime wins.
      if (this.renewal === renewal) this.setToken(token);
      return token.access_token;
    } finally {
      if (this.renewal === renewal) this.renewal = undefined;
    }
  }

  /** Without a token, the next caller starts afresh. */
  setToken(token?: TokenAnswer) {
    this.token = token;
    this.renewal = undefined;
  }

  private async renew(): Promise<TokenAnswer> {
    const refresh_token = this.token?.refresh_token;
    if (!refresh_token) return this.fetchToken();
    // The answer does not repeat the refresh token, which stays good.
    return { refresh_token, ...(await this.sdkAuth.refreshTokenFlow(refresh_token)) };
  }
}
