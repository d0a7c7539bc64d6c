/*
 * Sends a request through preparation, transmission and recovery. Preparation sets locale, search
 * proxy and headers; the host adds the token and transmits. After a failure, send may call itself
 * again with the original request, so headers and token are gathered afresh. The gate and the
 * alert are shared by the requests of one pipeline.
 */
import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { faultOf, isTokenRefused } from '@/commerce/client/errors';
import type { AddressedRequest, CommerceRequest } from '@/commerce/client/types';
import { MAX_PLP_LOAD_RETRY_COUNT } from '@/foundation/constants/commerce';
import { sleep } from '@/foundation/utils/sleep';
import { type HttpResponse, responseOf } from '@/platform/http/HttpClient';
import { botDefence } from '@/platform/vendors/botDefence/botDefence';
import { AuthGate } from './AuthGate';
import { BlockedRequestAlert } from './BlockedRequestAlert';
import { appHeaders, viaSearchProxy, withLocale } from './requestSteps';
import { shouldAddAuth } from './shouldAddAuth';

const RATE_LIMIT_PAUSE_MS = 5000;

export type TokenRefusal = 'InvalidAccessTokenException' | 'ExpiredTokenException';

export interface PipelineHost {
  baseURL?: string;
  transmit<T>(request: AddressedRequest): Promise<HttpResponse<T>>;
  authorize(request: CommerceRequest): Promise<AddressedRequest>;
  /** Tells whether the same shopper has a new token in place of the refused one. */
  replaceRefusedToken(refusal: TokenRefusal, authorization?: string): Promise<boolean>;
}

/**
 * Matches "auth" anywhere in the address, so a new endpoint with those letters would pass through
 * the gate as well.
 */
const isTokenCall = ({ url }: CommerceRequest) => typeof url === 'string' && url.includes('auth');

function isRateLimitedProductRead(error: unknown): boolean {
  const response = responseOf(error);
  return response?.status === 429 && response.url.includes('products');
}

/**
 * Narrows a refused token to the two faults a new token can cure; another 401 gives undefined and
 * reaches the caller.
 */
function tokenRefusalOf(error: unknown): TokenRefusal | undefined {
  if (!isTokenRefused(error)) return undefined;
  const type = faultOf(error)?.type;
  return type === 'InvalidAccessTokenException' || type === 'ExpiredTokenException' ? type : undefined;
}

/** What every request of the app's commerce client goes through, out and back. */
export class RequestPipeline {
  private readonly gate = new AuthGate();
  private readonly blockedAlert = new BlockedRequestAlert();

  constructor(private readonly host: PipelineHost) {}

  /**
   * The two extra arguments are budgets for the recursion: one token renewal, and a number of
   * rate-limit retries that goes down by one each time.
   */
  async send<T>(
    request: CommerceRequest,
    mayRenewToken = true,
    retriesLeft = MAX_PLP_LOAD_RETRY_COUNT,
  ): Promise<HttpResponse<T>> {
    const prepared = await this.prepare(request);
    try {
      const response = await this.host.transmit<T>(prepared);
      // Opened on success alone; after a failed token call the next one waits out the gate's time
      // limit.
      if (isTokenCall(prepared)) this.gate.open();
      return response;
    } catch (error) {
      if (retriesLeft > 0 && isRateLimitedProductRead(error)) {
        await sleep(RATE_LIMIT_PAUSE_MS);
        return this.send(request, mayRenewToken, retriesLeft - 1);
      }
      const refusal = tokenRefusalOf(error);
      if (
        refusal &&
        mayRenewToken &&
        (await this.host.replaceRefusedToken(refusal, prepared.headers?.Authorization))
      ) {
        // Passing false ends the renewals, so a second refusal is thrown instead of looping.
        return this.send(request, false, retriesLeft);
      }
      await this.handleBlock(error);
      throw error;
    }
  }

  private async prepare(original: CommerceRequest): Promise<AddressedRequest> {
    const request = await viaSearchProxy(withLocale(original, original.baseURL ?? this.host.baseURL));
    // Entered before the headers are collected, so that a held call does not go out with old ones.
    if (isTokenCall(request)) await this.gate.enter();

    const [ownHeaders, wantsToken, botHeaders] = await Promise.all([
      appHeaders(),
      shouldAddAuth(request),
      botDefence.getHeaders(),
    ]);
    const { url } = request;
    const addressed =
      wantsToken || typeof url !== 'string' ? await this.host.authorize(request) : { ...request, url };
    // Later spreads win: the request's headers replace the app's, and the bot defence's replace
    // both.
    return { ...addressed, headers: { ...ownHeaders, ...addressed.headers, ...botHeaders } };
  }

  private async handleBlock(error: unknown): Promise<void> {
    const response = responseOf(error);
    if (response?.status !== 403) return;
    const { data } = response;
    if (isPlainObject(data) && (await botDefence.handleResponse(data)) !== 'NotPXBlock')
      this.blockedAlert.show();
  }
}
