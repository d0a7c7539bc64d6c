import { scopedKey } from '@/platform/simulator/launchOptions';
import { createQueue } from '@/platform/utils/createQueue';
import { serviceName } from './serviceName';
import type { SecureStorage, SecureStorageOptions } from './types';

const STORE = 'items';
const KEY_ID = 'key';

interface SealedItem {
  iv: Uint8Array<ArrayBuffer>;
  ciphertext: ArrayBuffer;
}

interface Vault {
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
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

async function openVault(): Promise<Vault> {
  // Not extractable: scripts can use the key, but nobody can copy it out of the browser.
  const firstKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(scopedKey('secureStorage'));
    request.onupgradeneeded = () => request.result.createObjectStore(STORE).add(firstKey, KEY_ID);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
  database.onversionchange = () => database.close();
  const key = await transact<unknown>(database, 'readonly', (store) => store.get(KEY_ID));
  if (key instanceof CryptoKey) return { database, key };

  // What a lost key has sealed is lost with it, but new items can still be kept.
  await transact(database, 'readwrite', (store) => store.put(firstKey, KEY_ID));
  return { database, key: firstKey };
}

let vault: Promise<Vault> | undefined;
const enqueue = createQueue();

/** Encrypting takes time; like the keychain, a read must still see the write that was asked for before it. */
function inTurn<Result>(job: (vault: Vault) => Promise<Result>): Promise<Result> {
  vault ??= openVault();
  const opened = vault;
  return enqueue(() => opened.then(job));
}

const itemId = (name: string, options?: SecureStorageOptions) => `${serviceName(options) ?? ''}/${name}`;

async function unseal({ database, key }: Vault, id: string): Promise<string | null> {
  const item = await transact<SealedItem | undefined>(database, 'readonly', (store) => store.get(id));
  if (!item) return null;
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv: item.iv }, key, item.ciphertext),
  );
}

// Every request reads an item or two, and each read of the database waits behind whatever is being drawn.
// So an item is read once, and again only after it has been changed, by this page or in another tab.
const readItems = new Map<string, string | null>();
const otherTabs = new BroadcastChannel(scopedKey('secureStorage'));
otherTabs.onmessage = () => {
  void enqueue(async () => readItems.clear());
};

const change = (id: string, write: (vault: Vault) => Promise<unknown>) =>
  inTurn(async (opened) => {
    readItems.delete(id);
    await write(opened);
    otherTabs.postMessage('changed');
  });

export const secureStorage: SecureStorage = {
  getItem: (name, options) =>
    inTurn(async (opened) => {
      const id = itemId(name, options);
      if (!readItems.has(id)) readItems.set(id, await unseal(opened, id));
      return readItems.get(id) ?? null;
    }),
  setItem(name, value, options) {
    const id = itemId(name, options);
    return change(id, async ({ database, key }) => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const ciphertext = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv },
        key,
        new TextEncoder().encode(value),
      );
      const item: SealedItem = { iv, ciphertext };
      await transact(database, 'readwrite', (store) => store.put(item, id));
    });
  },
  deleteItem(name, options) {
    const id = itemId(name, options);
    return change(id, ({ database }) => transact(database, 'readwrite', (store) => store.delete(id)));
  },
};
