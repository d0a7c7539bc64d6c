import { clearCookies } from '@/commerce/client/cookies';
import { isRefusal, isTokenRefused, NoAnswerError } from '@/commerce/client/errors';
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
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { DeliveryOption } from '@/commerce/records/store';
import { handOverCheckedItems } from '@/commerce/storage/checkedItems';
import { changeToken, getEmailPassword, getToken, removeEmailPassword } from '@/commerce/storage/credentials';
import { createGuestToken, untilGuestIsMade } from '@/commerce/tokens/createGuestToken';
import { getSLASToken } from '@/commerce/tokens/getSLASToken';
import { MergeRefusedError, mergeGuestCart } from '@/commerce/tokens/mergeGuestCart';
import { replaceToken } from '@/commerce/tokens/replaceToken';
import { signInWithPassword } from '@/commerce/tokens/SLASLogin';
import {
  isSameCustomer,
  isSameToken,
  withGuestsBag,
  withoutRefusedMember,
} from '@/commerce/tokens/sessionChanges';
import {
  bagOwnerOf,
  createInvalidToken,
  isGuestWithToken,
  isRefreshTokenExpired,
  isTokenExpires,
} from '@/commerce/tokens/tokenState';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';
import { logError } from '@/foundation/errors/logError';
import { path } from '@/foundation/utils/path';
import { SignedOutError } from '@/framework/session/session';
import type { HttpResponse } from '@/platform/http/HttpClient';

/** A guest remains one, though each new token makes them another customer. */
const isSameShopper = (one: CommerceToken, other: CommerceToken) =>
  isSameCustomer(one, other) || (isGuestWithToken(one) && isGuestWithToken(other));

/** The guest as they are now. After their sign-in the member's session keeps them, until it has their bag. */
function guestOf({ inherits }: CommerceToken, guest: CommerceToken): CommerceToken {
  return inherits && isSameCustomer(inherits, guest) ? inherits : guest;
}

const isStored = async (token: CommerceToken) => isSameToken(token, await getToken());

