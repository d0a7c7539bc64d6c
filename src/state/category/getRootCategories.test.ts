/**
 * @brand tamsel
 */
import { createTestStore } from '@/testing/createTestStore';
import { fetchCategory } from './fetchCategory';
import { getRootCategories } from './getRootCategories';

test('the root categories are those under the brand’s own root', async () => {
  const store = createTestStore();
  // A tree filed under `root` is not enough: the selector looks up the entry of the brand's own
  // root id and finds nothing there yet.
  await fetchCategory(store.dispatch, 'root');
  expect(getRootCategories(store.getState())).toBeUndefined();

  await fetchCategory(store.dispatch, 'tamsel-app');
  expect(getRootCategories(store.getState())?.map(({ id }) => id)).toContain('tamsel-app-men');
});
