import { attempt } from 'es-toolkit/util/attempt';
import { NoAnswerError } from '@/commerce/client/errors';
import { type PlainAnswer, plainFetch } from '@/commerce/client/plainFetch';
import { report } from '@/commerce/commerceReporter';
import { logError } from '@/foundation/errors/logError';
import { sleep } from '@/foundation/utils/sleep';
import { getUrlsParams } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';
import { FORM_HEADERS, getUsidAndCode, loginEndpoint, readVerdict } from './loginService';
import { replaceToken } from './replaceToken';
import { createInvalidToken } from './tokenState';
import { AuthGrantTypes, type CommerceToken, type CommerceTokenBody } from './types';

const RETRY_DELAY_MS = 500;

export interface SLASTokenOptions {
  /** The address that the login service redirected to, with `usid` and `code` in its query. */
  authUrl?: string;
  codeVerifier?: string;
  /** Refresh the token that is replaced, instead of redeeming a code. */
  shouldRefresh?: boolean;
  isGuestToken?: boolean;
  /** The code comes from a password sign-in rather than from a provider's page. */
  slasLogin?: boolean;
  /** The guest who is signing in. */
  guestToken?: CommerceToken;
  /** The stored token that the new one takes over from. */
  replaces?: CommerceToken;
}

type Grant = Record<string, string>;

interface TokenAnswer extends Partial<CommerceTokenBody> {
  message?: unknown;
  status_code?: unknown;
}

function refreshGrant(stored?: CommerceToken): Grant {
  const { deeplink_url, ocapi_site, public_client_id } = env.app.socialLogin;
  return {
    usid: stored?.token.usid ?? '',
    redirect_uri: deeplink_url,
    channel_id: ocapi_site,
    grant_type: AuthGrantTypes.REFRESH,
    client_id: public_client_id,
    refresh_token: stored?.token.refresh_token ?? '',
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
  const [, document] = attempt(answer.json<TokenAnswer | null>);
  if (!document) return;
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

const isToken = (answer: TokenAnswer | null) => Boolean(answer?.customer_id && answer.access_token);

/** Nothing when the service refuses. */
async function requestToken(grant: Grant): Promise<TokenAnswer | undefined> {
  const send = () =>
    plainFetch(`${loginEndpoint('token')}?${getUrlsParams(grant)}`, {
      method: 'POST',
      headers: FORM_HEADERS,
    });

  let answer = await send();
  if (!answer.ok) {
    reportRefusal(answer);
    await sleep(RETRY_DELAY_MS);
    answer = await send();
  }
  const verdict = readVerdict<TokenAnswer | null>(answer);
  if (verdict && isToken(verdict)) return verdict;
  // A success without a token is some proxy's, and must not sign anybody out.
  if (answer.ok) throw new NoAnswerError(answer.status);
  return undefined;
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

/**
 * Redeems a code, or refreshes a token. The result is stored only when it takes over from a token: a sign-in
 * has more to do before it counts. A refusal gives the invalid token, and an outage rejects with a `NoAnswerError`.
 */
export async function getSLASToken(options: SLASTokenOptions): Promise<CommerceToken> {
  const { replaces } = options;
  const grant = options.shouldRefresh ? refreshGrant(replaces) : codeGrant(options);
  if (!grant) return createInvalidToken();

  try {
    const answer = await requestToken(grant);
    if (!answer) return createInvalidToken();
    const token = normalizeToken(answer, options.isGuestToken);
    return replaces ? await replaceToken(replaces, token) : token;
  } catch (error) {
    if (error instanceof NoAnswerError) throw error;
    logError(error);
    return createInvalidToken();
  }
}
