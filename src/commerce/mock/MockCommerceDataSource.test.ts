import { createCommerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import { env } from '@/framework/env/env';
import { sandbox } from '@/testing/sandbox';

it('stands in for an unknown type of backend, sends nothing, and refuses what it does not offer', async () => {
  const source = createCommerceDataSource({ ...env.app.dataSource, type: 'mock' });
  expect(isDataSource(source)).toBe(false);
  expect((await Promise.resolve(source)).minRefinements).toBe(0);
  expect((await source.fetchProduct('GL210')).title).toBe('Leather Gloves');
  await expect(source.calculateBasket('my-cart')).rejects.toThrow('does not offer calculateBasket');
  expect(sandbox().requests).toEqual([]);
});
