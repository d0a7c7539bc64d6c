import type { CommerceToken } from '@/commerce/tokens/types';

/** Builds a path with every value percent-encoded, so that none can change the target. Lists are joined by commas. */
export function path(texts: TemplateStringsArray, ...values: (string | readonly string[])[]): string {
  const encoded = values.map((value) => [value].flat().map(encodeURIComponent).join(','));
  return texts.map((text, index) => text + (encoded[index] ?? '')).join('');
}

/** A path below the customer whose token the request goes out with. */
export const customerPath =
  (rest = '') =>
  ({ token }: CommerceToken): string =>
    path`/customers/${token.customer_id ?? ''}` + rest;

/** As `customerPath`, for what only a member has. A guest gets the empty path. */
export const memberPath =
  (rest = '') =>
  (token: CommerceToken): string =>
    token.token.auth_type === 'guest' ? '' : customerPath(rest)(token);
