/*
 * Keeps string entries in the device store under one prefix, beside a usage list that orders their
 * keys by last use. `set` and a `get` that finds something move the key to the end of that list,
 * and keys that no longer fit lose their entries. `peek` and `getAll` leave the order alone. The
 * instance holds no data: each call reads the store afresh.
 */
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { storage } from '@/platform/storage/storage';

const PREFIX = 'vevozadurodu:';
const MAX_ENTRIES = 1;
/** Holds the keys in use, most recently used last. */
const USAGE_KEY = '_lru';

interface CacheEntry {
  created: string;
  value: string;
}

const isEntry = (stored: unknown): stored is CacheEntry =>
  isObject(stored) && 'value' in stored && typeof stored.value === 'string';

/** A damaged value reads as nothing, and the next write replaces it. */
async function read<T>(key: string, isSound: (stored: unknown) => stored is T): Promise<T | undefined> {
  const stored = parseJson(await storage.getItem(PREFIX + key));
  return isSound(stored) ? stored : undefined;
}

function write(key: string, value: CacheEntry | string[]): Promise<void> {
  return storage.setItem(PREFIX + key, JSON.stringify(value));
}

async function usedKeysOtherThan(key: string): Promise<string[]> {
  return ((await read(USAGE_KEY, Array.isArray)) ?? []).filter((used) => used !== key);
}

async function markUsed(key: string): Promise<void> {
  // With room for one, a list of ['older'] and the key 'basketId' give ['older', 'basketId']:
  // 'older' is removed and ['basketId'] is written. Taking the key out first keeps it from
  // standing in the list twice.
  const keys = [...(await usedKeysOtherThan(key)), key];
  await Promise.all(keys.slice(0, -MAX_ENTRIES).map((old) => storage.removeItem(PREFIX + old)));
  // Written last, so if a removal fails the stored list still names the old keys.
  await write(USAGE_KEY, keys.slice(-MAX_ENTRIES));
}

async function storedKeys(): Promise<string[]> {
  const keys = await storage.getAllKeys();
  return keys.filter((key) => key.startsWith(PREFIX)).map((key) => key.slice(PREFIX.length));
}

/** A least-recently-used cache in the device store. Earlier versions of this app kept the basket's id in it. */
export class RNCache {
  private static instance?: RNCache;

  static getInstance(): RNCache {
    RNCache.instance ??= new RNCache();
    return RNCache.instance;
  }

  private constructor() {}

  async set(key: string, value = ''): Promise<void> {
    await write(key, { created: new Date().toISOString(), value });
    await markUsed(key);
  }

  async get(key: string): Promise<string | undefined> {
    const value = await this.peek(key);
    if (value) await markUsed(key);
    return value;
  }

  async peek(key: string): Promise<string | undefined> {
    // An empty value reads as undefined, just like a missing or damaged entry, so `get` doesn't
    // mark it as used.
    return (await read(key, isEntry))?.value || undefined;
  }

  async remove(key: string): Promise<void> {
    await storage.removeItem(PREFIX + key);
    await write(USAGE_KEY, await usedKeysOtherThan(key));
  }

  async getAll(): Promise<Record<string, CacheEntry>> {
    const entries: Record<string, CacheEntry> = {};
    for (const key of await storedKeys()) {
      // The usage list shares the prefix but is no entry.
      const entry = key === USAGE_KEY ? undefined : await read(key, isEntry);
      if (entry) entries[key] = entry;
    }
    return entries;
  }

  async clearAll(): Promise<void> {
    // `storedKeys` includes the usage list, so that goes too.
    await Promise.all((await storedKeys()).map((key) => storage.removeItem(PREFIX + key)));
  }
}
