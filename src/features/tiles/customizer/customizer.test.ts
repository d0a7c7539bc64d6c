import { runInNewContext } from 'node:vm';
import { env } from '@/framework/env/env';
import { cookieStore } from '@/platform/http/cookieStore';
import { fetch } from '@/platform/http/fetch';
import { samples } from '@/sandbox/catalogue/samples';
import { getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { getPartnerListenerScript, getProductWebViewUrl } from './designerPage';
import { onAddCartWebView } from './onAddCartWebView';

const { designed } = samples;
const COMMON_ERROR = 'Something went wrong, please try again later';
const EXCHANGES = /POST .*\/customers\/auth/;

test.each([
  [{ title: "Men's  Polo" }, '/mens--polo/7.html'],
  [{ title: 'A/B #1?', id: '../7' }, '/a%2Fb-%231%3F/..%2F7.html'],
  [{ recipeId: 'r' }, '/polo/7.html'],
  [
    { recipeId: 'r&x', cyoProductId: 'c', designId: 'd' },
    '/polo/7.html?webcat=cart&fluidRecipeId=r%26x&cyoProductId=c',
  ],
  [{ recipeId: 'r', designId: 'd#' }, '/polo/7.html?webcat=cart&designId=d%23'],
])('the designer of %j is at %s', (design, address) => {
  expect(getProductWebViewUrl({ id: '7', title: 'Polo', ...design })).toBe(env.app.siteName + address);
});

test('only a save from the partner’s exact origin starts an add', () => {
  const window = { addEventListener: jest.fn(), ReactNativeWebView: { postMessage: jest.fn() } };
  runInNewContext(getPartnerListenerScript(), { window });
  const [, receive] = window.addEventListener.mock.calls[0];
  const origin = env.app.designerOrigin.production;

  receive({ origin: `${origin}.evil.example`, data: { type: 'save' } });
  receive({ origin, data: null });
  receive({ origin, data: { type: 'save' } });
  expect(window.ReactNativeWebView.postMessage.mock.calls).toEqual([['{"type":"StartAddingToCart"}']]);
});

describe('the transfer of a design', () => {
  function openDesigner() {
    const store = createTestStore();
    const uri = getProductWebViewUrl({ id: designed.id, title: designed.name });
    const navigator = { open: jest.fn(), stacks: [] };
    const onMessage = onAddCartWebView({
      uri,
      variantId: designed.variantId,
      navigator,
      dispatch: store.dispatch,
    });
    return {
      navigator,
      bag: () => getCartItems(store.getState()),
      post: (type: string, url = uri) =>
        onMessage({ url, data: JSON.stringify({ type }) }, { close: jest.fn(), hasLeft: () => false }),
      addOnPage: () =>
        fetch(uri, { method: 'POST', body: JSON.stringify({ colour: 'Red', lettering: 'ML' }) }),
    };
  }

  test('runs once for a burst of messages, with the cookies of the page’s host alone', async () => {
    const { post, addOnPage, bag, navigator } = openDesigner();
    await cookieStore.setFromResponse('https://bank.example/', 'secret=1');
    await addOnPage();
    expect(await post('AddToCart')).toBeUndefined();

    expect(await post('StartAddingToCart')).toEqual({ loading: true });
    expect(await Promise.all([post('AddToCart'), post('AddToCart')])).toEqual([
      { loading: false },
      undefined,
    ]);

    expect(requestsTo(EXCHANGES).map(({ headers }) => headers.cookie)).toEqual([
      expect.not.stringContaining('secret'),
    ]);
    expect(bag().map(({ productId, price }) => [productId, price.value.toNumber()])).toEqual([
      [designed.variantId, 65],
    ]);
    expect(navigator.open.mock.calls).toEqual([['/cart', undefined]]);
  });

  test.each([['StartAddingToCart'], ['AddToCart']])('heeds no %s of another site’s page', async (foreign) => {
    const { post, addOnPage, bag } = openDesigner();
    await addOnPage();
    for (const type of ['StartAddingToCart', 'AddToCart'])
      await post(type, type === foreign ? `${env.app.siteName}.evil.example/` : undefined);
    expect(bag()).toEqual([]);
  });

  test('leaves one line when the answer to its add is lost', async () => {
    const { post, addOnPage, bag } = openDesigner();
    await addOnPage();
    sandbox().breakRequest(/POST .*\/items/, 'lose-answer');
    await post('StartAddingToCart');
    await post('AddToCart');
    expect(bag()).toMatchObject([{ quantity: 1 }]);
  });

  test.each([
    ['without a session', false, 0],
    ['after three further attempts', true, 4],
  ])('gives up %s, until the next press', async (_, hasSession, attempts) => {
    const { post, addOnPage, navigator } = openDesigner();
    if (hasSession) await addOnPage();
    sandbox().breakRequest(EXCHANGES, { status: 500 }, { times: 10 });
    await post('StartAddingToCart');

    await expect(post('AddToCart')).rejects.toThrow(COMMON_ERROR);
    expect(await post('AddToCart')).toBeUndefined();
    expect(requestsTo(EXCHANGES)).toHaveLength(attempts);
    expect(navigator.open).not.toHaveBeenCalled();
  });
});
