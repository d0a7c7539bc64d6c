import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/foundation/errors/logError';

const NOTHING: never[] = [];

/** The list that `fetchList` gives for some ids. It is fetched once for each set of ids, and is empty until then. */
export function useFetched<Item>(
  ids: string[] | undefined,
  fetchList: (ids: string[]) => Promise<Item[]>,
): Item[] {
  const [lists, setLists] = useState<Record<string, Item[]>>({});
  const key = ids?.join() ?? '';

  const fetchOnce = useEffectEvent((askedKey: string) => {
    if (!ids?.length || lists[askedKey]) return;
    fetchList(ids).then((list) => setLists((held) => ({ ...held, [askedKey]: list })), logError);
  });
  useEffect(() => fetchOnce(key), [key]);

  return lists[key] ?? NOTHING;
}
