/*
 * Runs the cache against the fake device store and checks both what it answers and the exact
 * records it leaves there.
 */
import { setStorageValue } from '@/foundation/storage/storageValues';
import { fakeDevice } from '@/testing/device';
import { getLatestBasketId } from './getLatestBasketId';
import { RNCache } from './RNCache';

it('keeps one cache entry, in the form that earlier installs wrote', async () => {
  const cache = RNCache.getInstance();
  await cache.set('older', 'x');
  await cache.set('basketId', 'b1');

  // Only one entry fits, so writing `basketId` has already pushed out `older`.
  expect([await cache.get('older'), await cache.get('basketId')]).toEqual([undefined, 'b1']);
  expect(await getLatestBasketId('b0')).toBe('b1');
  expect(Object.fromEntries([...fakeDevice.storage].map(([key, text]) => [key, JSON.parse(text)]))).toEqual({
    'vevozadurodu:basketId': { created: expect.any(String), value: 'b1' },
    'vevozadurodu:_lru': ['basketId'],
  });

  // A key without the cache's prefix must outlive `clearAll`, after which the caller's own id is
  // the answer again.
  await setStorageValue('unrelated', 'kept');
  await cache.clearAll();
  expect([...fakeDevice.storage.keys()]).toEqual(['unrelated']);
  expect(await getLatestBasketId('b0')).toBe('b0');
});
