import isMatch from 'lodash/isMatch';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { CustomerDocument } from '@/commerce/wire/customer';
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';
import { changeToken } from './credentials';

/** Earlier versions kept the id apart from its owner. */
export async function getEarlierBasketId(): Promise<string | undefined> {
  const stored = parseJson(await storage.getItem('vevozadurodu:basketId'));
  const { value }: { value?: unknown } = isObject(stored) ? stored : {};
  return typeof value === 'string' && value ? value : undefined;
}

type BasketMarks = Pick<CommerceToken, 'basketId' | 'isFilled' | 'reducesPackaging'>;

/** Keeps the basket with the session that owns it, which may be that of the guest who has just signed in. */
export async function keepBasket(basket: BasketMarks, owner?: CustomerDocument): Promise<void> {
  function keep(session: CommerceToken): CommerceToken {
    const { token, inherits } = session;
    if (!owner?.customer_id || owner.customer_id === token.customer_id)
      return isMatch(session, basket) ? session : { ...session, ...basket };
    const next = inherits && keep(inherits);
    return next === inherits ? session : { ...session, inherits: next };
  }
  await changeToken((session) => session && keep(session));
}
