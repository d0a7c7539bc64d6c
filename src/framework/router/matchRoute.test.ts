/*
 * Runs paths through the real matchers, from a route table to the matched route, and checks the
 * text helpers for locations besides. Each match builds its matchers afresh, but the verdicts of
 * function guards sit in a map of the module under test and outlast a single test. So the guard
 * tests must use paths on which no earlier test has left a verdict, unless that verdict is what
 * they are about.
 */
import { env } from '@/framework/env/env';
import { getPath, normalizeLocationDescriptor, stringifyLocation } from './location';
import { buildMatchers, matchRoute } from './matchRoute';
import { resolveRoutes } from './resolveRoutes';
import type { RouteEntry } from './types';

const component = () => null;
const match = (routes: RouteEntry[], path: string) => matchRoute(buildMatchers(routes), path);

/**
 * The order counts, for the first route that takes a path wins. The last one has neither a path
 * nor `exact`, so it takes whatever is left and would hide any route put after it.
 */
const routes: RouteEntry[] = [
  { initialPath: 'shop', tab: { id: 'SHOP' }, children: [{ path: 'shop', exact: true, component }] },
  { path: 'help', children: [{ path: 'faq', component }] },
  { path: 'product/:productId', component },
  { path: 'snap/:lensId?', component },
  { path: '', exact: true, redirect: 'shop?from=root' },
  { path: ':categories+/:product.html', component },
  { path: ':categories+/r/:filter+', component },
  { id: 'fallback', component },
];

// Only the fields named here are compared. `/shop/` misses the exact route because of its last
// slash. Parameters come out undecoded, as `a%20b` shows, while the query is decoded. In `#x?a=1`
// the question mark belongs to the fragment. A redirect starts a new match with its own text, so
// `old=1` is gone and `from=root` is the whole query.
test.each([
  ['/shop', { id: '/shop', tabAffinity: 'SHOP' }],
  ['/shop/', { id: 'fallback' }],
  ['/help/faq/', { id: '/help/faq' }],
  ['/PRODUCT/a%20b', { params: { productId: 'a%20b' } }],
  ['/product/1#x', { params: { productId: '1' }, matchedPath: '/product/1#x' }],
  ['/product/1#x?a=1', { params: { productId: '1' } }],
  ['/product/1?a[b][0]=x+y&c=1&c=2#z', { query: { a: { b: ['x y'] }, c: ['1', '2'] } }],
  ['/snap', { id: '/snap/:lensId?', params: { lensId: undefined } }],
  ['/snap/7', { params: { lensId: '7' } }],
  ['/?old=1', { matchedPath: '/shop?from=root', query: { from: 'root' } }],
  ['/men/shirts/oxford-1.2.html', { params: { categories: 'men/shirts', product: 'oxford-1.2' } }],
  ['/men/shirts/r/blue/slim', { params: { categories: 'men/shirts', filter: 'blue/slim' } }],
])('%s', async (path, expected) => {
  expect(await match(routes, path)).toMatchObject(expected);
});

test('a function guard is asked once per path, a failure to ask is not remembered, a class is always asked', async () => {
  const canActivate = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValueOnce(false)
    .mockResolvedValue(true);
  const guarded = [{ path: 'store', component, canActivate }];
  await expect(match(guarded, '/store?id=1')).rejects.toThrow('offline');
  expect(await match(guarded, '/store?id=1')).toBeUndefined();
  expect(await match(guarded, '/store?id=1')).toBeUndefined();
  expect(await match(guarded, '/store?id=2')).toBeDefined();
  // The four matches ask three times: the rejection stores nothing, the `false` is stored and
  // answers the third match, and `id=2` is a key of its own because the query is part of it.
  expect(canActivate).toHaveBeenCalledTimes(3);

  class Open {
    activate() {
      return true;
    }
  }
  // The stored `false` for this very path doesn't count here, since a guard class is run before
  // the verdicts are looked up.
  expect(await match([{ path: 'store', component, canActivate: Open }], '/store?id=1')).toBeDefined();
});

test('a guard without a verdict refuses, and is asked again, whatever a later one says of the path', async () => {
  const canActivate = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue(true);
  const guarded = [
    { path: 'store', component, canActivate },
    { path: ':place+', component, canActivate: () => false },
  ];
  // The first guard gives no verdict, so the `false` of the second goes into a map that lasts for
  // this match alone. In the shared map it would refuse `store` the next time without asking its
  // guard.
  expect(await match(guarded, '/store?id=3')).toBeUndefined();
  expect(await match(guarded, '/store?id=3')).toMatchObject({ path: 'store' });
});

test('outside routes go first, into the tab that has their path', async () => {
  const externalRoutes = async () => [
    { path: 'shop', exact: true, id: 'outside-shop', component },
    { path: 'sale', component },
  ];
  const resolved = await resolveRoutes({ routes, externalRoutes });
  // The outside route lands ahead of the tab's own `shop`, which has the same path, and therefore
  // wins.
  expect(await match(resolved, '/shop')).toMatchObject({ id: 'outside-shop', tabAffinity: 'SHOP' });
  expect(await match(resolved, '/sale')).toMatchObject({ id: '/sale', tabAffinity: undefined });
  expect(await resolveRoutes({ routes, externalRoutes: () => Promise.reject(new Error()) })).toEqual(routes);
});

test.each([
  ['app://product/1', '/product/1'],
  ['app:///product/1', '/product/1'],
  ['https://shop.example/men//shirts?a=1', '/men/shirts?a=1'],
  ['app://external?uri=https://a.example//b#c//d', '/external?uri=https://a.example//b#c//d'],
  ['/external?uri=https://a.example/b', '/external?uri=https://a.example/b'],
])('the app path of %s is %s', (url, path) => {
  expect(getPath(url)).toBe(path);
});

// A domain is taken off only where a slash or the end follows it, so `.evil.example` after it
// leaves the whole address as it was.
test('the app’s scheme and domains are taken off a location, a look-alike domain is not', () => {
  const normalize = (text: string) => stringifyLocation(normalizeLocationDescriptor(text));
  const [domain] = env.app.associatedDomains;
  expect(normalize(`${env.app.urlScheme}://cart?a=1`)).toBe('/cart?a=1');
  expect(normalize(`https://${domain}`)).toBe('/');
  expect(normalize(`https://${domain}.evil.example/cart`)).toBe(`https://${domain}.evil.example/cart`);
});
