/*
 * Runs real paths through the matcher and checks which route, address, query and title come out.
 * The shop's lookups are replaced before each test, so the website's product and listing addresses
 * resolve without a server. The cases cover the app's own paths, translated website addresses,
 * those that fall back to the web page, and titles that depend on data.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { buildMatchers, matchRoute } from '@/framework/router/matchRoute';
import { resolveTitle } from '@/framework/router/resolveRoute';
import { routes } from './routes';

const matchers = buildMatchers(routes);
const match = (path: string) => matchRoute(matchers, path);

beforeEach(() => {
  // Product 42 is the only one that exists, so `/men/43.html` cannot become a product page.
  jest.spyOn(commerceDataSource, 'checkProduct').mockImplementation(async (id) => id === '42');
  // `shirts` is likewise the only known listing.
  jest.spyOn(commerceDataSource, 'checkProductIndex').mockImplementation(async (id) => id === 'shirts');
});

test.each([
  ['/', '/shop', 'SHOP_TAB'],
  ['/shop/pindex', '/shop/pindex', 'SHOP_TAB'],
  ['/shop/men', '/shop/:categoryId', 'SHOP_TAB'],
  ['/shop/pindex/r/a', '/shop/pindex/r/:refinementFilter+', 'SHOP_TAB'],
  ['/Stores-Details?StoreID=1', '/Stores-Details', 'STORES_TAB'],
  ['/cart/checkout', '/cart/checkout', undefined],
])('%s is the route %s', async (path, id, tabAffinity) => {
  expect(await match(path)).toMatchObject({ id, tabAffinity });
});

// A product keeps its query but loses the folders before it. A listing with `/r/` keeps its
// refinement pairs in the address and drops `a=1`; without `/r/` the address has no query.
test.each([
  ['/men/42.html?colour=Blue', '/product/42?colour=Blue'],
  ['/42.html', '/product/42'],
  ['/men/why%3F-%231%2F2/42.html', '/product/42'],
  ['/men/shirts/r/blue/slim?a=1&prefn1=c_size', '/pindex/shirts/r/blue/slim?prefn1=c_size'],
  ['/men/shirts?utm=1&prefn1=c_size', '/pindex/shirts'],
])('the website’s %s leads to %s', async (path, matchedPath) => {
  expect(await match(path)).toMatchObject({ matchedPath });
});

test('the website’s refinements reach the listing', async () => {
  const route = await match(
    '/men/shirts?prefn1=c_color&prefv1=Blue|Navy&prefn12=c_color&prefv12=Red&prefv3=stray',
  );
  // Pairs 1 and 12 both name `c_color`, so their values join in order. `stray` is left out because
  // there is no `prefn3`.
  expect(route?.query).toEqual({ refinements: { c_color: ['Blue', 'Navy', 'Red'] } });
});

test.each([
  '/men/43.html',
  '/43.html',
  '/faq',
  '/Stores-Details',
  '/account/store-locator',
  '/account/orders/1',
])('%s falls back to the website’s page', async (path) => {
  const route = await match(path);
  expect(route?.matchedPath).toBe(path);
  // The record that catches everything has no `path`, so its absence shows that no other route
  // matched.
  expect(route).not.toHaveProperty('path');
});

// A count of 0 still appears in the cart items title, an absent one leaves the bag's title bare,
// and a title that is not text, such as 7, gives way to the default.
test.each([
  ['/cart', { count: 2 }, 'Your Bag (2)'],
  ['/cart', {}, 'Your Bag'],
  ['/cart/cart-items', { count: 0 }, 'Davrin Olvesk - Cart Items - 0'],
  ['/product/1', { title: 7 }, 'Davrin Olvesk'],
  ['/product/1/reviews', { reviewsCount: 4 }, 'REVIEWS (4)'],
  ['/account/delivery-addresses', { address: { id: 'home' } }, 'UPDATE ADDRESS'],
  ['/account/delivery-addresses', {}, 'ADD NEW ADDRESS'],
])('%s with %j is titled %s', async (path, data, title) => {
  const route = await match(path);
  // Without a match the value is undefined, which fails the comparison.
  expect(route && (await resolveTitle({ ...route, data }))).toBe(title);
});
