/*
 * Checks how `AppRouter` chooses between published pages, the app's own routes and the "not found"
 * screen. A canned response stands in for the page service, and a spied `push` shows which
 * component a path leads to, so no screen is ever opened.
 */
import { env } from '@/framework/env/env';
import { sandbox } from '@/testing/sandbox';
import { AppRouter } from './AppRouter';
import { Navigator } from './Navigator';

/**
 * A published page as the service sends it: its layout is JSON text, with the inputs inside
 * `props`.
 */
const page = (path: string, title: string, props?: object) => ({
  pageId: title,
  title,
  path,
  content: JSON.stringify({ props }),
});

/**
 * Besides valid pages, the list holds a pattern that cannot be parsed, a page without a path and
 * one whose layout is broken JSON. None of them may stop the others from loading or matching.
 */
const PAGES = [
  page('about', 'About us'),
  page('product/:productId', 'The polo', { dataInputs: ['productId'], defaultInputs: ['7'] }),
  page('look/:lookId', 'No defaults', { dataInputs: ['lookId'] }),
  page('(broken', 'Unreadable path'),
  page('', 'No path'),
  { ...page('draft', 'Draft'), content: '{' },
];

async function loadRouter(pages: object[] = PAGES) {
  sandbox().breakRequest('GET /pages/PublishedPages', { status: 200, body: pages });
  const router = new AppRouter({
    env: { cmsToken: 'editor', engagement: { appId: '6', baseURL: `${env.app.siteName}/pages` } },
    routerConfig: {
      about: { screen: 'About' },
      'product/:productId': {
        screen: 'Product',
        passProps: { id: 'productId', more: { of: ['productId'], by: 'me' } },
      },
    },
  });
  await router.loadRoutes();
  return router;
}

/**
 * The rejected push also shows that `url` swallows failures. The result is undefined when nothing
 * was pushed.
 */
async function screenFor(router: AppRouter, path: string) {
  const navigator = new Navigator({ componentId: 'home' });
  const push = jest.spyOn(navigator, 'push').mockRejectedValue(new Error('No stack'));
  await router.url(navigator, path);
  return push.mock.calls[0]?.[0].component;
}

const titled = (name: string, text: string) => ({ name, options: { topBar: { title: { text } } } });

test('asks for the app’s live pages with the token', async () => {
  await loadRouter();
  const filter = encodeURIComponent('{"where":{"appId":"6","deleted":0,"active":1},"order":"title"}');
  expect(sandbox().requests).toMatchObject([
    { url: `/pages/PublishedPages?filter=${filter}`, headers: { authorization: 'Bearer editor' } },
  ]);
});

// `product/7` equals the page's default input, so the page opens; `product/42` does not and falls
// to the app's route, where `productId` becomes `42` even inside the nested array. `look/1` has a
// page without defaults and no app route, hence the 404.
test.each([
  ['about', titled('CMS', 'About us')],
  ['product/7', titled('CMS', 'The polo')],
  ['product/42', { name: 'Product', passProps: { id: '42', more: { of: ['42'], by: 'me' } } }],
  ['draft', { name: 'CMS', passProps: { defaultLayout: undefined } }],
  ['look/1', titled('NotFound', '404 Not Found')],
])('%s opens %j', async (path, component) => {
  const router = await loadRouter();
  expect(await screenFor(router, path)).toMatchObject(component);
  // Filling in parameters must work on a copy, or the next path would find its placeholder already
  // replaced.
  expect(router.appRoutes['product/:productId']?.passProps?.id).toBe('productId');
});

test('an empty path opens nothing, and an unknown one the published "/404"', async () => {
  const router = await loadRouter([page('/404', 'Lost?')]);
  expect(await screenFor(router, '')).toBeUndefined();
  expect(await screenFor(router, 'nowhere')).toMatchObject(titled('CMS', 'Lost?'));
});

test('on the web a page replaces an app route only where the path has no parameter', async () => {
  const routes = (await loadRouter()).getWebRouterConfig();
  expect(routes).toMatchObject({ about: { title: 'About us' }, 'product/:productId': { screen: 'Product' } });
  expect(Object.keys(routes)).not.toContain('');
});
