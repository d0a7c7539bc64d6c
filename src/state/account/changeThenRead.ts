import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';

/**
 * One change can move the default too, so the whole list is read again after each. A change that seems to
 * fail may only have lost its answer: it counts as made when the list shows it.
 */
export async function changeThenRead<Entry>(
  change: Promise<unknown>,
  readList: () => Promise<Entry[]>,
  isMade: (list: Entry[]) => boolean,
): Promise<void> {
  const failure = await change.then(
    () => undefined,
    (error: unknown) => ({ error }),
  );
  const list = await repeatOnFailure(readList);
  if (failure && !isMade(list)) throw failure.error;
}
