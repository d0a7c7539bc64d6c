/*
 * Checks, on two categories fetched through the client, how a category is told from other values
 * and which level its parent gives it.
 */
import { newClient } from '@/testing/commerce';
import { getCategoryLevel } from './getCategoryLevel';
import { isCategoryData } from './isCategoryData';

it("tells the backend's categories from other route data, and knows their depth", async () => {
  const categories = await Promise.all(['men', 'men-clothing'].map((id) => newClient().fetchCategory(id)));

  expect([...categories, null, 'men', { id: 'men' }].filter(isCategoryData)).toEqual(categories);
  // 'men' hangs directly under root, which gives 2; 'men-clothing' has another parent, which gives
  // 3.
  expect(categories.map(({ parentId }) => getCategoryLevel(parentId).levels)).toEqual([2, 3]);
});
