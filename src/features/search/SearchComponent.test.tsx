/*
 * Tests the body of the search without its modal: two mocks stand in for the outcomes,
 * resolveModal for a result to be opened and rejectModal for closing. The sandbox plays the shop,
 * and tests break or stall its requests to reach the failure cases. Tests of timing switch to fake
 * timers only after the first render, then move the clock with passTime. The last test calls
 * findRedirect directly and renders nothing.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchProductAssetContent } from '@/commerce/client/fetchProductAssetContent';
import { commerceDataSource } from '@/commerce/dataSource';
import type { SearchSuggestion } from '@/commerce/records/listing';
import { keyboard } from '@/platform/keyboard/keyboard';
import { getHistory } from '@/qvcomponents/Search/searchHistory';
import { productActions, recommendedProductActions } from '@/state/product/productActions';
import { passTime, pressWhenShown } from '@/testing/interactions';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { sentTo } from '@/testing/vendors';
import { SearchComponent } from './SearchComponent';
import { findRedirect } from './searchDestinations';

/**
 * Since the outcomes are mocks, the search stays on screen after it resolves or rejects, and a
 * test can go on typing and submitting. The redirects given here replace those of the shop's
 * content.
 */
async function openSearch(searchRedirects: Record<string, string> = {}) {
  const outcomes = { resolveModal: jest.fn(), rejectModal: jest.fn() };
  const content = { ...(await fetchProductAssetContent()), searchRedirects };
  const view = renderWithApp(<SearchComponent {...outcomes} />);
  // Redirects are read from the product content in the store, so the changed content has to be
  // there before a test submits.
  act(() => void view.store.dispatch({ type: productActions.getContent, value: content }));
  // Waits for the trending terms, so that their arrival does not fall into the middle of a test.
  // The stock terms satisfy it too when the request is broken.
  await screen.findAllByRole('button', { name: /^Trending search/ });
  return { ...view, ...outcomes };
}

/**
 * Looked up anew at each use, so no test holds on to an element from an earlier render.
 */
const field = () => screen.getByLabelText('search bar');
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
const submit = () => act(async () => fireEvent(field(), 'submitEditing'));

// The recommendations of the no-results view would arrive at any moment of a test.
beforeEach(() => void sandbox().breakRequest('/personalization/recs/', 'stall', { times: Infinity }));

// Done here and not at the end of a test, so that a failed test does not leave its fake timers or
// spies to the next one.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a submitted text opens its listing, is reported and is remembered; blanks or one letter open nothing', async () => {
  const { resolveModal } = await openSearch();
  // Three submits must open nothing: the empty field, three spaces and a single letter. The
  // history is checked after the first two.
  await submit();
  await type('   ');
  await submit();
  expect(await getHistory()).toEqual([]);
  await type('l');
  await submit();
  expect(resolveModal).not.toHaveBeenCalled();

  await type('linen shirt');
  await submit();

  // The whole list of calls is compared, so the earlier submits are shown once more to have opened
  // nothing. The space becomes %20 in the address but stays in the title.
  expect(resolveModal.mock.calls).toEqual([
    [{ url: '/shop/pindex?keyword=linen%20shirt', title: 'linen shirt', searchProductQuery: {} }],
  ]);
  expect(JSON.stringify(sentTo('appsFlyer', 'logEvent'))).toContain('linen shirt');
  expect((await getHistory())[0]).toEqual({ title: 'linen shirt', query: 'linen shirt' });
});

test('Cancel first lowers the keyboard and keeps the text for the next submit, then closes', async () => {
  // The spy has no implementation of its own, so the real subscription still happens; it only
  // records the callback.
  const subscribe = jest.spyOn(keyboard, 'onVisibilityChange');
  const { resolveModal, rejectModal } = await openSearch();
  // Plays the keyboard's event by calling the listener of the latest subscription, which is the
  // setter of the bar's state.
  const showKeyboard = (isShown: boolean) => act(() => subscribe.mock.lastCall?.[0](isShown));
  await type('polo');

  showKeyboard(true);
  await pressWhenShown('Cancel');
  expect(rejectModal).not.toHaveBeenCalled();
  // Two submits after Cancel: the first shows that the text has survived, the second that
  // submitting does not use it up.
  await submit();
  await submit();
  expect(resolveModal.mock.calls.map(([{ title }]) => title)).toEqual(['polo', 'polo']);

  showKeyboard(false);
  await pressWhenShown('Cancel');
  expect(rejectModal).toHaveBeenCalledTimes(1);
});

