/*
 * Keeps one token in memory and leaves the making, refreshing and destroying of tokens to
 * callbacks. A caller of get() receives the held token until it expires, then waits for a renewal
 * that concurrent callers share. With no token held, the renewal tries the device's cookies first
 * and a guest second. The callbacks that make tokens must not call get() themselves, since it
 * would wait for the very renewal they are part of.
 */
import { clearCookies } from '@/commerce/client/cookies';
import { isTokenExpired } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';
import { logError } from '@/foundation/errors/logError';

export interface SessionCallbacks {
  createGuestToken(): Promise<CommerceToken>;
  createLoginToken(username: string, password: string): Promise<CommerceToken>;
  sessionCookiesToToken(): Promise<CommerceToken>;
  refreshToken(token: CommerceToken): Promise<CommerceToken>;
  destroyToken(): Promise<void>;
  getCookies(): Promise<string>;
  restoreCookies?: () => Promise<void>;
}

/** Holds the current token in memory, making or refreshing it on demand. */
export class CommerceCookieSessionManager {
  private token?: CommerceToken;
  private renewal?: Promise<CommerceToken>;
  private restoration?: Promise<void>;

  constructor(private readonly callbacks: SessionCallbacks) {}

  async get(): Promise<CommerceToken> {
    if (this.token && !isTokenExpired(this.token)) return this.token;
    // Cleared on failure as well as success, so that the next call after a rejected renewal starts
    // a fresh one.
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

  async login(username: string, password: string): Promise<CommerceToken> {
    this.token = await this.callbacks.createLoginToken(username, password);
    return this.token;
  }

  async logout(): Promise<boolean> {
    // Comes first because destroying the token may need it for authorization. If this rejects, the
    // token and the cookies both stay.
    await this.callbacks.destroyToken();
    this.token = undefined;
    await clearCookies();
    return true;
  }

  private async renew(): Promise<CommerceToken> {
    this.token = await (this.token ? this.callbacks.refreshToken(this.token) : this.firstToken());
    return this.token;
  }

  /** Carries on the session that the device's cookies hold, when there is one. */
  private async firstToken(): Promise<CommerceToken> {
    // Taken off their object, these callbacks are called without a receiver, so none may rely on
    // its own this.
    const { restoreCookies, sessionCookiesToToken, createGuestToken } = this.callbacks;
    // Only once: restored after a sign-out, the cookies would sign the shopper back in.
    this.restoration ??= restoreCookies?.().catch(logError);
    await this.restoration;
    return (await this.getCookies()) ? sessionCookiesToToken().catch(createGuestToken) : createGuestToken();
  }
}
