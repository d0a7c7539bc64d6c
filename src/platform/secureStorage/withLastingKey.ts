import * as SecureStore from 'expo-secure-store';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/device/device';
import { randomUUID } from '@/platform/random/random';
import { storage } from '@/platform/storage/storage';

/**
 * How Android says that a key is lost for good. Its newer versions hide an "Invalid key blob" behind the second, and much
 * that passes.
 */
const KEY_LOSS =
  /Invalid key blob|Keystore operation failed|Failed to obtain information about key|permanently invalidated/;

const LOST = 'lost';

const markOf = (service: string) => `secureKey/${service}`;
const successorOf = (service: string) => `${service}-next`;

/** The services that were given up. What they hold can no longer be read, but a key that was hidden for a while might. */
export async function formerServices(service?: string): Promise<string[]> {
  if (os !== 'android' || !service || (await storage.getItem(markOf(service))) !== LOST) return [];
  return [service, ...(await formerServices(successorOf(service)))];
}

/** Names this run of the app. */
const launch = randomUUID();

/** What passes is a fault of the whole key store, in which no other key can seal anything either. */
const canSeal = (keychainService: string) =>
  SecureStore.setItemAsync('trial', 'trial', { keychainService })
    .then(() => SecureStore.deleteItemAsync('trial', { keychainService }))
    .then(
      () => true,
      () => false,
    );

/**
 * Android can lose a service's key, and with it all that the key has sealed and would seal. What seems lost at two
 * launches, with the app in front and beside a key that works, is: from then on a service of another name, with that
 * key, takes its place.
 */
export async function withLastingKey<Result>(
  service: string | undefined,
  use: (service?: string) => Promise<Result>,
): Promise<Result> {
  if (os !== 'android' || !service) return use(service);

  const mark = markOf(service);
  const next = successorOf(service);
  const foundLostAt = await storage.getItem(mark);
  if (foundLostAt === LOST) return withLastingKey(next, use);
  try {
    const result = await use(service);
    // Only an item that was read proves the key.
    if (foundLostAt && result) await storage.removeItem(mark);
    return result;
  } catch (error) {
    const isLoss = error instanceof Error && KEY_LOSS.test(error.message) && appState.current() === 'active';
    if (isLoss && (await canSeal(next)))
      await storage.setItem(mark, foundLostAt && foundLostAt !== launch ? LOST : launch);
    throw error;
  }
}