test('suggestions are asked for from the third letter, and a late answer never replaces a newer one', async () => {
  const { resolveModal } = await openSearch();
  // Holds the resolver of each request under its text, so the test can answer them in an order of
  // its own.
  const answers = new Map<string, (suggestion: SearchSuggestion) => void>();
  jest
    .spyOn(commerceDataSource, 'customSearchSuggestion')
    .mockImplementation((text) => new Promise((resolve) => answers.set(text, resolve)));
  const answer = (query: string, title: string) =>
    act(async () =>
      answers.get(query)?.({ query, productSuggestions: { products: [{ productId: '7', title }] } }),
    );
  jest.useFakeTimers();

  // Suggestions wait for 600 ms without typing. “po” waits long enough but is too short; “pol” is
  // replaced after 599 ms, one too early; “polo” and “tote” get their full 600 and are asked for.
  for (const [text, pause] of [
    ['po', 600],
    ['pol', 599],
    ['polo', 600],
    ['tote', 600],
  ] as const) {
    await type(text);
    await passTime(pause);
  }
  expect([...answers.keys()]).toEqual(['polo', 'tote']);
  // Answered in reverse: the newer “tote” first, then “polo”, which is no longer in the field and
  // must not replace it.
  await answer('tote', 'Canvas Tote');
  await answer('polo', 'Mesh Polo');

  expect(screen.queryByRole('button', { name: 'Search Mesh Polo' })).toBeNull();
  await pressWhenShown('Search Canvas Tote');
  expect(resolveModal).toHaveBeenCalledWith(
    expect.objectContaining({
      url: '/shop/product/7',
      productId: '7',
      productFindingMethod: 'search/suggestion',
    }),
  );
});

test('nothing is said of a text before the shop has answered, and a failure is no answer', async () => {
  await openSearch();
  const slow = sandbox().breakRequest('search_suggestion', 'stall');
  for (const text of ['p', 'po', 'pol', 'polo']) await type(text);
  // The request must be under way, or the missing text would only show that nothing had been asked
  // yet.
  await slow.reached;
  expect(screen.queryByText(/No Results/)).toBeNull();
  slow.mend();
  await screen.findAllByRole('button', { name: /^Search .*Polo/ });

  // Broken without limit, so that a repeated request fails as well until the outage is mended.
  const outage = sandbox().breakRequest('search_suggestion', { status: 400 }, { times: Infinity });
  await type('tote');
  await screen.findByText('Something went wrong, please try again later');
  // The results of the earlier “polo” must go too, and not stand as if they answered “tote”.
  expect(screen.queryByRole('button', { name: /^Search .*Polo/ })).toBeNull();
  outage.mend();
  await pressWhenShown('Try again');
  await screen.findAllByRole('button', { name: /^Search .*Tote/ });
});

test('a redirect opens its link and closes the search a moment later', async () => {
  const { navigator, resolveModal, rejectModal } = await openSearch({ returns: '/faq' });
  jest.useFakeTimers();
  await type('returns');
  await submit();
  await passTime(1000);
  // The second submit comes 1000 ms after the first. It neither opens the link again nor puts off
  // the closing, which comes at 1000 + 499 + 1 = 1500 ms from the first.
  await submit();

  expect(navigator.open.mock.calls).toEqual([['/faq']]);
  await passTime(499);
  expect(rejectModal).not.toHaveBeenCalled();
  await passTime(1);
  expect(rejectModal).toHaveBeenCalledTimes(1);
  expect(resolveModal).not.toHaveBeenCalled();
});

// Three near misses: “Returns” differs in case from its key, “unset” has an empty link, and
// “constructor” is no key of the record but a name that every plain object inherits.
test.each(['Returns', 'unset', 'constructor'])('"%s" is no redirect, and is searched for', async (text) => {
  const { navigator, resolveModal } = await openSearch({ returns: '/faq', unset: '' });
  await type(text);
  await submit();

  expect(navigator.open).not.toHaveBeenCalled();
  expect(resolveModal).toHaveBeenCalledWith(expect.objectContaining({ url: `/shop/pindex?keyword=${text}` }));
});

