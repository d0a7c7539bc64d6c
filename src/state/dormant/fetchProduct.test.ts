/*
 * Loads a known and an unknown product side by side and compares the whole map of results.
 */
import { samples } from '@/sandbox/catalogue/samples';
import { createTestStore } from '@/testing/createTestStore';
import { fetchProduct } from './fetchProduct';

it('keeps one result for each product, and a failed load to itself', async () => {
  const store = createTestStore();
  // `Promise.all` would reject here if the failed load did.
  await Promise.all([fetchProduct(store.dispatch, samples.polo.id), fetchProduct(store.dispatch, 'unknown')]);

  expect(store.getState().product.data).toEqual({
    [samples.polo.id]: { loading: false, value: expect.objectContaining({ title: samples.polo.name }) },
    unknown: { loading: false, error: expect.any(Error) },
  });
});
