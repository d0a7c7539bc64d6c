/*
 * Keeps the searched addresses in device storage and shares them through one query. A new address
 * is written first and the query refetched after it, so the history on screen comes from what was
 * stored.
 */
import { useQuery } from '@tanstack/react-query';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { parseJson } from '@/foundation/utils/parseJson';
import { recordFailure } from '@/platform/failures/recordFailure';

async function getHistoryStorage(): Promise<string[]> {
  const stored = parseJson(await getStorageValue(AsyncStorageKeys.FindStoreAddress));
  const entries: unknown[] = Array.isArray(stored) ? stored : [];
  // Drops blank entries and values that are not text, so callers can rely on the string type
  // whatever the storage held.
  return entries.filter((entry): entry is string => typeof entry === 'string' && entry.trim() !== '');
}

/** The addresses that were searched on this device, oldest first. */
export function useSearchHistory() {
  const { data: history = [], refetch } = useQuery({
    queryKey: ['storeSearchHistory'],
    queryFn: getHistoryStorage,
  });

  async function remember(address: string) {
    // Read anew: the finder of another tab may have added to it.
    const stored = (await getHistoryStorage().catch(recordFailure)) ?? history;
    // An address that is already there keeps its place, and the comparison is exact, so a
    // difference in capitals makes a second entry. If the fresh read failed, the list builds on
    // the history last loaded.
    const addresses = stored.includes(address) ? stored : [...stored, address];
    await setStorageValue(AsyncStorageKeys.FindStoreAddress, addresses);
    // Must follow the write; a refetch before it would bring back the list without the new
    // address.
    await refetch();
  }

  return { history, remember };
}