test('a trending term is searched for without being remembered', async () => {
  const { resolveModal } = await openSearch();
  await pressWhenShown('Trending search Cashmere');

  expect(resolveModal).toHaveBeenCalledWith(
    expect.objectContaining({ url: '/shop/pindex?keyword=Cashmere' }),
  );
  // Unlike a submitted text, which the first test finds in the history.
  expect(await getHistory()).toEqual([]);
});

test.each([
  ['is refused', { status: 500 }],
  ['has no terms', { status: 200, body: {} }],
])('the stock terms show when the trending request %s', async (_case, failure) => {
  // Broken before the search is rendered, since the first render already asks for the terms.
  sandbox().breakRequest('trending-searches', failure);
  await openSearch();
  expect(screen.getByText('Tamsel Shirts')).toBeTruthy();
});

test('an odd entry among the trending terms costs none of the others', async () => {
  // The bare string has no text, and the second object's text is itself an object, so both are
  // dropped. The number 501 is kept and shown as “501”.
  const terms = [{ text: 'Linen' }, 'odd', { text: {} }, { text: 501 }];
  sandbox().breakRequest('trending-searches', { status: 200, body: { c_jsonBody: JSON.stringify(terms) } });
  await openSearch();
  const shown = screen.getAllByRole('button', { name: /^Trending search/ });
  // The label may sit under either prop of the rendered element, so both are tried.
  expect(shown.map((term) => term.props['aria-label'] ?? term.props.accessibilityLabel)).toEqual([
    'Trending search Linen',
    'Trending search 501',
  ]);
});

test('a category of the no-results view opens, and the search closes', async () => {
  const { navigator, rejectModal } = await openSearch();
  // A text that the sandbox shop has no match for, which brings up the no-results view.
  await type('zzz');
  await pressWhenShown('Sale');

  expect(navigator.open).toHaveBeenCalledWith('/shop/pindex/sale', {
    title: 'Sale',
    categoryId: 'sale',
    levels: 2,
  });
  expect(rejectModal).toHaveBeenCalledTimes(1);
});

test('a recommended product that is made to order opens its designer, and the search closes', async () => {
  const { navigator, store, resolveModal, rejectModal } = await openSearch();
  const recommendationProducts = [aProduct({ isCYOProduct: true })];
  // The recommendation requests are stalled for each test, so the product is put into the store by
  // hand, under the key that QMNoResults gives its carousel.
  act(
    () =>
      void store.dispatch({
        type: recommendedProductActions.get,
        recommenderKey: 'SEARCH_NULL',
        recommendationProducts,
      }),
  );
  await type('zzz');
  await pressWhenShown('You may also like product image');

  await waitFor(() => expect(rejectModal).toHaveBeenCalledTimes(1));
  expect(navigator.push).toHaveBeenCalledTimes(1);
  // The designer has been opened from within the search, so it closes by rejecting; resolving
  // would ask the modal to open a result as well.
  expect(resolveModal).not.toHaveBeenCalled();
});

test('the no-results view leaves out the categories when they fail to load', async () => {
  sandbox().breakRequest('/categories/root', { status: 500 });
  await openSearch();
  await type('zzz');

  await screen.findByText('No Results for “zzz”');
  // The heading may stand above the ghost rows until the request has failed, so the test waits for
  // it to go.
  await waitFor(() => expect(screen.queryByText('Shop By Category')).not.toBeOnTheScreen());
});

// Both spellings of the men's key exist, and each text gets its own. “women’s sale” has no exact
// key and falls back to the one with the plain apostrophe. “Men’s sale” finds none, as case still
// counts.
test.each([
  ["men's sale", '/plain'],
  ['men’s sale', '/typographic'],
  ['women’s sale', '/women'],
  ['Men’s sale', undefined],
])('a redirect goes by the exact text, and then by any apostrophe: %s', (text, link) => {
  const redirects = { 'men’s sale': '/typographic', "men's sale": '/plain', "women's sale": '/women' };
  expect(findRedirect(redirects, text)).toBe(link);
});
