import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { deleteStorageValue, getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { parseJson } from '@/foundation/utils/parseJson';
import type { RemovedItem } from '@/state/types';

interface Note {
  basketId: string;
  items: RemovedItem[];
}

const isNote = (stored: unknown): stored is Note => isPlainObject(stored);

/** What a check has taken out of the basket, or may have, until the shopper has seen it. */
export async function readCheckedItems(basketId: string): Promise<RemovedItem[]> {
  const note = parseJson(await getStorageValue(AsyncStorageKeys.CheckedItems));
  return isNote(note) && note.basketId === basketId ? note.items : [];
}

export async function keepCheckedItems(basketId: string, items: RemovedItem[]): Promise<void> {
  if (items.length > 0) await setStorageValue(AsyncStorageKeys.CheckedItems, { basketId, items });
  else await deleteStorageValue(AsyncStorageKeys.CheckedItems);
}

/** The shopper takes out a line themselves. */
export async function forgetCheckedItem(basketId: string, productId: string): Promise<void> {
  const items = await readCheckedItems(basketId);
  const others = items.filter((item) => item.productId !== productId);
  if (others.length < items.length) await keepCheckedItems(basketId, others);
}

/** The lines of one basket are now in the other. */
export async function handOverCheckedItems(from: string, to: string): Promise<void> {
  const items = await readCheckedItems(from);
  if (items.length > 0) await keepCheckedItems(to, items);
}
