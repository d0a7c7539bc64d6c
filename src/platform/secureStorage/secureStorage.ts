import { createEmitter } from '@/platform/events/createEmitter';
import { createQueue } from '@/platform/utils/createQueue';
import { changedElsewhere } from './changedElsewhere';
import { serviceName } from './serviceName';
import type { SecureStorage, SecureStorageOptions } from './types';
import { vault } from './vault';

const READ_ATTEMPTS = 20;
const READ_PAUSE_MS = 500;

interface Item {
  name: string;
  service?: string;
  value: string | null;
  /** Whether the phone has taken this value. */
  isStored: boolean;
}

/** The items as they are. Each is read once, and the phone's store is their copy. */
const items = new Map<string, Item>();
const inTurn = createQueue();

const itemId = (name: string, service = '') => `${service}/${name}`;

/** Whatever is asked for next is read anew. */
export const forgetHeldItems = (): void => items.clear();

/** Tells, once the items are read anew, that another of the browser's tabs has changed some. */
export const secureItemsChanged = createEmitter();

changedElsewhere.subscribe(() => inTurn(async () => forgetHeldItems()).then(secureItemsChanged.emit));

/** A phone that has just been woken, or is busy, refuses for a moment what it gives a little later. */
async function readPatiently(name: string, service?: string): Promise<string | null> {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await vault.read(name, service);
    } catch (error) {
      if (attempt === READ_ATTEMPTS) throw error;
      await new Promise((resolve) => setTimeout(resolve, READ_PAUSE_MS));
    }
  }
}

const store = (item: Item) =>
  inTurn(async () => {
    const { name, service, value } = item;
    if (item.isStored || items.get(itemId(name, service)) !== item) return;
    await vault.write(name, value, service);
    item.isStored = true;
  });

/** Offers the phone once more what it has refused. */
export const storeDueItems = (): Promise<unknown> =>
  Promise.all([...items.values()].filter(({ isStored }) => !isStored).map(store));

function change(name: string, value: string | null, options?: SecureStorageOptions): Promise<void> {
  const service = serviceName(options);
  const item = { name, service, value, isStored: false };
  items.set(itemId(name, service), item);
  return store(item);
}

export const secureStorage: SecureStorage = {
  async getItem(name, options) {
    const service = serviceName(options);
    const id = itemId(name, service);
    storeDueItems().catch(() => undefined);
    const held = items.get(id);
    if (held) return held.value;
    return inTurn(async () => {
      const item = items.get(id) ?? {
        name,
        service,
        value: await readPatiently(name, service),
        isStored: true,
      };
      // It may have been set while it was read.
      if (!items.has(id)) items.set(id, item);
      return items.get(id)?.value ?? null;
    });
  },
  setItem: (name, value, options) => change(name, value, options),
  deleteItem: (name, options) => change(name, null, options),
};
