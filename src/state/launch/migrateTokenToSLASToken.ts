import { keepBasket } from '@/commerce/storage/basketId';
import { getEmailPassword, getToken } from '@/commerce/storage/credentials';
import { createGuestToken } from '@/commerce/tokens/createGuestToken';
import { reloginNonSLASUser } from '@/commerce/tokens/SLASLogin';
import { logError } from '@/foundation/errors/logError';
import { recordFailure } from '@/platform/failures/recordFailure';
import { currentBasket, takeTurn } from '@/state/cart/changeBasket';

/** The new guest takes over the bag, unless there is nothing in it. */
async function migrateGuest(): Promise<void> {
  const cart = await takeTurn(currentBasket).catch(recordFailure);
  if (cart?.items.length === 0) await keepBasket({ basketId: '' });
  await createGuestToken();
}

/** Replaces a token of the older scheme at launch, keeping the guest's bag or the sign-in. */
export async function migrateTokenToSLASToken(): Promise<void> {
  try {
    const [saved, stored] = await Promise.all([getEmailPassword(), getToken()]);
    if (stored?.token.isSLAS) return;

    if (stored?.token.auth_type === 'guest') await migrateGuest();
    else if (saved) await reloginNonSLASUser();
  } catch (error) {
    logError(error);
  }
}
