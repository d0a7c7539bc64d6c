/**
 * @os android
 */
import { getToken, options, setToken } from '@/commerce/storage/credentials';
import { fakeDevice } from '@/testing/device';
import { leaveEnvironment } from './sessionTools';

test('leaving an environment empties the plain store, and keeps the token but ages it', async () => {
  fakeDevice.storage.set('devKeepPage', 'true');
  await setToken({ token: { auth_type: 'guest' }, expiresAt: new Date('2030-01-01T12:00:00Z') });
  await leaveEnvironment(options);

  // Three hours before 12:00 is 09:00.
  expect(await getToken()).toMatchObject({ expiresAt: '2030-01-01T09:00:00.000Z' });
  // Both collections are spread into one list, so a single check shows that the store is empty and
  // that the quiet ageing raised no alert.
  expect([...fakeDevice.storage, ...fakeDevice.alerts]).toEqual([]);
});
