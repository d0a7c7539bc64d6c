import { skipToken, useQuery } from '@tanstack/react-query';
import { identityOf } from '@/foundation/utils/identityOf';

const firstShown = new WeakMap<object, number>();

function shownSince(held: object): number {
  const time = firstShown.get(held) ?? Date.now();
  firstShown.set(held, time);
  return time;
}

/** Has what no query holds age as a query's answer does: once it is old and in view, `readAgain` is called. */
export function useReadAgain(held: object | undefined, readAgain: () => Promise<unknown>): void {
  useQuery({
    queryKey: ['readAgain', held && identityOf(held)],
    queryFn: held ? () => readAgain().then(() => null) : skipToken,
    initialData: null,
    initialDataUpdatedAt: held && shownSince(held),
    // Whoever holds it draws it.
    notifyOnChangeProps: [],
  });
}
