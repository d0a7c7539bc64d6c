import type { CommerceToken } from '@/commerce/tokens/types';
import type { CustomerDocument } from '@/commerce/wire/customer';
import { RNCache } from '@/foundation/storage/RNCache';
import { changeToken } from './credentials';

/** Where earlier versions kept the id, apart from its owner. */
export const getEarlierBasketId = (): Promise<string | undefined> => RNCache.getInstance().get('basketId');

/** Keeps the basket with the session that owns it, which may be that of the guest who has just signed in. */
export async function keepBasketId(basketId: string, owner?: CustomerDocument): Promise<void> {
  function keep(session: CommerceToken): CommerceToken {
    const { token, inherits } = session;
    if (!owner?.customer_id || owner.customer_id === token.customer_id)
      return session.basketId === basketId ? session : { ...session, basketId };
    const next = inherits && keep(inherits);
    return next === inherits ? session : { ...session, inherits: next };
  }
  await changeToken((session) => session && keep(session));
}
