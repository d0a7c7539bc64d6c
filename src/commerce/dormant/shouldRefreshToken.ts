import { isTokenExpired, isTokenExpires } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';

/** Whether the token is in its last five minutes. */
export function shouldRefreshToken(token: CommerceToken): boolean {
  return isTokenExpires(token) && !isTokenExpired(token);
}
