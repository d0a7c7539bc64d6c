/*
 * Hands out an unexpired commerce token, renewing it through the injected callbacks when it is
 * absent or expired. Callers that ask during a renewal share its promise, so one request serves
 * them.
 */
import { isTokenExpired } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';
import { clearCookies } from './cookies';

export interface SessionCallbacks {
  createGuestToken(): Promise<CommerceToken>;
  refreshToken(token: CommerceToken): Promise<CommerceToken>;
  destroyToken(): Promise<void>;
  getCookies(): Promise<string>;
}

/** Holds the current token in memory, making or refreshing it on demand. */
export class CommerceCookieSessionManager {
  private token?: CommerceToken;
  private renewal?: Promise<CommerceToken>;

  constructor(private readonly callbacks: SessionCallbacks) {}

  async get(): Promise<CommerceToken> {
    if (this.token && !isTokenExpired(this.token)) return this.token;
    // Cleared after a failure as well, so that a rejected renewal is not handed to later callers.
    this.renewal ??= this.renew().finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  set(token: CommerceToken): void {
    this.token = token;
  }

  async getCookies(): Promise<string | null> {
    return (await this.callbacks.getCookies()) || null;
  }

  async logout(): Promise<boolean> {
    await this.callbacks.destroyToken();
    this.token = undefined;
    await clearCookies();
    return true;
  }

  private async renew(): Promise<CommerceToken> {
    // An expired token is still needed for its refresh. After `logout` there is none, so a guest
    // token is made.
    this.token = await (this.token
      ? this.callbacks.refreshToken(this.token)
      : this.callbacks.createGuestToken());
    return this.token;
  }
}
