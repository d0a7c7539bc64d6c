/*
 * Moves a stored sign-in to the new kind of token. A guest gets a new token and, where there is a
 * filled bag, a new basket made from the old one. Otherwise a saved email and password are used to
 * sign in again. A token already marked `isSLAS` ends the work at once.
 */
import { logError } from '@/foundation/errors/logError';
import { commerceDataSource } from './dataSource';
import { cacheBasketId, getCachedBasketId } from './storage/basketId';
import { getEmailPassword, getToken } from './storage/credentials';
import { createGuestToken } from './tokens/createGuestToken';
import { reloginNonSLASUser } from './tokens/SLASLogin';
import type { CommerceToken } from './tokens/types';

async function migrateGuest(oldToken: CommerceToken): Promise<void> {
  // The bag is read before the new token is made. A failed read counts as an empty bag, so the
  // guest still gets a token.
  const cart = await commerceDataSource.fetchCart({ noNewRequest: true }).catch(() => undefined);
  const token = await createGuestToken();
  const basketId = await getCachedBasketId();
  if (cart?.items.length && basketId && token.token.access_token) {
    await cacheBasketId(await commerceDataSource.addReferenceBasket(token, oldToken, basketId));
  }
}

/** Replaces a token of the older scheme at launch, keeping the guest's bag or the sign-in. */
export async function migrateTokenToSLASToken(): Promise<void> {
  try {
    const [saved, stored] = await Promise.all([getEmailPassword(), getToken()]);
    if (stored?.token.isSLAS) return;

    if (stored?.token.auth_type === 'guest') await migrateGuest(stored);
    else if (saved) await reloginNonSLASUser();
  } catch (error) {
    // A failure is logged and not thrown, so the caller carries on.
    logError(error);
  }
}
