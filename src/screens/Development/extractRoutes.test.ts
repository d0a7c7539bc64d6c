/*
 * Checks `extractRoutes` against one small table that mixes entries to keep with entries to leave
 * out.
 */
import { extractRoutes } from './extractRoutes';

const component = () => null;

test('lists the fixed paths, without tab roots, redirects and what lies under a parameter', () => {
  const routes = [
    { initialPath: 'shop', tab: { id: 'SHOP' }, children: [{ path: 'shop', component }] },
    { path: '', component },
    { path: 'bag', redirect: 'cart' },
    {
      path: 'cart',
      children: [
        { path: 'order-review', component },
        { path: ':id', children: [{ path: 'gift', component }] },
      ],
    },
    { component },
  ];
  // `cart` has no component of its own and is listed because it has children.
  expect(extractRoutes(routes)).toEqual(['/', '/cart', '/cart/order-review']);
});
