import { skipToken, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { identityOf } from '@/foundation/utils/identityOf';
import { startedAt } from '@/state/QueryProvider';

const readTimes = new WeakMap<object, number>();

/** What was there before anybody showed it may be as old as the app's start. */
function readTimeOf(held: object, wasThere: boolean): number {
  const time = readTimes.get(held) ?? (wasThere ? startedAt : Date.now());
  readTimes.set(held, time);
  return time;
}

/** Has what a slice holds age as a query's answer does: once it is old and in view, `readAgain` is called. */
export function useReadAgain(held: object | undefined, readAgain: () => Promise<unknown>): void {
  const [first] = useState(held);
  useQuery({
    queryKey: ['readAgain', held && identityOf(held)],
    queryFn: held ? () => readAgain().then(() => null) : skipToken,
    initialData: null,
    initialDataUpdatedAt: held && readTimeOf(held, held === first),
    // Whoever holds it draws it.
    notifyOnChangeProps: [],
  });
}
