import { getEarlierBasketId } from '@/commerce/storage/basketId';
import { changeToken } from '@/commerce/storage/credentials';
import { createInvalidToken, isGuestWithToken } from './tokenState';
import type { CommerceToken } from './types';

const isSameToken = (one?: CommerceToken, other?: CommerceToken) =>
  one?.token.authorization === other?.token.authorization;

/** The session that a new token begins: the same customer's goes on, and whoever follows a guest owes them their bag. */
export function succeed(
  before: CommerceToken | undefined,
  { token, expiresAt }: CommerceToken,
): CommerceToken {
  if (!before?.token.customer_id) return { token, expiresAt, inherits: before?.inherits };
  if (before.token.customer_id === token.customer_id) return { ...before, token, expiresAt };
  // A guest who never had a basket passes on to the next one what is owed to them.
  const passesOn = !before.basketId && before.inherits && token.auth_type === 'guest';
  return { token, expiresAt, inherits: passesOn || !isGuestWithToken(before) ? before.inherits : before };
}

/**
 * Stores a token in place of the one that it takes over from, and gives the session that is stored then.
 * The shopper may have signed in or out meanwhile, which a late answer must not undo. Nor does anybody's session
 * become another member's here: that takes a sign-in, and the token counts as invalid.
 */
export async function replaceToken(
  replaced: CommerceToken | undefined,
  token: CommerceToken,
): Promise<CommerceToken> {
  const { customer_id: customerId } = token.token;
  const heldBy = replaced?.token.customer_id;
  if (heldBy && heldBy !== customerId && !isGuestWithToken(token)) return createInvalidToken();

  const basketId = await getEarlierBasketId();
  const session = await changeToken((stored) =>
    isSameToken(stored, replaced) ? succeed(stored && { basketId, ...stored }, token) : stored,
  );
  return session ?? createInvalidToken();
}
