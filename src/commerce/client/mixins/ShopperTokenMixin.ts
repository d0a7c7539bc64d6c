import type { AxiosResponse } from 'axios';
import { clearCookies } from '@/commerce/client/cookies';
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
import { getEmailPassword, getToken, removeEmailPassword, setToken } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import { SLASLogin, signInWithPassword } from '@/commerce/tokens/SLASLogin';
import {
  createInvalidToken,
  isGuestWithToken,
  isRefreshTokenExpired,
  isTokenExpired,
  isTokenExpires,
} from '@/commerce/tokens/tokenState';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { path } from '@/foundation/utils/path';

interface UsableToken {
  token: CommerceToken;
  /** The basket was handed to this token just now, under `basketId` when that succeeded. */
  handOver?: { basketId?: string };
}

const isStored = async ({ token }: CommerceToken) =>
  (await getToken())?.token.authorization === token.authorization;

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
      replaceRefusedToken: (authorization) => this.replaceRefusedToken(authorization),
    });
    private refreshInProgress?: Promise<CommerceToken>;
    /** The latest sign-in made in place of a refused token, which every request that carried that token shares. */
    private renewal?: { refused: CommerceToken; token: Promise<CommerceToken> };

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
      else await this.refreshOrHandOver(stored);
      return true;
    }

    /**
     * Refreshes and stores the token. After a refusal a member is signed in again, and a guest gets the
     * invalid token. Callers share one refresh, as a refresh token is good for one use only.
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

    /** Signs in with the saved password. Without one, or when it is refused, it gives the invalid token. */
    async relogin(): Promise<CommerceToken> {
      const [saved, replaces] = await Promise.all([getEmailPassword(), getToken()]);
      return saved ? signInWithPassword(saved, { replaces }) : createInvalidToken();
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
      if (stored.token.isSLAS || !isTokenExpired(stored)) return this.refreshOrHandOver(stored);
      const token = await this.refreshToken(stored);
      await this.setToken(token);
      return { token };
    }

    /** One lost answer uses a refresh token up, which must not cost a guest the bag. */
    private async refreshOrHandOver(stored: CommerceToken): Promise<UsableToken> {
      const isGuest = isGuestWithToken(stored);
      const token = await this.refreshSession(isGuest);
      return isGuest && !token.token.customer_id ? this.replaceLapsedToken(stored) : { token };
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
      const old = await getToken();
      const token = await getSLASToken({ shouldRefresh: true, isGuestToken });
      if (token.token.customer_id) this.sessionManager.set(token);
      else if (old && !isGuestToken && (await isStored(old))) return this.renewMemberSession(old);
      return token;
    }

    private async replaceRefusedToken(authorization?: string): Promise<boolean> {
      const known = [await getToken(), this.renewal?.refused];
      const refused = known.find((each) => each?.token.authorization === authorization);
      // A late refusal of an older token must not wipe the one that has replaced it.
      if (!refused) return false;
      if (isGuestWithToken(refused)) {
        await this.setToken(createInvalidToken());
        return false;
      }
      const renewed = await this.renewMemberSession(refused);
      return renewed.token.customer_id === refused.token.customer_id && isStored(renewed);
    }

    private renewMemberSession(refused: CommerceToken): Promise<CommerceToken> {
      if (!this.renewal || this.renewal.refused.token.authorization !== refused.token.authorization) {
        const token = this.signInAgainOrOut(refused);
        this.renewal = { refused, token };
        // An outage settles nothing: the next request tries again.
        token.catch(() => {
          this.renewal = undefined;
        });
      }
      return this.renewal.token;
    }

    private async signInAgainOrOut(refused: CommerceToken): Promise<CommerceToken> {
      const token = await this.relogin();
      if (!token.token.customer_id && (await isStored(refused))) {
        await removeEmailPassword();
        await this.setToken(token);
        await report((reporter) => reporter.memberSessionRefused?.());
      }
      return token;
    }
  };
}
