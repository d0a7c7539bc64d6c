/*
 * Follows a design from the storefront's page into the app's bag: the page's address, the script
 * that hears the partner's frame, and the message handler with its retries and session checks.
 * `openDesigner` ties a handler to a store and a mock navigator; `addOnPage` plays the page's own
 * add, and `post` the messages that the page would send. The order matters: the handler ignores
 * `AddToCart` unless `StartAddingToCart` came first. Results are read from the bag, the navigator
 * and the requests sent.
 */
import { runInNewContext } from 'node:vm';
import { commerceDataSource } from '@/commerce/dataSource';
import { Notification } from '@/foundation/toast/Notification';
import { env } from '@/framework/env/env';
import { endSession } from '@/framework/session/session';
import { cookieStore } from '@/platform/http/cookieStore';
import { fetch } from '@/platform/http/fetch';
import { samples } from '@/sandbox/catalogue/samples';
import { fetchCart } from '@/state/cart/fetchCart';
import { removeCartItem } from '@/state/cart/removeCartItem';
import { getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { sandbox } from '@/testing/sandbox';
import { getPartnerListenerScript, getProductWebViewUrl } from './designerPage';
import { onAddCartWebView } from './onAddCartWebView';

const { designed } = samples;
const COMMON_ERROR = 'Something went wrong, please try again later';
/**
 * Sent when the handler reads the web basket with the page's cookies, so counting these requests
 * counts the attempts at that read.
 */
const EXCHANGES = /POST .*\/customers\/auth/;

// "Men's  Polo" has two spaces, and each becomes a hyphen, while the apostrophe is dropped:
// `mens--polo`. Slashes in a title or id are encoded, so `../7` stays one path segment. A recipe
// without its `cyoProductId` adds no query, and a full recipe pair wins over `designId`.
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
  // The script is plain text, so it is run in a context of its own that is given just this
  // `window`. It registers its listener at once, which is why the first recorded call already
  // holds it.
  runInNewContext(getPartnerListenerScript(), { window });
  const [, receive] = window.addEventListener.mock.calls[0];
  const origin = env.app.designerOrigin.production;

  // This origin begins with the right one, so a comparison by prefix would let it through.
  receive({ origin: `${origin}.evil.example`, data: { type: 'save' } });
  // Reading `type` from null would throw, so the script has to test `data` first.
  receive({ origin, data: null });
  receive({ origin, data: { type: 'save' } });
  expect(window.ReactNativeWebView.postMessage.mock.calls).toEqual([['{"type":"StartAddingToCart"}']]);
});

