import { jwtDecode } from 'jwt-decode';
import type { CommerceToken, CommerceTokenBody } from '@/commerce/tokens/types';

/** The token is given up this long before the backend would refuse it. */
const EXPIRY_MARGIN_MS = 300_000;

interface TokenResponse {
  status: number;
  data: Partial<CommerceTokenBody>;
  headers: Record<string, unknown>;
}

/** A token of the shop API's own scheme, which arrives in a header of the answer. */
export function sessionToken({ status, data, headers }: TokenResponse): CommerceToken | undefined {
  const { authorization } = headers;
  if (status !== 200 || typeof authorization !== 'string') return undefined;
  const { exp = 0 } = jwtDecode(authorization.replace(/^Bearer /, ''));
  return {
    token: { auth_type: 'guest', ...data, authorization },
    expiresAt: new Date(exp * 1000 - EXPIRY_MARGIN_MS),
  };
}
