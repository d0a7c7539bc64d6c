import type { AxiosResponse } from 'axios';
import { clearCookies } from '@/commerce/client/cookies';
import { NoAnswerError } from '@/commerce/client/errors';
import { path } from '@/commerce/client/paths';
import { RequestPipeline } from '@/commerce/client/pipeline/RequestPipeline';
import { plainFetch } from '@/commerce/client/plainFetch';
import type { ShopApiClient } from '@/commerce/client/ShopApiClient';
import type {
  AddressedRequest,
  CommerceRequest,
  HttpMethod,
  RequestOptions,
  RequestUrl,
} from '@/commerce/client/types';
import { report } from '@/commerce/commerceReporter';
import { cacheBasketId, getCachedBasketId } from '@/commerce/storage/basketId';
import { getEmailPassword, getToken, setToken } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import {
  isGuestWithToken,
  isRefreshTokenExpired,
  isTokenExpired,
  isTokenExpires,
} from '@/commerce/tokens/tokenState';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';

interface UsableToken {
  token: CommerceToken;
  /** The basket was handed to this token just now, under `basketId` when that succeeded. */
  handOver?: { basketId?: string };
}

function retarget(url: string, basketId: string, { token }: CommerceToken): string {
  return url
    .replace(/baskets\/[^/?]+/, () => path`baskets/${basketId}`)
    .replace(/customers\/[^/]+\//, () => path`customers/${token.customer_id ?? ''}/`);
}

/** Sends every request through the pipeline, with the shopper's token from the login service. */
export function ShopperTokenMixin(Base: typeof ShopApiClient) {
  return class extends Base {
    private readonly pipeline = new RequestPipeline({
      baseURL: this.client.instance.defaults.baseURL,
      transmit: (request) => this.transmit(request),
      authorize: (request) => this.addAuthHeadersAndMutateUrl(request),
      setToken: (token) => this.setToken(token),
    });
    private refreshInProgress?: Promise<CommerceToken>;

    override authRequest<T = unknown>(
      method: HttpMethod,
      url: RequestUrl,
      options: RequestOptions = {},
    ): Promise<AxiosResponse<T>> {
      // The placeholder tells the pipeline that this request wants a token.
      return this.pipeline.send({
        ...options,
        method,
        url,
        headers: { Authorization: 'Bearer', ...options.headers },
      });
    }

    async addAuthHeadersAndMutateUrl(request: CommerceRequest): Promise<AddressedRequest> {
      const { token, handOver } = await this.usableToken();
      if (handOver && request.rejectRequestWhenUpdatingReferenceGuestBasket) {
        return Promise.reject(CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR);
      }
      const url = typeof request.url === 'string' ? request.url : request.url(token);
      return {
        ...request,
        url: handOver?.basketId ? retarget(url, handOver.basketId, token) : url,
        headers: { ...request.headers, Authorization: token.token.authorization },
      };
    }

    /** Renews the stored token when it is due, and tells whether it did. */
    async checkAndGetRefreshedToken(): Promise<boolean> {
      const stored = await getToken();
      if (!stored) return false;
      if (!isTokenExpires(stored)) {
        this.sessionManager.set(stored);
        return false;
      }
      if (!stored.token.customer_id || isRefreshTokenExpired(stored))
        this.sessionManager.set(await createGuestToken());
      else await this.refreshSession(isGuestWithToken(stored));
      return true;
    }

    /**
     * Refreshes and stores the token; a refusal stores the invalid token. Callers share one refresh,
     * as a refresh token may be good for one use only.
     */
    refreshSession(isGuestToken?: boolean): Promise<CommerceToken> {
      this.refreshInProgress ??= this.refresh(isGuestToken).finally(() => {
        this.refreshInProgress = undefined;
      });
      return this.refreshInProgress;
    }

    override login(email: string, password: string): Promise<CommerceToken> {
      return SLASLogin(email, password);
    }

    async relogin(): Promise<CommerceToken> {
      const saved = await getEmailPassword();
      return saved ? this.login(saved.email, saved.password) : createGuestToken();
    }

    setToken(token: CommerceToken): Promise<void> {
      this.sessionManager.set(token);
      return setToken(token);
    }

    /** A token for the storefront session that the cookies carry. It is not stored. */
    async obtainJWT(cookies: string): Promise<CommerceToken> {
      await clearCookies();
      const answer = await plainFetch(`${this.endpoint}customers/auth`, {
        method: 'POST',
        credentials: 'include',
        body: JSON.stringify({ type: 'session' }),
        headers: { Cookie: cookies, 'x-dw-client-id': this.clientId, 'Content-Type': 'application/json' },
      });
      if (!answer.ok) throw new Error('Error while exchanging session for token');
      return {
        token: {
          ...answer.json<CommerceTokenBody>(),
          authorization: answer.headers.get('authorization') ?? undefined,
        },
        expiresAt: answer.headers.get('expires') ?? '',
      };
    }

    protected override send<T>(request: AddressedRequest): Promise<AxiosResponse<T>> {
      return this.pipeline.send(request);
    }

    private async usableToken(): Promise<UsableToken> {
      const stored = await getToken();
      if (!stored?.token.customer_id) return { token: await createGuestToken() };
      if (isRefreshTokenExpired(stored)) return this.replaceLapsedToken(stored);
      if (!isTokenExpires(stored)) return { token: stored };
      if (stored.token.isSLAS || !isTokenExpired(stored)) {
        return { token: await this.refreshSession(isGuestWithToken(stored)) };
      }
      const token = await this.refreshToken(stored);
      await this.setToken(token);
      return { token };
    }

    /** A token too old to refresh gives way to a new guest, who takes over its basket. */
    private async replaceLapsedToken(lapsed: CommerceToken): Promise<UsableToken> {
      const oldBasketId = await getCachedBasketId();
      const token = await createGuestToken();
      if (!oldBasketId || !token.token.customer_id) return { token };

      const basketId = await this.addReferenceBasket(token, lapsed, oldBasketId);
      await cacheBasketId(basketId);
      void report((reporter) => reporter.guestBasketHandedOver?.());
      return { token, handOver: { basketId } };
    }

    private async refresh(isGuestToken?: boolean): Promise<CommerceToken> {
      try {
        const token = await getSLASToken({ shouldRefresh: true, isGuestToken });
        await this.setToken(token);
        return token;
      } catch (error) {
        // Being offline says nothing against the stored token.
        if (error instanceof NoAnswerError) throw error;
        return this.relogin();
      }
    }
  };
}
