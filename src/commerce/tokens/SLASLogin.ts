import { stringify } from 'qs';
import { isPassingFailure, NoAnswerError } from '@/commerce/client/errors';
import { plainFetch } from '@/commerce/client/plainFetch';
import { getEmailPassword, getToken } from '@/commerce/storage/credentials';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { createGuestToken } from './createGuestToken';
import { createPkcePair } from './createPkcePair';
import { getSLASToken, type SLASTokenOptions } from './getSLASToken';
import {
  encodeCredentials,
  FORM_HEADERS,
  getUsidAndCode,
  LOGIN_APP_TYPE_HEADER,
  loginEndpoint,
} from './loginService';
import { createInvalidToken } from './tokenState';
import type { CommerceToken, Credentials } from './types';

// The service lets nobody in twice within a second, which says nothing about the password.
const TOO_SOON = 409;
const LOGIN_INTERVAL_MS = 1000;

export async function signInWithPassword(
  { email, password }: Credentials,
  options: Pick<SLASTokenOptions, 'guestToken' | 'replaces'>,
): Promise<CommerceToken> {
  const { ocapi_site, slas_url, public_client_id } = env.app.socialLogin;
  const { codeVerifier, codeChallenge } = await createPkcePair();
  const query = stringify({
    channel_id: ocapi_site,
    redirect_uri: slas_url,
    response_type: 'code',
    code_challenge: codeChallenge,
    client_id: public_client_id,
    usid: options.guestToken?.token.usid ?? '',
  });
  const send = () =>
    plainFetch(`${loginEndpoint('login')}?${query}`, {
      method: 'POST',
      headers: {
        ...FORM_HEADERS,
        ...LOGIN_APP_TYPE_HEADER,
        Authorization: `Basic ${encodeCredentials(email, password)}`,
      },
    });
  let answer = await send();
  if (answer.status === TOO_SOON) {
    await sleep(LOGIN_INTERVAL_MS);
    answer = await send();
  }
  const { url, ok, status } = answer;
  // Refused credentials leave the final address without a code, but so does a gateway that answers in the service's place, or
  // that leads to a page of its own.
  const isRefusal = url.startsWith(loginEndpoint('login'))
    ? !ok && status !== TOO_SOON && !isPassingFailure(status)
    : url.startsWith(slas_url);
  if (!getUsidAndCode(url).code && !isRefusal) throw new NoAnswerError(status);
  return getSLASToken({ ...options, authUrl: url, codeVerifier, slasLogin: true });
}

/**
 * Gives the token of a member, for the sign-in to store. A refusal gives the invalid token, and an outage rejects
 * with a `NoAnswerError`.
 */
export function SLASLogin(
  email: string,
  password: string,
  guestToken?: CommerceToken,
): Promise<CommerceToken> {
  return signInWithPassword({ email, password }, { guestToken });
}

export async function reloginNonSLASUser(): Promise<CommerceToken> {
  const [saved, stored] = await Promise.all([getEmailPassword(), getToken()]);
  return saved ? signInWithPassword(saved, { replaces: stored ?? createInvalidToken() }) : createGuestToken();
}
