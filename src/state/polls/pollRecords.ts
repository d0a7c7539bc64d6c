import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { storageQueue } from '@/foundation/storage/storageQueue';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { parseJson } from '@/foundation/utils/parseJson';
import { recordFailure } from '@/platform/failures/recordFailure';

/** The device's copy of one member's answer to one poll. */
export interface PollRecord {
  id: string;
  email: string;
  /** An option's id, or the free text. */
  answer: string;
  /** Empty while none is known. */
  existingResponseId: string;
}

const isPollRecord = (value: Partial<PollRecord> | null): value is PollRecord =>
  typeof value?.id === 'string' && typeof value.answer === 'string';

async function readRecords(): Promise<PollRecord[]> {
  const stored = parseJson(await getStorageValue(AsyncStorageKeys.AlchemerPolls).catch(recordFailure));
  return Array.isArray(stored) ? stored.filter(isPollRecord) : [];
}

export async function getAsyncPollData(pollId: string): Promise<PollRecord | undefined> {
  return (await storageQueue.enqueue(readRecords)).find(({ id }) => id === pollId);
}

/** All records are one stored list, so writes take turns. */
export const setAsyncPollData = (record: PollRecord): Promise<void> =>
  storageQueue.enqueue(async () => {
    const others = (await readRecords()).filter(({ id }) => id !== record.id);
    await setStorageValue(AsyncStorageKeys.AlchemerPolls, [...others, record]);
  });
