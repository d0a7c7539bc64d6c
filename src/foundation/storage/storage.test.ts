/*
 * Tests the stored values and the queue against the storage platform module, with failures
 * injected by spies. Values go in as text and come out as text, so the reader has to convert them
 * back.
 */
import { sleep } from '@/foundation/utils/sleep';
import { storage } from '@/platform/storage/storage';
import { storageQueue } from './storageQueue';
import { deleteStorageValue, getQueuedStorageValue, getStorageValue, setStorageValue } from './storageValues';

afterEach(() => jest.restoreAllMocks());

// An empty text is stored but reads as undefined, while 0 and null survive as non-empty texts.
it.each([
  [true, 'true'],
  [0, '0'],
  [[], '[]'],
  [null, 'null'],
  ['text', 'text'],
  ['', undefined],
])('reads %j back as %j', async (value, text) => {
  await setStorageValue('key', value);
  expect(await getStorageValue('key')).toBe(text);
});

// The conversion throws before the store is touched, so the old value stays.
it('refuses a value that has no text form, and keeps the old one', async () => {
  await setStorageValue('key', 'old');
  await expect(setStorageValue('key', undefined)).rejects.toThrow('Unsupported value');
  expect(await getStorageValue('key')).toBe('old');
});

it('passes a failure of the store on only from the plain read', async () => {
  // Each method fails once, and each of the three calls below uses up one failure.
  for (const method of ['getItem', 'setItem', 'removeItem'] as const) {
    jest.spyOn(storage, method).mockRejectedValueOnce(new Error('disk'));
  }
  await expect(getStorageValue('key')).rejects.toThrow('disk');
  await expect(setStorageValue('key', 1)).resolves.toBeUndefined();
  await expect(deleteStorageValue('key')).resolves.toBe(false);
  // The first read has spent its failure, so the queued read needs another.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  await expect(getQueuedStorageValue('key')).resolves.toBeUndefined();
});

it('starts a queued job only when the one before it has settled, even by failing', async () => {
  const events: string[] = [];
  const first = storageQueue.enqueue(async () => {
    // The pause would let the second job overtake if the queue did not hold it back.
    await sleep(5);
    events.push('first');
    throw new Error('first failed');
  });
  const second = storageQueue.enqueue(async () => events.push('second'));
  await expect(first).rejects.toThrow('first failed');
  await second;
  expect(events).toEqual(['first', 'second']);
});
