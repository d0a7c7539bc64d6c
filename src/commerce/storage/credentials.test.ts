import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { secureStorage } from '@/platform/secureStorage/secureStorage';
import { fakeDevice } from '@/testing/device';
import {
  amendSavedCredentials,
  forgetEarlierInstall,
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

afterEach(() => jest.restoreAllMocks());

it('keeps the two pairs apart, and out of the plain store', async () => {
  await setEmailPassword('a@example.com', 'one');
  await setBiometricsEmailPassword('b@example.com', 'two');
  expect(await getEmailPassword()).toEqual({ email: 'a@example.com', password: 'one' });

  await removeEmailPassword();
  expect(await getEmailPassword()).toBeUndefined();
  expect(await getBiometricsEmailPassword()).toEqual({ email: 'b@example.com', password: 'two' });
  expect(fakeDevice.storage.size).toBe(0);
});

it('gives nothing for half a pair, and writes no password without its e-mail', async () => {
  jest.spyOn(secureStorage, 'setItem').mockRejectedValueOnce(new Error('locked'));
  await setEmailPassword('a@example.com', 'one');
  expect(fakeDevice.secureStorage.size).toBe(0);

  await secureStorage.setItem('email-davrinolvesk', 'a@example.com', options);
  expect(await getEmailPassword()).toBeUndefined();
});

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

it.each([
  ['a new install', {}, undefined],
  ['an updated app', { FTUE: 'true' }, { email: 'a@example.com', password: 'one' }],
])('%s with %j in the plain store finds %j in the keychain', async (_install, stored, found) => {
  await setEmailPassword('a@example.com', 'one');
  await setBiometricsEmailPassword('a@example.com', 'one');
  await setToken({ token: { auth_type: 'registered' }, expiresAt: '' });
  for (const [key, value] of Object.entries(stored)) fakeDevice.storage.set(key, value);

  forgetEarlierInstall();
  expect(await getEmailPassword()).toEqual(found);
  expect(await getBiometricsEmailPassword()).toEqual(found);
  expect(Boolean(await getToken())).toBe(Boolean(found));

  // The next launch of either leaves the keychain alone.
  await setEmailPassword('b@example.com', 'two');
  forgetEarlierInstall();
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
