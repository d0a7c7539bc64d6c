import { plainFetch } from '@/commerce/client/plainFetch';
import { within } from '@/commerce/client/within';
import { getToken } from '@/commerce/storage/credentials';
import { logError } from '@/foundation/errors/logError';
import { getUrlsParams } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';
import { createPkcePair } from './createPkcePair';
import { getSLASToken } from './getSLASToken';
import { FORM_HEADERS, loginEndpoint } from './loginService';
import { createInvalidToken } from './tokenState';
import type { CommerceToken } from './types';

const MAX_WAIT_MS = 3000;

let guestTokenCreationInProgress: Promise<CommerceToken> | undefined;

async function requestGuestToken(replaced?: CommerceToken): Promise<CommerceToken> {
  try {
    const { ocapi_site, slas_url, public_client_id } = env.app.socialLogin;
    const { codeVerifier, codeChallenge } = await createPkcePair();
    const replaces = replaced ?? (await getToken()) ?? createInvalidToken();
    const query = getUrlsParams({
      channel_id: ocapi_site,
      redirect_uri: slas_url,
      hint: 'guest',
      code_challenge: codeChallenge,
      client_id: public_client_id,
    });
    const { url } = await plainFetch(`${loginEndpoint('authorize')}?${query}`, {
      headers: FORM_HEADERS,
    });
    return await getSLASToken({ authUrl: url, codeVerifier, isGuestToken: true, replaces });
  } catch (error) {
    logError(error);
    return createInvalidToken();
  }
}

async function waitPreviousGuestTokenCreationProcess(
  creation: Promise<CommerceToken>,
): Promise<CommerceToken> {
  const stored = (await within(MAX_WAIT_MS, creation)) && (await getToken());
  if (stored?.token.customer_id && stored.token.access_token) return stored;
  throw new Error('Guest token creation already in progress');
}

/** However long the login service takes: until then there is nobody to sign in, and no bag to read. */
export async function untilGuestIsMade(): Promise<void> {
  await guestTokenCreationInProgress;
}

/**
 * Makes and stores a guest token. Only one is made at a time, since each token is a new customer
 * with a bag of its own: callers that arrive meanwhile wait and share it. It takes over from the token that is given,
 * else from the stored one.
 */
export function createGuestToken(replaced?: CommerceToken): Promise<CommerceToken> {
  if (guestTokenCreationInProgress) {
    return waitPreviousGuestTokenCreationProcess(guestTokenCreationInProgress);
  }
  guestTokenCreationInProgress = requestGuestToken(replaced).finally(() => {
    guestTokenCreationInProgress = undefined;
  });
  return guestTokenCreationInProgress;
}
