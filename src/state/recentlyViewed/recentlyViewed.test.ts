import { storage } from '@/platform/storage/storage';
import { getRecentlyViewed } from '@/state/selectors/recentlyViewed';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { aProduct, usd } from '@/testing/records';
import { addRecentlyViewed, loadRecentlyViewed } from './recentlyViewed';

async function listAfterRestart() {
  const { dispatch, getState } = createTestStore();
  await loadRecentlyViewed(dispatch);
  return getRecentlyViewed(getState()).value;
}

afterEach(() => jest.restoreAllMocks());

it('keeps the last five products, newest first and each once, also when adds overlap', async () => {
  const { dispatch } = createTestStore();
  await Promise.all([...'ABCDEFC'].map((id) => addRecentlyViewed(dispatch, aProduct({ id }))));

  const list = await listAfterRestart();
  expect(list?.map(({ id }) => id)).toEqual([...'CFEDB']);
  expect(list?.[0]?.price).toEqual(usd(40));
});

it.each(['{', '{"id":"A"}', '[null]', '[7]'])('reads the damaged list %s as empty', async (text) => {
  fakeDevice.storage.set('RECENTLY_VIEWED_ITEMS', text);
  expect(await listAfterRestart()).toEqual([]);
});

it('keeps the list as it was when the write fails', async () => {
  const { dispatch, getState } = createTestStore();
  await addRecentlyViewed(dispatch, aProduct({ id: 'A' }));
  const error = new Error('The disk is full');
  jest.spyOn(storage, 'setItem').mockRejectedValue(error);

  await addRecentlyViewed(dispatch, aProduct({ id: 'B' }));
  expect(getRecentlyViewed(getState())).toMatchObject({ error, value: [{ id: 'A' }] });
});
