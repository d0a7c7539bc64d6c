import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';
import { secureStorage } from '@/platform/secureStorage/secureStorage';
import { storage } from '@/platform/storage/storage';

export const options = {
  sharedPreferencesName: 'Vevozadurodu-Prefs',
  keychainService: 'Vevozadurodu-Service',
};

const items = env.app.keychain;

let earlierInstallForgotten: Promise<unknown> = Promise.resolve();

/** Nothing is read or written before what another install has left is gone. */
const whenOwn = <T>(operation: () => Promise<T>) => earlierInstallForgotten.then(operation);

const read = (item: string) => whenOwn(() => secureStorage.getItem(item, options));
const write = (item: string, value: string) => whenOwn(() => secureStorage.setItem(item, value, options));
const remove = (item: string) => whenOwn(() => secureStorage.deleteItem(item, options));

/** A locked or damaged keychain must read as "signed out", never as a crash. */
function quietly<T>(operation: () => Promise<T>): Promise<T | undefined> {
  return operation().catch(recordFailure);
}

async function readPair(emailItem: string, passwordItem: string): Promise<Credentials | undefined> {
  const email = await read(emailItem);
  // Every request asks for the saved pair, and a guest has none: one slow read is enough to tell.
  const password = email && (await read(passwordItem));
  return email && password ? { email, password } : undefined;
}

function credentialPair(emailItem: string, passwordItem: string) {
  return {
    get: () => quietly(() => readPair(emailItem, passwordItem)),
    set: (email: string, password: string): Promise<void> =>
      quietly(async () => {
        await write(emailItem, email);
        await write(passwordItem, password);
      }),
    remove: (): Promise<void> =>
      quietly(async () => {
        await remove(emailItem);
        await remove(passwordItem);
      }),
  };
}

export const {
  get: getEmailPassword,
  set: setEmailPassword,
  remove: removeEmailPassword,
} = credentialPair(items.EMAIL_ECOMMERCE, items.PASSWORD_ECOMMERCE);

export const {
  get: getBiometricsEmailPassword,
  set: setBiometricsEmailPassword,
  remove: removeBiometricsEmailPassword,
} = credentialPair(items.BIOMETRICS_EMAIL_ECOMMERCE, items.BIOMETRICS_PASSWORD_ECOMMERCE);

/** Follows a change of the member's login or password, so that silent and biometric sign-ins go on working. */
export async function amendSavedCredentials(changes: Partial<Credentials>): Promise<void> {
  const saved = await getEmailPassword();
  if (!saved) return;
  const { email = saved.email, password = saved.password } = changes;
  if (email === saved.email && password === saved.password) return;

  await setEmailPassword(email, password);
  await setStorageValue(AsyncStorageKeys.SignInEmail, email);
  if ((await getBiometricsEmailPassword())?.email === saved.email) {
    await setBiometricsEmailPassword(email, password);
  }
}

const readToken = () =>
  quietly(async () => {
    const text = await read(items.TOKEN_ECOMMERCE);
    const stored: CommerceToken | undefined = text ? JSON.parse(text) : undefined;
    return stored?.token ? stored : undefined;
  });

let latestChange: Promise<unknown> = Promise.resolve();
/** The baskets of members who have left the phone. */
const leftBaskets = new Set<string>();

/** Whether a change to this basket that is still under way is none of the present shopper's. */
export const isLeftBasket = (basketId: string): boolean => leftBaskets.has(basketId);

/**
 * Changes the stored session, starting from what the change before it has left. Gives what is stored then;
 * a change that gives back the record it was given writes nothing.
 */
export function changeToken(
  change: (stored?: CommerceToken) => CommerceToken | undefined,
): Promise<CommerceToken | undefined> {
  const result = latestChange.then(async () => {
    const stored = await readToken();
    const next = change(stored);
    const hasLeft = !isGuestWithToken(stored) && stored?.token.customer_id !== next?.token.customer_id;
    if (stored?.basketId && hasLeft) leftBaskets.add(stored.basketId);
    if (!next || next !== stored) {
      await quietly(() =>
        next ? write(items.TOKEN_ECOMMERCE, JSON.stringify(next)) : remove(items.TOKEN_ECOMMERCE),
      );
    }
    return next;
  });
  latestChange = result;
  return result;
}

export async function setToken(token: CommerceToken): Promise<void> {
  await changeToken(() => token);
}

export function getToken(): Promise<CommerceToken | undefined> {
  return latestChange.then(readToken);
}

export async function removeToken(): Promise<void> {
  await changeToken(() => undefined);
}

const MIGRATED = 'Complete';

/**
 * iOS keeps the keychain when the app is deleted, and a new install must not sign in the last one's member. Only an
 * install that has just been made has nothing in its plain store. To be called before anything else is stored.
 */
export function forgetEarlierInstall(): void {
  const forget = async (storedKeys: readonly string[]) => {
    if (storedKeys.length > 0) return;
    await Promise.all(Object.values(items).map((item) => secureStorage.deleteItem(item, options)));
    await setStorageValue(AsyncStorageKeys.UserSensitiveInfoStatus, MIGRATED);
  };
  earlierInstallForgotten = storage.getAllKeys().then(forget).catch(logError);
}

/**
 * Copies the items of installs that kept them under fixed names to the configured names, once.
 * A failure leaves the mark unwritten, so the next launch tries again.
 */
export async function migrateSensitiveInfoValues(): Promise<void> {
  if ((await getStorageValue(AsyncStorageKeys.UserSensitiveInfoStatus)) === MIGRATED) return;

  const token = await read('token-davrinolvesk');
  const saved = await readPair('email-davrinolvesk', 'password-davrinolvesk');
  const biometric = await readPair('biometrics-email-davrinolvesk', 'biometrics-password-davrinolvesk');

  if (token) await setToken(JSON.parse(token));
  if (saved) await setEmailPassword(saved.email, saved.password);
  if (biometric) await setBiometricsEmailPassword(biometric.email, biometric.password);
  await setStorageValue(AsyncStorageKeys.UserSensitiveInfoStatus, MIGRATED);
}
