import attempt from 'lodash/attempt';
import isError from 'lodash/isError';
import { stringify } from 'qs';
import { isPassingFailure, NoAnswerError } from '@/commerce/client/errors';
import { type PlainAnswer, plainFetch } from '@/commerce/client/plainFetch';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { report } from '@/commerce/commerceReporter';
import { getToken, setToken } from '@/commerce/storage/credentials';
import { logError } from '@/foundation/errors/logError';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { FORM_HEADERS, getUsidAndCode, LOGIN_APP_TYPE_HEADER, loginEndpoint } from './loginService';
import { createInvalidToken } from './tokenState';
import { AuthGrantTypes, type CommerceToken, type CommerceTokenBody } from './types';

const RETRY_DELAY_MS = 500;

export interface SLASTokenOptions {
  /** The address that the login service redirected to, with `usid` and `code` in its query. */
  authUrl?: string;
  codeVerifier?: string;
  /** Refresh the stored token instead of redeeming a code. */
  shouldRefresh?: boolean;
  isGuestToken?: boolean;
  /** The code comes from a password sign-in rather than from a provider's page. */
  slasLogin?: boolean;
  /** The token that the shopper had before signing in. */
  guestToken?: CommerceToken;
  /** Absent when it is not known, and then the guest's bag is merged too. */
  cartItemsCount?: number;
  /** The stored token that the new one takes over from, unless another has done so meanwhile. */
  replaces?: CommerceToken;
}

type Grant = Record<string, string>;

interface TokenAnswer extends Partial<CommerceTokenBody> {
  message?: unknown;
  status_code?: unknown;
}

const refreshTokenOf = (token?: CommerceToken) => token?.token.refresh_token ?? '';

async function refreshGrant(): Promise<Grant> {
  const { deeplink_url, ocapi_site, public_client_id } = env.app.socialLogin;
  const stored = await getToken();
  return {
    usid: stored?.token.usid ?? '',
    redirect_uri: deeplink_url,
    channel_id: ocapi_site,
    grant_type: AuthGrantTypes.REFRESH,
    client_id: public_client_id,
    refresh_token: refreshTokenOf(stored),
  };
}

function codeGrant(options: SLASTokenOptions): Grant | undefined {
  const { deeplink_url, slas_url, ocapi_site, public_client_id } = env.app.socialLogin;
  const { usid, code } = getUsidAndCode(options.authUrl ?? '');
  if (!usid || !code || !options.codeVerifier) return undefined;
  return {
    code: code.replaceAll('#', ''),
    usid: options.guestToken?.token.usid || usid,
    redirect_uri: options.isGuestToken || options.slasLogin ? slas_url : deeplink_url,
    code_verifier: options.codeVerifier,
    channel_id: ocapi_site,
    grant_type: AuthGrantTypes.PKCE,
    client_id: public_client_id,
  };
}

function reportRefusal(answer: PlainAnswer): void {
  const document = attempt(answer.json<TokenAnswer | null>);
  if (!document || isError(document)) return;
  const { message, status_code } = document;
  if (typeof message !== 'string' || !message) return;
  void report((reporter) =>
    reporter.tokenRequestFailed?.('Get SLAS token error', {
      error_message: message,
      ...(typeof status_code === 'string' && status_code ? { status_code } : {}),
      request_url: loginEndpoint('token'),
    }),
  );
}

/** What the service has to say. A server error, a rate limit or some gateway's page, is not the service's word. */
function readVerdict(answer: PlainAnswer): TokenAnswer {
  if (isPassingFailure(answer.status)) throw new NoAnswerError(answer.status);
  try {
    return answer.json();
  } catch (error) {
    throw answer.ok ? new NoAnswerError(error) : error;
  }
}

async function requestToken(grant: Grant): Promise<TokenAnswer> {
  const send = () =>
    plainFetch(`${loginEndpoint('token')}?${stringify(grant)}`, {
      method: 'POST',
      headers: FORM_HEADERS,
    });

  const first = await send();
  if (first.ok) return readVerdict(first);

  reportRefusal(first);
  await sleep(RETRY_DELAY_MS);
  return readVerdict(await send());
}

function normalizeToken(answer: TokenAnswer, isGuest = false): CommerceToken {
  return {
    expiresAt: new Date(Date.now() + (answer.expires_in ?? 0) * 1000),
    token: {
      authorization: `Bearer ${answer.access_token}`,
      ...answer,
      isSLAS: true,
      auth_type: isGuest ? 'guest' : 'registered',
    },
  };
}

/** Moves the guest's lines into the member's basket. An outage stops the sign-in; a refusal does not. */
async function mergeGuestCart({ token }: CommerceToken): Promise<void> {
  const { host, org_id, ocapi_site } = env.app.socialLogin;
  const query = stringify({
    createDestinationBasket: true,
    productItemMergeMode: 'sum_quantities',
    siteId: ocapi_site,
  });
  const send = () =>
    plainFetch(`${host}checkout/shopper-baskets/v1/organizations/${org_id}/baskets/actions/merge?${query}`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        ...LOGIN_APP_TYPE_HEADER,
        Authorization: `Bearer ${token.access_token}`,
      },
    });
  // A merge closes the guest's basket, so a second one cannot add its lines twice.
  await repeatOnFailure(() => send().then(readVerdict)).catch((error) => {
    if (error instanceof NoAnswerError) throw error;
    logError(error);
  });
}

/**
 * Redeems a code or refreshes the stored token, and stores the result. A refusal gives the invalid token,
 * and an outage rejects with a `NoAnswerError`. Both leave the stored token as it is.
 */
export async function getSLASToken(options: SLASTokenOptions): Promise<CommerceToken> {
  const grant = options.shouldRefresh ? await refreshGrant() : codeGrant(options);
  if (!grant) return createInvalidToken();

  try {
    const answer = await requestToken(grant);
    if (options.shouldRefresh || options.replaces) {
      // The shopper may have signed in or out meanwhile, which a late answer must not undo.
      const stored = await getToken();
      const replaced = grant.refresh_token ?? refreshTokenOf(options.replaces);
      if (refreshTokenOf(stored) !== replaced) return stored ?? createInvalidToken();
    }
    if (!answer.customer_id || !answer.access_token) return createInvalidToken();

    const token = normalizeToken(answer, options.isGuestToken);
    if (options.guestToken && options.cartItemsCount !== 0) await mergeGuestCart(token);
    await setToken(token);
    return token;
  } catch (error) {
    if (error instanceof NoAnswerError) throw error;
    logError(error);
    return createInvalidToken();
  }
}
