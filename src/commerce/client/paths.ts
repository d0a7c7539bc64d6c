import type { CommerceToken } from '@/commerce/tokens/types';
import { path } from '@/foundation/utils/path';

/** A path below the customer whose token the request goes out with. */
export const customerPath =
  (rest = '') =>
  ({ token }: CommerceToken): string =>
    path`/customers/${token.customer_id ?? ''}` + rest;

/** A path below the member whose token the request goes out with. A guest gets the empty path. */
export const memberPath =
  (rest = '') =>
  (token: CommerceToken): string =>
    token.token.auth_type === 'guest' ? '' : customerPath(rest)(token);

/** A path below the shopper's basket, which is ahead of any cart record when it has just come over from a guest. */
export const basketPath =
  (cartId: string, rest = '') =>
  ({ basketId = cartId }: CommerceToken): string =>
    path`/baskets/${basketId}` + rest;
