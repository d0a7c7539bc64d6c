import { env } from '@/framework/env/env';
import { secureStorage } from '@/platform/secureStorage/secureStorage';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import { storage } from '@/platform/storage/storage';

export async function readPlainStore(): Promise<[key: string, value: string | null][]> {
  const keys = await storage.getAllKeys();
  return Promise.all(keys.map(async (key) => [key, await storage.getItem(key)]));
}

export async function clearPlainStore(): Promise<void> {
  const keys = await storage.getAllKeys();
  await Promise.all(keys.map((key) => storage.removeItem(key)));
}

/** The names of the stored items. A keychain cannot be listed, so it is asked for each name that the app uses. */
export async function listSecureItems(options?: SecureStorageOptions): Promise<string[]> {
  const names = Object.values(env.app.keychain);
  const values = await Promise.all(names.map((name) => secureStorage.getItem(name, options)));
  return names.filter((_name, index) => values[index] !== null);
}

/** Gives the names of the items that it deleted. */
export async function clearSecureItems(options?: SecureStorageOptions): Promise<string[]> {
  const names = await listSecureItems(options);
  await Promise.all(names.map((name) => secureStorage.deleteItem(name, options)));
  return names;
}
