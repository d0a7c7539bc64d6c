import { env } from '@/framework/env/env';

export interface BasicAuthCredential {
  username: string;
  password: string;
}

/** The storefront's HTTP Basic credential, in environments that have one. Never log it. */
export function getBasicAuthCredential(): BasicAuthCredential | undefined {
  const { hostAuth = '' } = env.app.dataSource;
  const colon = hostAuth.indexOf(':');
  return colon < 0 ? undefined : { username: hostAuth.slice(0, colon), password: hostAuth.slice(colon + 1) };
}
