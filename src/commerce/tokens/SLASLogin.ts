import { stringify } from 'qs';
import { plainFetch } from '@/commerce/client/plainFetch';
import { getEmailPassword } from '@/commerce/storage/credentials';
import { logError } from '@/foundation/errors/logError';
import { env } from '@/framework/env/env';
import { createGuestToken } from './createGuestToken';
import { createPkcePair } from './createPkcePair';
import { getSLASToken } from './getSLASToken';
import { encodeCredentials, FORM_HEADERS, LOGIN_APP_TYPE_HEADER, loginEndpoint } from './loginService';
import { createInvalidToken } from './tokenState';
import type { CommerceToken } from './types';

/**
 * Signs in with a password and merges the guest's bag. A sign-in that does not go through gives
 * the invalid token and leaves the stored one, which owns the guest's bag, as it is.
 */
export async function SLASLogin(
  email: string,
  password: string,
  guestToken?: CommerceToken,
  cartItemsCount?: number,
): Promise<CommerceToken> {
  try {
    const { ocapi_site, slas_url, public_client_id } = env.app.socialLogin;
    const { codeVerifier, codeChallenge } = createPkcePair();
    const query = stringify({
      channel_id: ocapi_site,
      redirect_uri: slas_url,
      response_type: 'code',
      code_challenge: codeChallenge,
      client_id: public_client_id,
      usid: guestToken?.token.usid ?? '',
    });
    const { url } = await plainFetch(`${loginEndpoint('login')}?${query}`, {
      method: 'POST',
      headers: {
        ...FORM_HEADERS,
        ...LOGIN_APP_TYPE_HEADER,
        Authorization: `Basic ${encodeCredentials(email, password)}`,
      },
    });
    // Refused credentials leave the final address without a code.
    return await getSLASToken({
      authUrl: url,
      codeVerifier,
      slasLogin: true,
      guestToken,
      cartItemsCount,
    });
  } catch (error) {
    logError(error);
    return createInvalidToken();
  }
}

export async function reloginNonSLASUser(): Promise<CommerceToken> {
  const guestToken = await createGuestToken();
  const saved = await getEmailPassword();
  return saved ? SLASLogin(saved.email, saved.password, guestToken) : guestToken;
}
