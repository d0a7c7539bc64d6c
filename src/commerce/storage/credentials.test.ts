/*
 * Checks how sign-in details and the session survive on a fake device whose secure store can be
 * told to refuse reads or writes. Values pass through a layer that holds them in memory, so a test
 * calls forgetHeldItems to make the next read come from the device, as after a restart. A launch
 * is played by forgetFormerMembers, which later reads and writes wait for.
 */
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { sleep } from '@/foundation/utils/sleep';
import { forgetHeldItems, secureStorage } from '@/platform/secureStorage/secureStorage';
import { fakeDevice } from '@/testing/device';
import {
  amendSavedCredentials,
  changeToken,
  forgetFormerMembers,
  forgetMember,
  getBiometricsEmailPassword,
  getEmailPassword,
  getToken,
  migrateSensitiveInfoValues,
  options,
  removeEmailPassword,
  removeToken,
  setBiometricsEmailPassword,
  setEmailPassword,
  setToken,
} from './credentials';

/**
 * The customer id repeats the kind of session, so a registered session belongs to the member
 * "registered". That is the id forgetMember notes when the phone refuses to let go.
 */
const session = (auth_type: 'guest' | 'registered') => ({
  token: { auth_type, customer_id: auth_type },
  expiresAt: '2030-01-01T12:00:00.000Z',
});

it('keeps the two pairs apart, and out of the plain store', async () => {
  await setEmailPassword('a@example.com', 'one');
  await setBiometricsEmailPassword('b@example.com', 'two');
  expect(await getEmailPassword()).toEqual({ email: 'a@example.com', password: 'one' });

  await removeEmailPassword();
  expect(await getEmailPassword()).toBeUndefined();
  expect(await getBiometricsEmailPassword()).toEqual({ email: 'b@example.com', password: 'two' });
  expect(fakeDevice.storage.size).toBe(0);
});

it('gives nothing for half a pair', async () => {
  // Only the email is written, under its raw item name, since setEmailPassword would write both
  // halves.
  await secureStorage.setItem('email-davrinolvesk', 'a@example.com', options);
  expect(await getEmailPassword()).toBeUndefined();
});

describe('while the phone’s secure store', () => {
  it('takes nothing, what was changed counts, and is stored later', async () => {
    fakeDevice.refusedByVault = 'writes';
    await setEmailPassword('a@example.com', 'one');
    await setToken(session('registered'));
    expect(await getToken()).toEqual(session('registered'));
    expect(await getEmailPassword()).toEqual({ email: 'a@example.com', password: 'one' });
    // Nothing has reached the device, so the values read above came from memory.
    expect(fakeDevice.secureStorage.size).toBe(0);

    fakeDevice.refusedByVault = undefined;
    // Any read gives the refused changes another chance. They are stored in the background, so the
    // sleep lets that finish before the memory is emptied.
    await getToken();
    await sleep(0);
    forgetHeldItems();
    expect(await getToken()).toEqual(session('registered'));
    expect(await getEmailPassword()).toEqual({ email: 'a@example.com', password: 'one' });
  });

  it('gives nothing for a moment, whoever shops is waited for', async () => {
    await setToken(session('registered'));
    forgetHeldItems();
    fakeDevice.refusedByVault = 'reads';
    // The read starts while the store still refuses and is awaited only after it has recovered, so
    // it has to try again by itself rather than report that nobody is signed in.
    const reading = getToken();
    await sleep(600);
    fakeDevice.refusedByVault = undefined;
    expect(await reading).toEqual(session('registered'));
  });

  it('stays locked, nobody takes the shopper’s place', async () => {
    await setToken(session('registered'));
    forgetHeldItems();
    fakeDevice.refusedByVault = 'reads';
    jest.useFakeTimers();
    const change = changeToken(() => session('guest'));
    // The expectation is attached before the clock moves; otherwise the rejection would come while
    // nothing handles it. Ten seconds of fake time are enough for the retries to run out.
    const outcome = expect(change).rejects.toThrow('not allowed');
    await jest.advanceTimersByTimeAsync(10_000);
    await outcome;
    jest.useRealTimers();

    fakeDevice.refusedByVault = undefined;
    expect(await getToken()).toEqual(session('registered'));
  });

  // With a guest, the new session is stored before the launch, which then removes only the old
  // email and password. With nobody, the device still holds the member's token at launch; its id
  // "registered" is among those marked, so the token goes as well. The mark itself is dropped in
  // both cases.
  it.each([
    ['a guest', 'guest'],
    ['nobody', undefined],
  ] as const)('forgets no member, the next launch does, and finds %s', async (_, next) => {
    await setEmailPassword('a@example.com', 'one');
    await setToken(session('registered'));
    fakeDevice.refusedByVault = 'writes';
    expect(await forgetMember()).toBe(false);
    if (next) {
      fakeDevice.refusedByVault = undefined;
      await setToken(session(next));
    }

    forgetHeldItems();
    fakeDevice.refusedByVault = undefined;
    forgetFormerMembers();
    expect(await getToken()).toEqual(next && session(next));
    expect(await getEmailPassword()).toBeUndefined();
    expect(fakeDevice.storage.has('signedOut')).toBe(false);
  });
});

// getToken reads the damaged text as no session, whereas the migration parses it strictly and
// throws before it writes its mark. Once the token is removed, there is nothing left to trip over
// and the mark is written.
it('reads a damaged token as none, and leaves the migration to be tried again', async () => {
  const mark = () => getStorageValue(AsyncStorageKeys.UserSensitiveInfoStatus);
  await secureStorage.setItem('token-davrinolvesk', '{damaged', options);
  expect(await getToken()).toBeUndefined();
  await expect(migrateSensitiveInfoValues()).rejects.toThrow();
  expect(await mark()).toBeUndefined();

  await removeToken();
  await migrateSensitiveInfoValues();
  expect(await mark()).toBe('Complete');
});

// An empty plain store is what tells a new install from an update. One stored key, here FTUE, is
// enough to keep both pairs and the token.
it.each([
  ['a new install', {}, undefined],
  ['an updated app', { FTUE: 'true' }, { email: 'a@example.com', password: 'one' }],
])('%s with %j in the plain store finds %j in the keychain', async (_install, stored, found) => {
  await setEmailPassword('a@example.com', 'one');
  await setBiometricsEmailPassword('a@example.com', 'one');
  await setToken({ token: { auth_type: 'registered' }, expiresAt: '' });
  for (const [key, value] of Object.entries(stored)) fakeDevice.storage.set(key, value);

  forgetFormerMembers();
  expect(await getEmailPassword()).toEqual(found);
  expect(await getBiometricsEmailPassword()).toEqual(found);
  expect(Boolean(await getToken())).toBe(Boolean(found));

  // The next launch of either leaves the keychain alone.
  await setEmailPassword('b@example.com', 'two');
  // The first launch of the new install has left its migration mark in the plain store, so the
  // store is no longer empty and the new pair stays.
  forgetFormerMembers();
  expect(await getEmailPassword()).toEqual({ email: 'b@example.com', password: 'two' });
});

it.each([
  ['a@example.com', 'two'],
  ['other@example.com', 'one'],
])('after a change of password, the biometric pair of %s has "%s"', async (email, password) => {
  await setEmailPassword('a@example.com', 'one');
  await setBiometricsEmailPassword(email, 'one');
  await amendSavedCredentials({ password: 'two' });

  expect(await getEmailPassword()).toEqual({ email: 'a@example.com', password: 'two' });
  expect(await getBiometricsEmailPassword()).toEqual({ email, password });
});
