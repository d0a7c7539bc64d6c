import { getEarlierBasketId } from '@/commerce/storage/basketId';
import { changeToken } from '@/commerce/storage/credentials';
import { createInvalidToken, isGuestWithToken } from './tokenState';
import type { CommerceToken } from './types';

const isSameToken = (one?: CommerceToken, other?: CommerceToken) =>
  one?.token.authorization === other?.token.authorization;

/** What a token brings along from the one before it: a customer's own basket, order and sign-in, or a guest's to take over. */
function belongings(
  { basketId, inherits, sentOrder, signIn, token }: CommerceToken,
  customerId?: string,
): Partial<CommerceToken> {
  if (token.customer_id === customerId) return { basketId, inherits, sentOrder, signIn };
  const { customer_id, auth_type } = token;
  if (inherits || !basketId || !customer_id || auth_type !== 'guest') return { inherits };
  return { inherits: { token: { customer_id, auth_type }, basketId } };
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

  const earlierBasketId = await getEarlierBasketId();
  const session = await changeToken((stored) => {
    if (!isSameToken(stored, replaced)) return stored;
    return { ...token, ...(stored && belongings({ basketId: earlierBasketId, ...stored }, customerId)) };
  });
  return session ?? createInvalidToken();
}
