import type { AxiosResponse } from 'axios';
import { clearCookies } from '@/commerce/client/cookies';
import { NoAnswerError, SignedOutError } from '@/commerce/client/errors';
import { RequestPipeline, type TokenRefusal } from '@/commerce/client/pipeline/RequestPipeline';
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
import {
  changeToken,
  getEmailPassword,
  getToken,
  removeEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import { createGuestToken, untilGuestIsMade } from '@/commerce/tokens/createGuestToken';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import { replaceToken } from '@/commerce/tokens/replaceToken';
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

type Inheritance = NonNullable<CommerceToken['inherits']>;

const isSame = ({ token }: CommerceToken, other?: CommerceToken) =>
  token.authorization === other?.token.authorization;

/** A guest remains one, though each new token makes them another customer. */
const isSameShopper = (one: CommerceToken, other: CommerceToken) =>
  one.token.customer_id === other.token.customer_id || (isGuestWithToken(one) && isGuestWithToken(other));

const isStored = async (token: CommerceToken) => isSame(token, await getToken());

/** Sends every request through the pipeline, with the shopper's token from the login service. */
export function ShopperTokenMixin(Base: typeof ShopApiClient) {
  return class extends Base {
    private readonly pipeline = new RequestPipeline({
      baseURL: this.client.instance.defaults.baseURL,
      transmit: (request) => this.transmit(request),
      authorize: (request) => this.addAuthHeadersAndMutateUrl(request),
      replaceRefusedToken: (refusal, authorization) => this.replaceRefusedToken(refusal, authorization),
    });
    private refreshInProgress?: Promise<CommerceToken>;
    private takeover?: Promise<CommerceToken>;
    /** Renames the basket that a new guest has taken over, as a request may still know it by its old id. */
    private handOver?: (url: string) => string;
    /** The latest session made in place of a refused token, which every request that carried that token shares. */
    private renewal?: { refused: CommerceToken; token: Promise<CommerceToken> };
    /** The latest member's session that was refused for good. */
    private ended?: CommerceToken;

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
      const { handOver } = this;
      const token = request.shopper ?? (await this.shoppersToken(request));
      if (this.handOver !== handOver && request.rejectRequestWhenUpdatingReferenceGuestBasket) {
        return Promise.reject(CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR);
      }
      const url = typeof request.url === 'string' ? request.url : request.url(token);
      return {
        ...request,
        url: this.handOver ? this.handOver(url) : url,
        headers: { ...request.headers, Authorization: token.token.authorization },
      };
    }

    /** Renews the stored token when it is due, and tells whether it did. */
    async checkAndGetRefreshedToken(): Promise<boolean> {
      const stored = await getToken();
      if (!stored) return false;
      const token = await this.usableToken();
      this.sessionManager.set(token);
      return !isSame(token, stored);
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

    override async login(email: string, password: string): Promise<CommerceToken> {
      const token = await SLASLogin(email, password);
      if (token.token.customer_id) await this.setToken(token);
      return token;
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

    /**
     * The phone can change hands while a token is renewed. What members change, or read of their own, is not the next
     * shopper's. One whose session was refused goes on as a guest.
     */
    private async shoppersToken({ method, url }: CommerceRequest): Promise<CommerceToken> {
      const before = await getToken();
      const token = await this.usableToken();
      const isOwn = method !== 'GET' || typeof url !== 'string';
      if (
        isOwn &&
        before &&
        !isGuestWithToken(before) &&
        !isSame(before, this.ended) &&
        !isSameShopper(before, token)
      )
        throw new SignedOutError('The member has signed out');
      return token;
    }

    private async usableToken(): Promise<CommerceToken> {
      const token = await this.currentToken();
      if (!token.inherits) return token;
      this.takeover ??= this.takeOverBasket(token, token.inherits).finally(() => {
        this.takeover = undefined;
      });
      return this.takeover;
    }

    private async currentToken(): Promise<CommerceToken> {
      await untilGuestIsMade();
      const stored = await getToken();
      if (!stored?.token.customer_id) return createGuestToken();
      if (isRefreshTokenExpired(stored)) return this.renewSession(stored);
      if (!isTokenExpires(stored)) return stored;
      if (stored.token.isSLAS || !isTokenExpired(stored))
        return this.refreshSession(isGuestWithToken(stored));
      const token = await replaceToken(stored, await this.refreshToken(stored));
      this.sessionManager.set(token);
      return token;
    }

    /** Until the backend has answered, the new guest's session says whose basket is still to come. */
    private async takeOverBasket(
      heir: CommerceToken,
      { basketId, token }: Inheritance,
    ): Promise<CommerceToken> {
      const ownId = await this.addReferenceBasket(heir, { token }, basketId);
      const settled = { ...heir, inherits: undefined, basketId: ownId };
      await changeToken((stored) => (isSame(heir, stored) ? settled : stored));
      if (ownId)
        this.handOver = (url) => url.replace(path`baskets/${basketId}`, () => path`baskets/${ownId}`);
      void report((reporter) => reporter.guestBasketHandedOver?.());
      return settled;
    }

    private async refresh(isGuestToken?: boolean): Promise<CommerceToken> {
      const old = await getToken();
      const token = await getSLASToken({ shouldRefresh: true, isGuestToken });
      // One lost answer uses a refresh token up, which must cost neither a guest the bag nor a member the session.
      if (!token.token.customer_id && old && (await isStored(old))) return this.renewSession(old);
      this.sessionManager.set(token);
      if (old) this.renewal = { refused: old, token: Promise.resolve(token) };
      return token;
    }

    private async replaceRefusedToken(refusal: TokenRefusal, authorization?: string): Promise<boolean> {
      const stored = await getToken();
      const refused = [stored, this.renewal?.refused].find(
        (each) => each?.token.authorization === authorization,
      );
      // A late refusal of an older token must not wipe the one that has replaced it.
      if (!refused) return false;
      // The device's clock has been set back since the token came, so that it seems good for longer than it is.
      const isDue = refusal === 'ExpiredTokenException' && refused === stored;
      const renewed = await (isDue
        ? this.refreshSession(isGuestWithToken(refused))
        : this.renewSession(refused));
      return isSameShopper(renewed, refused) && isStored(renewed);
    }

    private renewSession(refused: CommerceToken): Promise<CommerceToken> {
      if (!this.renewal || !isSame(refused, this.renewal.refused)) {
        const token = isGuestWithToken(refused)
          ? this.goOnAsNewGuest(refused)
          : this.signInAgainOrOut(refused);
        this.renewal = { refused, token };
        // An outage settles nothing: the next request tries again.
        token.catch(() => {
          this.renewal = undefined;
        });
      }
      return this.renewal.token;
    }

    private async goOnAsNewGuest(refused: CommerceToken): Promise<CommerceToken> {
      const token = await createGuestToken(refused);
      if (!token.token.customer_id) throw new NoAnswerError('No guest token could be made');
      return token;
    }

    private async signInAgainOrOut(refused: CommerceToken): Promise<CommerceToken> {
      const hasLapsed = isRefreshTokenExpired(refused);
      const token = hasLapsed ? createInvalidToken() : await this.relogin();
      if (token.token.customer_id || !(await isStored(refused))) return token;

      // A password that was refused is of no more use, while one that outlived its token still signs in.
      if (!hasLapsed) await removeEmailPassword();
      this.ended = refused;
      await this.setToken(token);
      await report((reporter) => reporter.memberSessionRefused?.());
      return hasLapsed ? createGuestToken() : token;
    }
  };
}
