import type { AxiosResponse } from 'axios';
import {
  type CommerceCloudMiddleware,
  commerceCloudMiddleware,
} from '@/commerce/middleware/commerceCloudMiddleware';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { encodeCredentials } from '@/commerce/tokens/loginService';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';
import type { ProductSearchHitDocument } from '@/commerce/wire/search';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { recordFailure } from '@/platform/failures/recordFailure';
import { required } from './answers';
import { CommerceCookieSessionManager } from './CommerceCookieSessionManager';
import { getCookies, hasStorefrontSession } from './cookies';
import { REQUEST_TIMEOUT_MS } from './plainFetch';
import type { AddressedRequest, CommerceCloudOptions, HttpMethod, RequestOptions, RequestUrl } from './types';

const NOT_A_DOCUMENT = 'The answer is not a JSON document';

function documentOf<T>({ data }: AxiosResponse<T>): T {
  if (typeof data !== 'object' || data === null) throw new Error(NOT_A_DOCUMENT);
  return data;
}

/** The ground layer of the commerce client: sending requests, and the shop API's own, older tokens. */
export class DemandwareBase {
  /** How many refinements a listing has selected before the shopper filters it: its category. */
  readonly minRefinements: number = 1;
  /** The number of a listing's first page in a query. */
  readonly firstPage: number = 1;
  readonly client: QVNetwork;
  readonly storeCurrencyCode: string;
  protected readonly clientId: string;
  protected readonly endpoint: string;
  protected readonly middleware: CommerceCloudMiddleware;
  protected readonly masterToVariantProductId: (hit: ProductSearchHitDocument) => string;
  protected readonly sessionManager: CommerceCookieSessionManager;
  private refreshTokenTimer?: ReturnType<typeof setTimeout>;

  constructor(options: CommerceCloudOptions) {
    const { clientId, endpoint } = options;
    this.clientId = clientId;
    this.endpoint = endpoint;
    this.storeCurrencyCode = options.storeCurrencyCode;
    this.middleware = options.middleware ?? commerceCloudMiddleware;
    this.masterToVariantProductId = options.masterToVariantProductId ?? ((hit) => hit.product_id);
    this.client =
      options.networkClient ??
      new QVNetwork({ baseURL: endpoint, withCredentials: true, headers: { 'x-dw-client-id': clientId } });
    this.sessionManager = new CommerceCookieSessionManager({
      createGuestToken: () => this.createGuestToken(),
      createLoginToken: (username, password) => this.createLoginToken(username, password),
      sessionCookiesToToken: () => this.sessionCookiesToToken(),
      refreshToken: (token) => this.refreshToken(token),
      destroyToken: () => this.destroyToken(),
      getCookies: () => getCookies(endpoint),
      restoreCookies: options.restoreCookies,
    });
  }

  /** Sends a request as the current shopper. */
  async authRequest<T = unknown>(
    method: HttpMethod,
    url: RequestUrl,
    options: RequestOptions = {},
  ): Promise<AxiosResponse<T>> {
    const token = await this.sessionManager.get();
    const address = typeof url === 'string' ? url : url(token);
    if (!address) return Promise.reject('Unauthorized');
    const headers = { Authorization: token.token.authorization, ...options.headers };
    return this.send({ ...options, method, url: address, headers });
  }

  async createGuestToken(): Promise<CommerceToken> {
    return this.openSession(await this.requestToken('guest', 'cannot get guest token'));
  }

  async sessionCookiesToToken(): Promise<CommerceToken> {
    const cookies = await this.sessionManager.getCookies();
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
    const token = await this.requestToken('refresh', 'cannot refresh token', authorization).catch(
      recordFailure,
    );
    if (!token) return this.sessionCookiesToToken().catch(() => this.createGuestToken());

    this.setupTokenRefresh(token);
    // The new token is good without a storefront session, and a fallback could lose the shopper.
    return this.openSession(token).catch(() => token);
  }

  async destroyToken(): Promise<void> {
    clearTimeout(this.refreshTokenTimer);
    await this.authRequest('DELETE', '/customers/auth');
  }

  /** Every request passes here, which is where the app's client hooks its pipeline in. */
  protected send<T>(request: AddressedRequest): Promise<AxiosResponse<T>> {
    return this.transmit(request);
  }

  protected async transmit<T>(request: AddressedRequest): Promise<AxiosResponse<T>> {
    const response = await this.client.request<T>({ timeout: REQUEST_TIMEOUT_MS, ...request });
    // A maintenance page or a Wi-Fi sign-in page answers 200 too, and reaches us as unparsed text.
    if (typeof response.data === 'string' && response.data && !request.acceptsText) {
      throw new Error(NOT_A_DOCUMENT);
    }
    return response;
  }

  protected async document<T>(request: AddressedRequest): Promise<T> {
    return documentOf(await this.send<T>(request));
  }

  /** Reads a document that needs no token. */
  protected getDocument<T>(url: string, options?: RequestOptions): Promise<T> {
    return this.document({ ...options, method: 'GET', url });
  }

  /** Sends a request as the current shopper, and gives the document that it is answered with. */
  protected async authDocument<T>(method: HttpMethod, url: RequestUrl, options?: RequestOptions): Promise<T> {
    return documentOf(await this.authRequest<T>(method, url, options));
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
    const delay = Math.max(0, new Date(token.expiresAt).getTime() + 10 - Date.now());
    this.refreshTokenTimer = setTimeout(() => this.sessionManager.get().catch(recordFailure), delay);
  }
}
