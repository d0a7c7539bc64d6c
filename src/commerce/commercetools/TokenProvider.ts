import type { TokenAnswer } from './AuthClient';

/** A token that is about to expire would not outlast its request. */
const EXPIRY_MARGIN_MS = 60_000;

const isValid = ({ expires_at = Infinity }: TokenAnswer) => expires_at - EXPIRY_MARGIN_MS > Date.now();

/** Keeps one token, and renews it when it expires. Callers that ask at the same moment share one request. */
export class TokenProvider {
  private token?: TokenAnswer;
  private renewal?: Promise<TokenAnswer>;

  /** `fetchToken` is given the token that has expired, if there was one. */
  constructor(private readonly fetchToken: (expired?: TokenAnswer) => Promise<TokenAnswer>) {}

  async getAccessToken(): Promise<string> {
    if (this.token && isValid(this.token)) return this.token.access_token;

    this.renewal ??= this.fetchToken(this.token);
    const { renewal } = this;
    try {
      const token = await renewal;
      // A token that was set in the meantime wins.
      if (this.renewal === renewal) this.setToken(token);
      return token.access_token;
    } finally {
      if (this.renewal === renewal) this.renewal = undefined;
    }
  }

  setToken(token: TokenAnswer) {
    this.token = token;
    this.renewal = undefined;
  }
}