/** Sends every request through the pipeline, with the shopper's token from the login service. */
export function ShopperTokenMixin(Base: typeof ShopApiClient) {
  return class extends Base {
    private readonly pipeline = new RequestPipeline({
      baseURL: this.client.instance.defaults.baseURL,
      transmit: (request) => this.transmit(request),
      authorize: (request) => this.addAuthHeadersAndMutateUrl(request),
      replaceRefusedToken: (refusal, authorization) => this.replaceRefusedToken(refusal, authorization),
    });
    /** The latest session made in place of another, which every request that carried the old token shares. */
    private renewal?: { of: CommerceToken; session: Promise<CommerceToken> };
    private settling?: Promise<CommerceToken>;
    /** On a client that `forShopper` gave. */
    private asker?: CommerceToken;

    override authRequest<T = unknown>(
      method: HttpMethod,
      url: RequestUrl,
      options: RequestOptions = {},
    ): Promise<HttpResponse<T>> {
      // The placeholder tells the pipeline that this request wants a token.
      return this.pipeline.send({
        ...options,
        method,
        url,
        asker: this.asker,
        headers: { Authorization: 'Bearer', ...options.headers },
      });
    }

    /**
     * This client, whose requests remain those of whoever shops now, with all of their bag. It inherits from this one, so what
     * either changes for both must lie within an object, as the latest cart does: a field that is set stays the setter's own.
     */
    async forShopper(): Promise<this> {
      const bound: this = Object.create(this);
      bound.asker = await this.settled(await this.usableToken());
      return bound;
    }

    async addAuthHeadersAndMutateUrl(request: CommerceRequest): Promise<AddressedRequest> {
      const session = request.shopper ?? (await this.askersSession(request));
      const { url } = request;
      return {
        ...request,
        url: typeof url === 'string' ? url : url(session),
        headers: { ...request.headers, Authorization: session.token.authorization },
      };
    }

    /** Renews the stored token when it is due, and tells whether it did. */
    async checkAndGetRefreshedToken(): Promise<boolean> {
      const stored = await getToken();
      return Boolean(stored && !isSameToken(await this.usableToken(), stored));
    }

    /**
     * Signs in with the saved password. Without one, or when it is refused, it gives the invalid token. The new token
     * names the guest whose bag is still to come over.
     */
    async relogin(): Promise<CommerceToken> {
      const [saved, replaces] = await Promise.all([getEmailPassword(), getToken()]);
      return saved
        ? signInWithPassword(saved, {
            replaces,
            guestToken: replaces?.inherits && bagOwnerOf(replaces.inherits),
          })
        : createInvalidToken();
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

    protected override send<T>(request: AddressedRequest): Promise<HttpResponse<T>> {
      return this.pipeline.send(request);
    }

    /**
     * The phone can change hands while a token is renewed. What a guest was doing ends as the guest's, and what members
     * change, or read of their own, is not the next shopper's.
     */
    private async askersSession({ method, url, ofBag, asker }: CommerceRequest): Promise<CommerceToken> {
      const before = asker ?? (await getToken());
      const session = await this.usableToken();
      const isOwn = method !== 'GET' || typeof url !== 'string';
      const isOthers = isOwn && before?.token.customer_id && !isSameShopper(before, session);
      if (isOthers && isGuestWithToken(before)) return guestOf(session, before);
      if (isOthers && !isRefreshTokenExpired(before)) throw new SignedOutError('The member has signed out');
      return ofBag ? this.settled(session) : session;
    }

    private async usableToken(): Promise<CommerceToken> {
      await untilGuestIsMade();
      const stored = await getToken();
      // Somebody may sign in before the guest is made, who then remains the shopper.
      if (!stored?.token.customer_id) return createGuestToken(stored ?? createInvalidToken());
      if (isRefreshTokenExpired(stored)) return this.renew(stored);
      return isTokenExpires(stored) ? this.renew(stored, true) : stored;
    }

    /** The session, once it has the bag of the guest before. */
    private settled(session: CommerceToken): Promise<CommerceToken> | CommerceToken {
      if (!session.inherits) return session;
      this.settling ??= this.settle(session, session.inherits)
        .catch((error) => {
          if (!(error instanceof MergeRefusedError)) throw error;
          // They shop on in their own basket, and the guest's stays due.
          logError(error);
          return session;
        })
        .finally(() => {
          this.settling = undefined;
        });
      return this.settling;
    }

    private async settle(heir: CommerceToken, guest: CommerceToken): Promise<CommerceToken> {
      const basketId = isGuestWithToken(heir)
        ? await this.takeOver(heir, guest)
        : await this.merge(heir, guest);
      const { token, expiresAt, ...owner } = bagOwnerOf(guest);
      if (basketId && owner.basketId) await handOverCheckedItems(owner.basketId, basketId);
      const isPacked = !owner.reducesPackaging || (await this.reducePackaging(heir, basketId));
      const promoCodes = await this.enterCodes(heir, basketId, owner.promoCodes);
      const isSettled = isPacked && promoCodes.length === 0;
      const owed = isSettled ? undefined : { token, expiresAt, reducesPackaging: !isPacked, promoCodes };
      const bag = { heir, basketId, formerId: owner.basketId, owed };
      await changeToken((stored) => stored && withGuestsBag(stored, bag));
      return withGuestsBag(heir, bag);
    }

    /** The lines come without it. Tells whether that is settled: else the next request for the bag tries again. */
    private async reducePackaging(shopper: CommerceToken, basketId?: string): Promise<boolean> {
      if (!basketId) return false;
      const request = this.document({
        method: 'PATCH',
        url: path`baskets/${basketId}/shipments/${DeliveryOption.Home}`,
        data: { shipment_id: DeliveryOption.Home, c_ecoFriendlyShipment: true },
        shopper,
        headers: { Authorization: shopper.token.authorization },
      });
      return request.then(() => true, isRefusal);
    }

    /** A basket that is made from another comes without them. Gives those that the shop has yet to hear of. */
    private async enterCodes(shopper: CommerceToken, basketId?: string, codes: string[] = []) {
      const left: string[] = [];
      if (!basketId) return left;
      for (const code of codes) {
        const request = this.document({
          method: 'POST',
          url: path`baskets/${basketId}/coupons`,
          data: { code },
          shopper,
          headers: { Authorization: shopper.token.authorization },
        });
        if (!(await request.then(() => true, isRefusal))) left.push(code);
      }
      return left;
    }

    private async takeOver(heir: CommerceToken, { token, basketId }: CommerceToken) {
      if (!basketId) return heir.basketId;
      const ownId = await this.addReferenceBasket(heir, { token }, basketId);
      void report((reporter) => reporter.guestBasketHandedOver?.());
      return ownId;
    }

    private async merge(member: CommerceToken, guest: CommerceToken): Promise<string | undefined> {
      const owner = bagOwnerOf(guest);
      if (!owner.basketId) return member.basketId;
      let heir = member.token.usid === owner.token.usid ? member : await this.relogin();
      if (!heir.token.customer_id) {
        heir = member;
        // Without a password, only the guest who signed in can fetch the bag of the one before, while their token is good.
        if (owner !== guest) {
          await this.takeOver(guest, owner).catch((error) => {
            if (!isTokenRefused(error)) throw error;
          });
        }
      }
      return mergeGuestCart(heir).catch(async (error) => {
        if (error instanceof NoAnswerError && error.cause === 401)
          return mergeGuestCart(await this.renew(member));
        throw error;
      });
    }

    private async replaceRefusedToken(refusal: TokenRefusal, authorization?: string): Promise<boolean> {
      const stored = await getToken();
      const refused = [stored, this.renewal?.of].find((each) => each?.token.authorization === authorization);
      // A late refusal of an older token must not wipe the one that has replaced it.
      if (!refused) return false;
      // The device's clock has been set back since the token came, so that it seems good for longer than it is.
      const renewed = await this.renew(refused, refusal === 'ExpiredTokenException');
      return isSameShopper(renewed, refused) && isStored(renewed);
    }

    /** Makes a session in place of another: by refreshing its token, when that is only due, or else anew. */
    private renew(old: CommerceToken, isDue = false): Promise<CommerceToken> {
      if (!this.renewal || !isSameToken(old, this.renewal.of)) {
        const session = this.makeSession(old, isDue);
        this.renewal = { of: old, session };
        // An outage settles nothing: the next request tries again.
        session.catch(() => {
          this.renewal = undefined;
        });
      }
      return this.renewal.session;
    }

    private async makeSession(old: CommerceToken, isDue: boolean): Promise<CommerceToken> {
      const isGuest = isGuestWithToken(old);
      if (isDue) {
        const next = old.token.isSLAS
          ? await getSLASToken({ shouldRefresh: true, replaces: old, isGuestToken: isGuest })
          : await this.refreshToken(old);
        if (next.token.customer_id) return next;
      }
      // Somebody may have signed in or out meanwhile.
      const stored = await getToken();
      if (!isSameToken(old, stored)) return stored ?? createInvalidToken();
      // One lost answer uses a refresh token up, which must cost neither a guest the bag nor a member the session.
      return isGuest ? this.goOnAsNewGuest(old) : this.signInAgainOrOut(old);
    }

    /** The phone may have been updated from an app whose tokens came from the shop API, which alone can refresh them. */
    private async refreshToken(old: CommerceToken): Promise<CommerceToken> {
      const request = {
        method: 'POST',
        url: '/customers/auth',
        data: { type: 'refresh' },
        headers: { Authorization: old.token.authorization },
      } as const;
      const answer = await this.pipeline.send<CommerceTokenBody>(request, false).catch((error) => {
        if (!isRefusal(error)) throw new NoAnswerError(error);
      });
      const token = answer && DemandwareNormalizer.sessionToken(answer);
      return token ? replaceToken(old, token) : createInvalidToken();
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
      // The app ends the session on the device, too, at the moment at which its screens do.
      await report((reporter) => reporter.memberSessionRefused?.());
      await changeToken((stored) => withoutRefusedMember(stored, refused, token));
      return hasLapsed ? createGuestToken() : token;
    }
  };
}
