/*
 * Talks to the shop API with a token that the session manager supplies, and gives that manager the
 * callbacks which make the token. An authorized request waits for the manager, which may call back
 * here for a guest, session or refreshed token before the request goes out. Those callbacks use
 * send() directly, because authRequest() would wait for the renewal in progress. Tokens come from
 * one endpoint, and most paths then open a storefront session with them. Signing in or refreshing
 * also arms a timer that renews the token at its expiry.
 */
import { required } from '@/commerce/client/answers';
import { getCookies, hasStorefrontSession } from '@/commerce/client/cookies';
import { registrationBody } from '@/commerce/client/mixins/AccountMixin';
import { customerPath } from '@/commerce/client/paths';
import { ShopApiClient } from '@/commerce/client/ShopApiClient';
import type { CommerceCloudOptions, HttpMethod, RequestOptions, RequestUrl } from '@/commerce/client/types';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { CustomerInfoRecord } from '@/commerce/records/customer';
import { encodeCredentials } from '@/commerce/tokens/loginService';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';
import type { CreateAccountForm } from '@/commerce/types';
import type { BasketsResult } from '@/commerce/wire/basket';
import type { CustomerDocument } from '@/commerce/wire/customer';
import { path } from '@/foundation/utils/path';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { HttpResponse } from '@/platform/http/HttpClient';
import { CommerceCookieSessionManager } from './CommerceCookieSessionManager';
import { okDocument } from './okDocument';

export interface CookieSessionOptions extends CommerceCloudOptions {
  /** Puts back the cookies of an earlier session, before the first token is asked for. */
  restoreCookies?: () => Promise<void>;
}

/** Signs in at the shop API itself, whose tokens live as long as the storefront's cookies. */
export class CookieSessionClient extends ShopApiClient {
  protected readonly sessionManager: CommerceCookieSessionManager;
  private refreshTokenTimer?: ReturnType<typeof setTimeout>;

  constructor(options: CookieSessionOptions) {
    super(options);
    // Arrow functions keep this bound to the client, which matters because the manager calls some
    // of them detached from the object.
    this.sessionManager = new CommerceCookieSessionManager({
      createGuestToken: () => this.createGuestToken(),
      createLoginToken: (username, password) => this.createLoginToken(username, password),
      sessionCookiesToToken: () => this.sessionCookiesToToken(),
      refreshToken: (token) => this.refreshToken(token),
      destroyToken: () => this.destroyToken(),
      getCookies: () => getCookies(this.endpoint),
      restoreCookies: options.restoreCookies,
    });
  }

  override async authRequest<T = unknown>(
    method: HttpMethod,
    url: RequestUrl,
    options: RequestOptions = {},
  ): Promise<HttpResponse<T>> {
    const token = await this.sessionManager.get();
    const address = typeof url === 'string' ? url : url(token);
    // A url function may find no address for the current token, and the request then ends here
    // with a plain string as the reason, not an Error.
    if (!address) return Promise.reject('Unauthorized');
    // The caller's headers come last, so an Authorization among them replaces the session's own.
    const headers = { Authorization: token.token.authorization, ...options.headers };
    return this.send({ ...options, method, url: address, headers });
  }

  async createGuestToken(): Promise<CommerceToken> {
    return this.openSession(await this.requestToken('guest', 'cannot get guest token'));
  }

  async sessionCookiesToToken(): Promise<CommerceToken> {
    const cookies = await this.sessionManager.getCookies();
    // Cookies without a storefront session are refused before any request. Null, which the manager
    // gives for an empty cookie string, passes this check, and the token request decides.
    if (cookies !== null && !hasStorefrontSession(cookies)) throw new Error('no session available');
    return this.openSession(await this.requestToken('session', 'cannot get session token'));
  }

  async createLoginToken(username: string, password: string): Promise<CommerceToken> {
    const basic = `Basic ${encodeCredentials(username, password)}`;
    const token = await this.requestToken('credentials', 'cannot get user token', basic);
    this.setupTokenRefresh(token);
    return this.openSession(token);
  }

  /** Falls back to the storefront session, and then to a new guest. */
  async refreshToken({ token: { authorization } }: CommerceToken): Promise<CommerceToken> {
    // The old token's authorization vouches for the new one. A failure is recorded instead of
    // thrown, so that the fallbacks below get their turn.
    const token = await this.requestToken('refresh', 'cannot refresh token', authorization).catch(
      recordFailure,
    );
    if (!token) return this.sessionCookiesToToken().catch(() => this.createGuestToken());

    // Each refreshed token arms the timer for its own expiry, which keeps the chain of refreshes
    // going.
    this.setupTokenRefresh(token);
    // The new token is good without a storefront session, and a fallback could lose the shopper.
    return this.openSession(token).catch(() => token);
  }

