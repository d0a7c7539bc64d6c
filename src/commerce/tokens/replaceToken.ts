import { getEarlierBasketId } from '@/commerce/storage/basketId';
import { changeToken } from '@/commerce/storage/credentials';
import { maySucceed, withRenewedToken } from './sessionChanges';
import { createInvalidToken } from './tokenState';
import type { CommerceToken } from './types';

/**
 * Stores a token in place of the one that it takes over from, and gives the session that is stored then.
 * The shopper may have signed in or out meanwhile, which a late answer must not undo. Nor does anybody's session
 * become another member's here: that takes a sign-in, and the token counts as invalid.
 */
export async function replaceToken(
  replaced: CommerceToken | undefined,
  token: CommerceToken,
): Promise<CommerceToken> {
  if (!maySucceed(replaced, token)) return createInvalidToken();

  const earlierBasketId = await getEarlierBasketId();
  const session = await changeToken((stored) =>
    withRenewedToken(stored, { replaced, token, earlierBasketId }),
  );
  return session ?? createInvalidToken();
}
