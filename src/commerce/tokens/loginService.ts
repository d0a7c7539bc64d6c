import { isPassingFailure, NoAnswerError } from '@/commerce/client/errors';
import { encodeBase64 } from '@/commerce/client/headers';
import type { PlainAnswer } from '@/commerce/client/plainFetch';
import { getUrlQueryParam } from '@/foundation/utils/url';
import { env } from '@/framework/env/env';

export const FORM_HEADERS = { 'Content-Type': 'application/x-www-form-urlencoded' };

/** The login service knows both brands as one app. */
export const LOGIN_APP_TYPE_HEADER = { 'x-apptype': 'HVAPP' };

export function loginEndpoint(name: 'authorize' | 'login' | 'token'): string {
  const { host, base_uri, org_id } = env.app.socialLogin;
  return `${host}${base_uri}${org_id}/oauth2/${name}`;
}

/** What the service has to say. A server error, a rate limit or some gateway's page, is not the service's word. */
export function readVerdict<Document>(answer: PlainAnswer): Document {
  if (isPassingFailure(answer.status)) throw new NoAnswerError(answer.status);
  try {
    return answer.json();
  } catch (error) {
    throw new NoAnswerError(error);
  }
}

export function encodeCredentials(email: string, password: string): string {
  return encodeBase64(`${email}:${password}`);
}

/** Reads what the login service put into the address that it redirected to. */
export function getUsidAndCode(address: string): { usid?: string; code?: string } {
  // Providers may leave a fragment behind the last parameter.
  const [query = ''] = address.split('#');
  const read = (name: string) => getUrlQueryParam(name, query) ?? undefined;
  return { usid: read('usid'), code: read('code') };
}