  async destroyToken(): Promise<void> {
    clearTimeout(this.refreshTokenTimer);
    // Goes out with the manager's token, so the manager must still hold it; logout() there forgets
    // it only afterwards.
    await this.authRequest('DELETE', '/customers/auth');
  }

  /** Signs in at the shop API, taking a guest's basket along. */
  async login(
    username: string,
    password: string,
    options: { token?: CommerceToken; shouldMergeCart?: boolean } = {},
  ): Promise<CommerceToken> {
    const token = await this.sessionManager.login(username, password);
    if (options.token?.token.auth_type === 'guest') {
      // The shopper is signed in by now, so a basket that cannot be moved is recorded and does not
      // fail the login.
      await this.updateUserCartWithGuestCart(options.token, token, options).catch(recordFailure);
    }
    return token;
  }

  logout(): Promise<boolean> {
    return this.sessionManager.logout();
  }

  async updateUserCartWithGuestCart(
    guest: CommerceToken,
    member: CommerceToken,
    { shouldMergeCart = false } = {},
  ): Promise<void> {
    // Authorization is given per owner, because after a login the manager holds the member's token
    // and the guest's basket still has to be read as the guest.
    const headersOf = ({ token }: CommerceToken) => ({ Authorization: token.authorization });
    const basketOf = async (owner: CommerceToken) => {
      const url = customerPath('/baskets')(owner);
      return (await this.getDocument<BasketsResult>(url, { headers: headersOf(owner) })).baskets?.[0];
    };
    const asMember = (method: HttpMethod, url: string, data?: unknown) =>
      this.send({ method, url, data, headers: headersOf(member) });

    const guestBasket = await basketOf(guest);
    // With nothing to bring along, the member's basket stays as it was.
    if (!guestBasket) return;
    const basketId = (await basketOf(member))?.basket_id;
    // Merging needs a basket on both sides: a guest's two polos join a member's one cap. If the
    // member has no basket, the flag makes no difference and the guest's is posted whole below.
    if (basketId && shouldMergeCart) {
      await asMember('POST', path`/baskets/${basketId}/items`, guestBasket.product_items);
      return;
    }
    // Without merging, the guest's basket takes the place of the member's.
    if (basketId) await asMember('DELETE', path`/baskets/${basketId}`);
    await asMember('POST', '/baskets', guestBasket);
  }

  /** Makes the account, and goes on with the shop API token that comes with it. */
  async register(
    customer: Omit<CreateAccountForm, 'password'>,
    password: string,
  ): Promise<CustomerInfoRecord> {
    const response = await this.authRequest<CustomerDocument & CommerceTokenBody>('POST', '/customers', {
      data: registrationBody({ ...customer, password }),
    });
    const document = await okDocument(response);
    // Set only once okDocument has resolved, so a rejection there leaves the current token in use.
    // This path arms no timer; the token is refreshed when get() finds it expired.
    this.sessionManager.set(required(DemandwareNormalizer.sessionToken(response), 'cannot get user token'));
    return required(DemandwareNormalizer.customerAccount(document), 'cannot get customer account');
  }

  private async requestToken(type: string, failure: string, authorization?: string): Promise<CommerceToken> {
    const token = DemandwareNormalizer.sessionToken(
      await this.send<CommerceTokenBody>({
        method: 'POST',
        url: '/customers/auth',
        data: { type },
        headers: { Authorization: authorization },
      }),
    );
    return required(token, failure);
  }

  /**
   * Hands back the token it was given, so callers can return the result directly. A rejection
   * passes through, and the caller decides whether the token is still worth keeping.
   */
  private async openSession(token: CommerceToken): Promise<CommerceToken> {
    await this.send({
      method: 'POST',
      url: '/sessions',
      headers: { Authorization: token.token.authorization },
    });
    return token;
  }

  private setupTokenRefresh(token: CommerceToken): void {
    clearTimeout(this.refreshTokenTimer);
    // Aims 10 ms past the expiry, so that get() does not run while the token is still current. A
    // token with 60 seconds left waits 60,010 ms, and one that expired earlier waits 0.
    const delay = Math.max(0, new Date(token.expiresAt).getTime() + 10 - Date.now());
    // Asking get() instead of refreshToken() shares a renewal already under way and stores the
    // result in the manager.
    this.refreshTokenTimer = setTimeout(() => this.sessionManager.get().catch(recordFailure), delay);
  }
}
