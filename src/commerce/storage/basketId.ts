import { withBasket } from '@/commerce/tokens/sessionChanges';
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

/** Keeps the basket with the session that owns it. */
export async function keepBasket(
  basket: Parameters<typeof withBasket>[1],
  owner?: CustomerDocument,
): Promise<void> {
  await changeToken((stored) => stored && withBasket(stored, basket, owner?.customer_id));
}
