import { useState } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { returns } from '@/platform/network/returns';
import { useLatest } from '@/platform/utils/useLatest';
import { isLongAgo, startedAt } from '@/state/QueryProvider';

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
  const latest = useLatest(readAgain);
  const readAt = held && readTimeOf(held, held === first);

  function readIfOld() {
    if (!held || !readAt || !isLongAgo(readTimeOf(held, false))) return;
    // Whoever else shows it need not ask as well.
    readTimes.set(held, Date.now());
    latest.current().catch((error) => {
      readTimes.set(held, readAt);
      recordFailure(error);
    });
  }

  useWhileInView(held, () => {
    readIfOld();
    return returns.subscribe(readIfOld);
  });
}
