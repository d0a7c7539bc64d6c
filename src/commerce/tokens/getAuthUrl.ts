/*
 * Builds the address of a provider's sign-in and reports the start without waiting for the report.
 * The caller must keep the verifier behind `codeChallenge`, which `getSLASToken` needs to redeem
 * the code.
 */
import { stringify } from 'qs';
import { report } from '@/commerce/commerceReporter';
import { env } from '@/framework/env/env';
import { loginEndpoint } from './loginService';
import type { LoginType } from './types';

/** The address at which signing in with a provider starts. Reports that start. */
export function getAuthUrl(codeChallenge: string, provider: LoginType, usid = ''): { uri: string } {
  const settings = env.app.socialLogin;
  // `codeGrant` sends the same `redirect_uri` for a provider's code, as OAuth requires.
  const query = {
    redirect_uri: settings.deeplink_url,
    client_id: settings.public_client_id,
    code_challenge: codeChallenge,
    response_type: 'code',
    hint: settings[provider].idp_id,
    channel_id: settings.ocapi_site,
    usid,
  };
  void report((reporter) => reporter.socialLoginStarted?.(provider));
  return { uri: `${loginEndpoint('authorize')}?${stringify(query, { encode: false })}` };
}
