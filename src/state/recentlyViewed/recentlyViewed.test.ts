/*
 * Follows the recently viewed list through adds, loads and restarts, with a test store on one side
 * and the fake device's storage on the other. A restart is played by loading into a second store,
 * which learns what was viewed from storage alone. That separates what the slice shows from what
 * was written.
 */
import { storage } from '@/platform/storage/storage';
import { samples } from '@/sandbox/catalogue/samples';
import { getRecentlyViewed } from '@/state/selectors/recentlyViewed';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { aProduct, usd } from '@/testing/records';
import { addRecentlyViewed, loadRecentlyViewed } from './recentlyViewed';

const [A, B, C, D, E, F] = [
  samples.polo,
  samples.sale,
  samples.dress,
  samples.range,
  samples.towel,
  samples.promoted,
].map(({ id }) => id);

/**
 * A new store holds none of the products added through another one, so what this returns came by
 * way of storage.
 */
async function listAfterRestart() {
  const { dispatch, getState } = createTestStore();
  await loadRecentlyViewed(dispatch);
  return getRecentlyViewed(getState()).value;
}

afterEach(() => jest.restoreAllMocks());

it('keeps the last five products, newest first and each once, at the price that the shop asks by now', async () => {
  const { dispatch } = createTestStore();
  // F pushes A out, leaving F, E, D, C, B; the second C then moves to the front without taking a
  // sixth place.
  const old = [A, B, C, D, E, F, C].map((id) => aProduct({ id, price: usd(50) }));
  // The adds start together, so without the queue their reads and writes would overlap and
  // products would be lost.
  await Promise.all(old.map((product) => addRecentlyViewed(dispatch, product)));

  const list = await listAfterRestart();
  expect(list?.map(({ id }) => id)).toEqual([C, F, E, D, B]);
  expect(list?.map(({ price }) => price)).not.toContainEqual(usd(50));
});

it('has a product once, whether it was opened as a whole or as one of its variants', async () => {
  const { dispatch, getState } = createTestStore();
  const ids = () => getRecentlyViewed(getState()).value?.map(({ id }) => id);
  fakeDevice.storage.set(
    'RECENTLY_VIEWED_ITEMS',
    JSON.stringify([{ id: samples.polo.variantId }, { id: A }, { id: B }]),
  );
  await loadRecentlyViewed(dispatch);
  // The stored variant and A share a master, and the entry nearer the front wins.
  expect(ids()).toEqual([samples.polo.variantId, B]);

  const variant = {
    id: samples.polo.largeVariantId,
    type: { variant: true },
    master: { id: samples.polo.id },
  };
  await addRecentlyViewed(dispatch, aProduct(variant));
  // The slice keeps the variant that was opened, while storage gets its master's id, so a restart
  // shows A instead.
  expect(ids()).toEqual([samples.polo.largeVariantId, B]);
  expect((await listAfterRestart())?.map(({ id }) => id)).toEqual([A, B]);
});

// The first text is no JSON, the second no array, and the last two hold items that are not plain
// objects.
it.each(['{', '{"id":"A"}', '[null]', '[7]'])('reads the damaged list %s as empty', async (text) => {
  fakeDevice.storage.set('RECENTLY_VIEWED_ITEMS', text);
  expect(await listAfterRestart()).toEqual([]);
});

it('keeps the list as it was when the write fails', async () => {
  const { dispatch, getState } = createTestStore();
  await loadRecentlyViewed(dispatch);
  await addRecentlyViewed(dispatch, aProduct({ id: 'A' }));
  const error = new Error('The disk is full');
  jest.spyOn(storage, 'setItem').mockRejectedValue(error);

  await addRecentlyViewed(dispatch, aProduct({ id: 'B' }));
  expect(getRecentlyViewed(getState())).toMatchObject({ error, value: [{ id: 'A' }] });
});
