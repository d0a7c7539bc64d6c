import type { CustomerDocument } from '@/commerce/wire/customer';
import { RNCache } from '@/foundation/storage/RNCache';
import { changeToken, getToken, isLeftBasket } from './credentials';

/** Where earlier versions kept the id, apart from its owner. */
export const getEarlierBasketId = (): Promise<string | undefined> => RNCache.getInstance().get('basketId');

/** Keeps the basket with the session that owns it. A late answer about another shopper's changes nothing. */
export async function keepBasketId(basketId: string, owner?: CustomerDocument): Promise<void> {
  await changeToken((stored) => {
    const isOwn = !owner?.customer_id || owner.customer_id === stored?.token.customer_id;
    return stored && isOwn && stored.basketId !== basketId ? { ...stored, basketId } : stored;
  });
}

/**
 * The session is ahead of any cart record when a basket was just handed over to a new guest. What was under way when a
 * member signed out goes to the member's own, which the backend then refuses the next shopper.
 */
export async function getLatestBasketId(basketId: string): Promise<string> {
  if (isLeftBasket(basketId)) return basketId;
  return (await getToken())?.basketId ?? basketId;
}
