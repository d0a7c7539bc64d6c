import type { Page } from '@playwright/test';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';

/** The keys that the app reads, whether or not a journey has made it write them. */
const KNOWN_KEYS = [
  ...[
    ...Object.values(AsyncStorageKeys),
    'vevozadurodu:basketId',
    'vevozadurodu:_lru',
    'GUEST_WISHLIST_ITEMS',
    'RECENTLY_VIEWED_ITEMS',
    'SEARCH_MODAL_HISTORY_KEY',
  ].map((key) => `qm:storage:${key}`),
  'qm:cookies',
];

/** Overwrites every value of the plain store, and the cookie jar. The system's permissions are not the app's. */
export function damagePlainStore(page: Page, text: string) {
  return page.evaluate(
    ([keys, text]) => {
      for (const key of [...keys, ...Object.keys(localStorage)]) {
        if (!key.includes(':permission:')) localStorage.setItem(key, text);
      }
    },
    [KNOWN_KEYS, text] as const,
  );
}

/** Every secure item decrypts to this text, or cannot be decrypted, or has lost its key. */
export type SecureDamage = { text: string } | 'ciphertext' | 'key';

/** Gives the number of records that it has overwritten. */
export function damageSecureStore(page: Page, damage: SecureDamage) {
  return page.evaluate(async (damage) => {
    const resultOf = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const database = await resultOf(indexedDB.open('qm:secureStorage'));
    const items = () => database.transaction('items', 'readwrite').objectStore('items');

    const iv = new Uint8Array(12);
    const ciphertext =
      typeof damage === 'string'
        ? new ArrayBuffer(40)
        : await crypto.subtle.encrypt(
            { name: 'AES-GCM', iv },
            await resultOf(items().get('key')),
            new TextEncoder().encode(damage.text),
          );
    const ids = (await resultOf(items().getAllKeys())).filter((id) => damage === 'key' || id !== 'key');
    for (const id of ids) await resultOf(items().put({ iv, ciphertext }, id));
    database.close();
    return ids.length;
  }, damage);
}