describe('the transfer of a design', () => {
  function openDesigner({ store = createTestStore(), editedItemId = '' } = {}) {
    const uri = getProductWebViewUrl({ id: designed.id, title: designed.name });
    const navigator = { open: jest.fn() };
    const onMessage = onAddCartWebView({
      uri,
      editedItemId,
      navigator,
      store,
    });
    return {
      store,
      navigator,
      bag: () => getCartItems(store.getState()),
      // `hasLeft` answers false, so a finished add is expected to open the bag.
      post: (type: string, url = uri) =>
        onMessage({ url, data: JSON.stringify({ type }) }, { close: jest.fn(), hasLeft: () => false }),
      // Besides filling the web basket, this gives the page the session cookies that the handler
      // looks for. Without it, an add fails before any exchange is sent.
      addOnPage: (lettering = 'ML') =>
        fetch(uri, { method: 'POST', body: JSON.stringify({ colour: 'Red', lettering }) }),
    };
  }

  test('runs once for a burst of messages, with the cookies of the page’s host alone', async () => {
    const { post, addOnPage, bag, navigator } = openDesigner();
    await cookieStore.setFromResponse('https://bank.example/', 'secret=1');
    await addOnPage();
    // Nothing has announced an add yet, so this change of the mini cart is ignored even though the
    // web basket holds a design.
    expect(await post('AddToCart')).toBeUndefined();

    expect(await post('StartAddingToCart')).toEqual({ loading: true });
    // Both messages are handled before the first add is finished. The first marks itself in
    // progress before it waits for anything, so the second finds the mark and returns undefined.
    expect(await Promise.all([post('AddToCart'), post('AddToCart')])).toEqual([
      { loading: false },
      undefined,
    ]);

    // The list has one entry, so this also proves that the burst led to a single exchange.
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
    // The named message comes from an address that merely begins with the site's name, and the
    // other from the real page. A foreign start leaves the handler unready; a foreign `AddToCart`
    // is dropped although the handler is ready.
    for (const type of ['StartAddingToCart', 'AddToCart'])
      await post(type, type === foreign ? `${env.app.siteName}.evil.example/` : undefined);
    expect(bag()).toEqual([]);
  });

  async function design(lettering: string, options?: Parameters<typeof openDesigner>[0]) {
    const designer = openDesigner(options);
    await designer.addOnPage(lettering);
    await designer.post('StartAddingToCart');
    await designer.post('AddToCart');
    return designer;
  }

  test.each(['a visitor’s', 'the shopper’s own'])(
    'made in %s session goes beside an earlier one, and takes the place of the one that was opened again',
    async (session) => {
      const store = createTestStore();
      // Clearing the cookies makes the page a visitor with a basket of its own, whose design has
      // to be copied over. After `initSession` the page shares the shopper's session, and its
      // design is already in the bag.
      const start = () =>
        session === 'a visitor’s' ? cookieStore.clearAll() : commerceDataSource.initSession();
      // The recipe id decodes to colour and lettering, such as `Red/ANNA`, which tells apart lines
      // of the same product.
      const letterings = () =>
        getCartItems(store.getState()).map(({ c_fluidRecipeId = '', quantity }) => [
          Buffer.from(c_fluidRecipeId, 'base64url').toString(),
          quantity,
        ]);
      for (const lettering of ['ANNA', 'BEN']) {
        await start();
        await design(lettering, { store });
      }
      expect(letterings()).toEqual([
        ['Red/ANNA', 1],
        ['Red/BEN', 1],
      ]);

      // The first round swaps ANNA for EVE. The second reopens the EVE line and adds the same
      // lettering again, and a single piece must still be left.
      for (const lettering of ['EVE', 'EVE']) {
        await start();
        const editedItemId = getCartItems(store.getState()).find(
          ({ c_fluidRecipeId = '' }) =>
            !c_fluidRecipeId.startsWith(Buffer.from('Red/BEN').toString('base64url')),
        )?.itemId;
        await design(lettering, { store, editedItemId });
      }
      expect(letterings()).toEqual([
        ['Red/BEN', 1],
        ['Red/EVE', 1],
      ]);
    },
  );

  // Two pieces of ANNA, plus EVE and BEN, minus the one replaced, leave three. The handler forgets
  // the edited line after its first add, so BEN takes nothing away.
  test('takes the place of one, however many the page that was opened again goes on to add', async () => {
    const store = createTestStore();
    for (const _ of [1, 2]) await design('ANNA', { store });
    const { addOnPage, post, bag } = openDesigner({
      store,
      editedItemId: getCartItems(store.getState())[0]?.itemId,
    });
    for (const lettering of ['EVE', 'BEN']) {
      await addOnPage(lettering);
      await post('StartAddingToCart');
      await post('AddToCart');
    }
    expect(bag().map(({ quantity }) => quantity)).toEqual([1, 1, 1]);
  });

  test('made anew after its line had gone is in the bag, which is no failure', async () => {
    const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
    const { store, bag } = await design('ANNA');
    const editedItemId = bag()[0]?.itemId ?? '';
    // The edited line is gone before the new design arrives. The add runs before the old line is
    // lowered, and a failure of that second step is reported without failing the add.
    await removeCartItem(store.dispatch, editedItemId);
    await design('EVE', { store, editedItemId });
    expect(bag()).toMatchObject([{ quantity: 1 }]);
    expect(toast).not.toHaveBeenCalled();
    toast.mockRestore();
  });

  test('that a member leaves behind is not put into the next shopper’s bag', async () => {
    const { post, addOnPage } = openDesigner();
    await addOnPage();
    const slow = sandbox().breakRequest(EXCHANGES, 'stall');
    await post('StartAddingToCart');
    const adding = post('AddToCart');
    // The session must end while the exchange is under way: the handler noted the session before
    // it, and checks it again before adding to the bag.
    await slow.reached;
    endSession();
    slow.mend();
    await expect(adding).rejects.toThrow();
    expect(requestsTo(/POST .*\/items/)).toEqual([]);
  });

  test('made in the shopper’s own session is found in the bag, when nobody tells whose session it is', async () => {
    const store = createTestStore();
    await commerceDataSource.initSession();
    await fetchCart(store.dispatch);
    // Four failures are one try and three repeats, which use up the allowance. The look into the
    // bag that follows shares it, so it has to succeed at its first try.
    sandbox().breakRequest(EXCHANGES, { status: 500 }, { times: 4 });
    const { bag, navigator } = await design('ANNA', { store });
    expect(bag()).toMatchObject([{ productId: designed.variantId, quantity: 1 }]);
    expect(navigator.open).toHaveBeenCalledTimes(1);
  });

  test('that the page of the shopper’s own session has not put into the bag is told as a failure', async () => {
    const { store, post, bag, navigator } = await design('ANNA');
    // `design` has already opened the bag once, and that call must not count below.
    navigator.open.mockClear();
    await commerceDataSource.initSession();
    await fetchCart(store.dispatch);
    // No `addOnPage` comes before this, so the bag holds the same line objects as at the start of
    // the add, which the handler takes as proof that nothing arrived.
    await post('StartAddingToCart');
    await expect(post('AddToCart')).rejects.toThrow(COMMON_ERROR);
    expect(bag()).toMatchObject([{ quantity: 1 }]);
    expect(navigator.open).not.toHaveBeenCalled();
  });

  test('leaves one line when the answer to its add is lost', async () => {
    const { post, addOnPage, bag } = openDesigner();
    await addOnPage();
    // The line is created although its answer never comes, so blindly sending the add again would
    // leave two.
    sandbox().breakRequest(/POST .*\/items/, 'lose-answer');
    await post('StartAddingToCart');
    await post('AddToCart');
    expect(bag()).toMatchObject([{ quantity: 1 }]);
  });

  // Without cookies the add fails before the first exchange, hence 0. With them it is one try and
  // three repeats, hence 4.
  test.each([
    ['without a session', false, 0],
    ['after three further attempts', true, 4],
  ])('gives up %s, until the next press', async (_, hasSession, attempts) => {
    const { post, addOnPage, navigator } = openDesigner();
    if (hasSession) await addOnPage();
    // Ten failures are more than the handler will meet, so it stops because of its own limit.
    sandbox().breakRequest(EXCHANGES, { status: 500 }, { times: 10 });
    await post('StartAddingToCart');

    await expect(post('AddToCart')).rejects.toThrow(COMMON_ERROR);
    // The failed add has cleared the handler's readiness, so a late change of the mini cart starts
    // nothing until the next `StartAddingToCart`.
    expect(await post('AddToCart')).toBeUndefined();
    expect(requestsTo(EXCHANGES)).toHaveLength(attempts);
    expect(navigator.open).not.toHaveBeenCalled();
  });
});
