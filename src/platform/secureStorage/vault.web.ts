/*
 * Keeps items in the browser's IndexedDB, sealed with an AES-GCM key that lies in the same object
 * store. Reads and writes go through one queue, and a job gets the database and the key once both
 * are there. A finished write is announced on a `BroadcastChannel`, and what other tabs announce
 * is passed on through `changedElsewhere`, so that copies held in memory can be dropped.
 */
import { recordFailure } from '@/platform/failures/recordFailure';
import { scopedKey } from '@/platform/simulator/launchOptions';
import { createQueue } from '@/platform/utils/createQueue';
import { changedElsewhere } from './changedElsewhere';
import type { Vault } from './types';

const STORE = 'items';
/**
 * Cannot clash with an item, since the ids from `itemId` contain a slash.
 */
const KEY_ID = 'key';

interface SealedItem {
  iv: Uint8Array<ArrayBuffer>;
  ciphertext: ArrayBuffer;
}

interface OpenVault {
  database: IDBDatabase;
  key: CryptoKey;
}

function transact<Result>(
  database: IDBDatabase,
  mode: IDBTransactionMode,
  operate: (store: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = operate(transaction.objectStore(STORE));
    // Waits for the whole transaction, not just the request, so a write counts only once it is
    // committed. A request that fails aborts the transaction and so ends in `onabort`.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

/**
 * The key is generated before the database is opened, because an upgrade transaction would end by
 * itself while waiting for it. If the database already has a key, the new one is dropped.
 */
async function openVault(): Promise<OpenVault> {
  // Not extractable: scripts can use the key, but nobody can copy it out of the browser.
  const firstKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(scopedKey('secureStorage'));
    // Runs only when the database is first created. Store and key are made in one upgrade, so of
    // two tabs starting together one adds its key and the other reads that same key below.
    request.onupgradeneeded = () => request.result.createObjectStore(STORE).add(firstKey, KEY_ID);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  // A connection left open would block another tab that wants to delete or upgrade the database.
  database.onversionchange = () => database.close();
  const key = await transact<unknown>(database, 'readonly', (store) => store.get(KEY_ID));
  if (key instanceof CryptoKey) return { database, key };

  // What a lost key has sealed is lost with it, but new items can still be kept.
  await transact(database, 'readwrite', (store) => store.put(firstKey, KEY_ID));
  return { database, key: firstKey };
}

/**
 * Holds the promise rather than its result, so calls that arrive during the opening share one
 * database and one key.
 */
let opened: Promise<OpenVault> | undefined;
const enqueue = createQueue();

/** Encrypting takes time; like the keychain, a read must still see the write that was asked for before it. */
function inTurn<Result>(job: (vault: OpenVault) => Promise<Result>): Promise<Result> {
  opened ??= openVault();
  const vault = opened;
  return enqueue(() => vault.then(job));
}

const itemId = (name: string, service = '') => `${service}/${name}`;

async function unseal({ database, key }: OpenVault, id: string): Promise<string | null> {
  const item = await transact<SealedItem | undefined>(database, 'readonly', (store) => store.get(id));
  if (!item) return null;
  // As on a phone, what cannot be deciphered is lost.
  const { iv, ciphertext } = item;
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, ciphertext).catch(recordFailure);
  // An empty string survives the round trip: its decrypted buffer has no bytes, but as an object
  // it is still truthy.
  return text ? new TextDecoder().decode(text) : null;
}

async function seal({ database, key }: OpenVault, id: string, value: string): Promise<void> {
  // AES-GCM must not see the same iv twice under one key, so every write draws a new one and
  // stores it beside the ciphertext, where `unseal` needs it.
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  const item: SealedItem = {
    iv,
    ciphertext: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text),
  };
  await transact(database, 'readwrite', (store) => store.put(item, id));
}

const otherTabs = new BroadcastChannel(scopedKey('secureStorage'));
// A channel does not hear its own messages, so this tab's writes do not come back as changes from
// elsewhere.
otherTabs.onmessage = () => changedElsewhere.emit();

export const vault: Vault = {
  read: (name, service) => inTurn((opened) => unseal(opened, itemId(name, service))),
  write: (name, value, service) =>
    inTurn(async (opened) => {
      const id = itemId(name, service);
      if (value === null) await transact(opened.database, 'readwrite', (store) => store.delete(id));
      else await seal(opened, id, value);
      // Sent only after the transaction has completed, so a tab that reads again on hearing it
      // finds the new state.
      otherTabs.postMessage('changed');
    }),
};
