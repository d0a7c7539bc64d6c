/**
 * @brand tamsel
 */
import { tabs } from '@/foundation/navigation/tabs';
import { isCollection } from '@/framework/router/buildPath';
import { buildMatchers, matchRoute } from '@/framework/router/matchRoute';
import { routes } from './routes';

// Jest lifts this call above the imports, so the routes, which read the feature while loading,
// already find it off.
jest.mock('@/foundation/features/featureEnabled', () => ({ featureEnabled: () => false }));

test('without the shop tab, the second tab is the in-stock listing and every category path leads there', async () => {
  // Compares the order of the tabs as well as their ids.
  expect(routes.filter(isCollection).map(({ tab }) => tab.id)).toEqual(tabs);
  for (const path of ['/', '/shop', '/shop/anything']) {
    // `/` takes two redirects: first to `shop`, then to the listing.
    expect(await matchRoute(buildMatchers(routes), path)).toMatchObject({
      matchedPath: '/shop/pindex/men-shop-all',
      tabAffinity: 'INSTOCK_TAB',
    });
  }
});
