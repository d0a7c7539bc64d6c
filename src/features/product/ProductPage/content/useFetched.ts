import { useEffect, useEffectEvent, useState } from 'react';
import { logError } from '@/foundation/errors/logError';

const NOTHING: never[] = [];

/** The list that `fetchList` gives for some ids. It is empty until then, and is asked for again only after a failure. */
export function useFetched<Item>(ids: string[] | undefined, fetchList: (ids: string[]) => Promise<Item[]>) {
  // A load that failed leaves its key without a list.
  const [lists, setLists] = useState<Record<string, Item[] | undefined>>({});
  const key = ids?.join() ?? '';

  const fetchOnce = useEffectEvent(async (askedKey: string) => {
    if (!ids?.length || lists[askedKey]) return;
    const list = await fetchList(ids).catch((error) => void logError(error));
    setLists((held) => ({ ...held, [askedKey]: list }));
  });
  useEffect(() => void fetchOnce(key), [key]);

  return { list: lists[key] ?? NOTHING, hasSettled: !key || key in lists };
}
