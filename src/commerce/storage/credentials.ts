import { withoutMember } from '@/commerce/tokens/sessionChanges';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { deleteStorageValue, getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { doNothing } from '@/foundation/utils/noop';
import { parseJson } from '@/foundation/utils/parseJson';
import { env } from '@/framework/env/env';
import { recordFailure } from '@/platform/failures/recordFailure';
import { secureStorage, storeDueItems } from '@/platform/secureStorage/secureStorage';
import { storage } from '@/platform/storage/storage';
import { createQueue } from '@/platform/utils/createQueue';

export const options = {
  sharedPreferencesName: 'Vevozadurodu-Prefs',
  keychainService: 'Vevozadurodu-Service',
};

const items = env.app.keychain;

let formerMembersForgotten: Promise<unknown> = Promise.resolve();

/** Nothing is read or written before what another install has left is gone. */
const whenOwn = <T>(operation: () => Promise<T>) => formerMembersForgotten.then(operation);

const read = (item: string) => whenOwn(() => secureStorage.getItem(item, options));
const write = (item: string, value: string) => whenOwn(() => secureStorage.setItem(item, value, options));
const remove = (item: string) => whenOwn(() => secureStorage.deleteItem(item, options));

async function readPair(emailItem: string, passwordItem: string): Promise<Credentials | undefined> {
  const [email, password] = await Promise.all([read(emailItem), read(passwordItem)]);
  return email && password ? { email, password } : undefined;
}

/** A change counts at once. One that the phone refuses is offered to it again. */
const kept = (...changes: Promise<void>[]): Promise<void> =>
  Promise.all(changes).then(doNothing, recordFailure);

const credentialPair = (emailItem: string, passwordItem: string) => ({
  get: () => readPair(emailItem, passwordItem),
  set: (email: string, password: string) => kept(write(emailItem, email), write(passwordItem, password)),
  remove: () => kept(remove(emailItem), remove(passwordItem)),
});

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

const inTurn = createQueue();

/** A damaged text can never be read again, and stands for nobody. */
function parseSession(text: string | null): CommerceToken | undefined {
  const session = parseJson(text) as CommerceToken | undefined;
  return session?.token ? session : undefined;
}

const readToken = () => read(items.TOKEN_ECOMMERCE).then(parseSession);

/** Who shops on this device. It fails while that cannot be read, as nobody must take the shopper's place for that. */
export const getToken = (): Promise<CommerceToken | undefined> => inTurn(readToken);

/**
 * Changes the session, starting from what the change before it has left, and gives the one that counts then.
 * A change that gives back the record it was given writes nothing.
 */
export const changeToken = (
  change: (stored?: CommerceToken) => CommerceToken | undefined,
): Promise<CommerceToken | undefined> =>
  inTurn(async () => {
    const stored = await readToken();
    const next = change(stored);
    if (!next || next !== stored)
      await kept(next ? write(items.TOKEN_ECOMMERCE, JSON.stringify(next)) : remove(items.TOKEN_ECOMMERCE));
    return next;
  });

export async function setToken(token: CommerceToken): Promise<void> {
  await changeToken(() => token);
}

/** @internal For tests. */
export async function removeToken(): Promise<void> {
  await changeToken(() => undefined);
}

const hasStoredAll = () => storeDueItems().then(() => true, recordFailure);

/** The members who have signed out, but whom the phone may still hold. */
const getFormerMembers = async (): Promise<string[]> =>
  (await getStorageValue(AsyncStorageKeys.SignedOut))?.split(' ') ?? [];

const markFormerMembers = (ids: string[]) => setStorageValue(AsyncStorageKeys.SignedOut, ids.join(' '));

/**
 * Leaves a guest on the device: a new one, or the one who had yet to bring the bag along. Whoever asks after this call
 * finds them. Tells whether that lasts. Where the phone does not forget the member, a mark in the plain store has the
 * next launch do it.
 */
export async function forgetMember(): Promise<boolean> {
  const [left] = await Promise.all([
    getToken(),
    // In this order: a launch that finds a password and no token signs in with it.
    removeEmailPassword(),
    changeToken(withoutMember),
  ]);
  if (await hasStoredAll()) return true;
  const id = !isGuestWithToken(left) && left?.token.customer_id;
  if (id) await markFormerMembers([...(await getFormerMembers()), id]);
  return false;
}

/** Those who left before a sign-in stay marked until the phone has taken the new session. */
export async function forgetThoseBefore({ token }: CommerceToken): Promise<void> {
  const former = await getFormerMembers();
  if (former.length === 0) return;
  await markFormerMembers((await hasStoredAll()) ? [] : former.filter((id) => id !== token.customer_id));
}

const MIGRATED = 'Complete';

async function forgetItems(names: string[]): Promise<void> {
  await Promise.allSettled(names.map((name) => secureStorage.deleteItem(name, options)));
}

/**
 * iOS keeps the keychain when the app is deleted, and a new install must not sign in the last one's member. Only an
 * install that has just been made has nothing in its plain store. Nor does a member come back whom the phone could not
 * forget. To be called before anything else is stored.
 */
export function forgetFormerMembers(): void {
  const forget = async (storedKeys: readonly string[]) => {
    if (storedKeys.length === 0) {
      await forgetItems(Object.values(items));
      await setStorageValue(AsyncStorageKeys.UserSensitiveInfoStatus, MIGRATED);
      return;
    }
    const former = await getFormerMembers();
    if (former.length === 0) return;
    const session = parseSession(await secureStorage.getItem(items.TOKEN_ECOMMERCE, options));
    const hasLeft = former.includes(session?.token.customer_id ?? '');
    if (hasLeft || isGuestWithToken(session))
      await forgetItems([items.EMAIL_ECOMMERCE, items.PASSWORD_ECOMMERCE]);
    if (hasLeft) await forgetItems([items.TOKEN_ECOMMERCE]);
    if (await hasStoredAll()) await deleteStorageValue(AsyncStorageKeys.SignedOut);
  };
  formerMembersForgotten = storage.getAllKeys().then(forget).catch(logError);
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
