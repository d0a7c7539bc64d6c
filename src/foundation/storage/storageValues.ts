import { recordFailure } from '@/platform/failures/recordFailure';
import { storage } from '@/platform/storage/storage';
import { storageQueue } from './storageQueue';

function toText(value: unknown): string {
  switch (typeof value) {
    case 'string':
      return value;
    case 'number':
    case 'boolean':
      return String(value);
    case 'object':
      return JSON.stringify(value);
    default:
      throw new Error('Unsupported value. add normalizer to asyncstorage');
  }
}

/** Stores the value as text. A failed write is ignored: nothing kept here is worth stopping for. */
export async function setStorageValue(key: string, value: unknown): Promise<void> {
  const text = toText(value);
  await storage.setItem(key, text).catch(recordFailure);
}

/** The stored text. An empty text reads as nothing, which is how most flags are switched off. */
export async function getStorageValue(key: string): Promise<string | undefined> {
  return (await storage.getItem(key)) || undefined;
}

/** Reads after every queued read before it has finished, and never fails. */
export function getQueuedStorageValue(key: string): Promise<string | undefined> {
  return storageQueue.enqueue(() => getStorageValue(key)).catch(recordFailure);
}

export async function deleteStorageValue(key: string): Promise<boolean> {
  try {
    await storage.removeItem(key);
    return true;
  } catch (error) {
    recordFailure(error);
    return false;
  }
}
