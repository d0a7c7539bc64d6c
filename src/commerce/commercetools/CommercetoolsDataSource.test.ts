/*
 * Runs the whole commercetools data source against a local server, from the catalogue through cart
 * and order to the account. An interceptor notes each request in `sent` and can make one fail, so
 * the tests check what went over the wire as well as the records that come back. The server lives
 * for the whole file, while each test gets a new network client and source.
 */
import type { Cart } from '@commercetools/platform-sdk';
import { Decimal } from 'decimal.js';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { HttpError, type RequestConfig } from '@/platform/http/HttpClient';
import { startCommercetools } from '@/testing/commercetools/startCommercetools';
import { CommercetoolsDataSource } from './CommercetoolsDataSource';
import { commercetoolsMiddleware } from './commercetoolsMiddleware';
import * as Normalizers from './normalizers/Normalizers';

const home = {
  firstName: 'Maya',
  lastName: 'Lindqvist',
  address1: '12 West 21st Street',
  address2: 'Apt 4',
  city: 'New York',
  stateCode: 'NY',
  postalCode: '10010',
  countryCode: 'US',
};

/**
 * The parts of an answer that do not matter here, so that a case names only its status and data.
 */
const ANSWER = { url: '', statusText: '', headers: {}, setCookies: [] };

let server: Awaited<ReturnType<typeof startCommercetools>>;
let networkClient: QVNetwork;
let source: CommercetoolsDataSource;
let sent: RequestConfig[];
/** The next request whose address ends so gets no answer. */
let unanswered: string | undefined;
/**
 * What the request chosen by `unanswered` rejects with. Set both together.
 */
let failure: Error;

/**
 * Compares the end of the whole address, so a request with a query string is not found by its
 * path.
 */
const sentTo = (ending: string) => sent.filter(({ url }) => url?.endsWith(ending));

beforeAll(async () => {
  server = await startCommercetools();
});
afterAll(() => server.stop());

beforeEach(() => {
  sent = [];
  // New for each test, so that an interceptor added by one test does not reach the next.
  networkClient = new QVNetwork();
  networkClient.instance.interceptors.request.use((request) => {
    // Noted before it can fail, so an unanswered request counts as sent too.
    sent.push(request);
    if (!unanswered || !request.url?.includes(unanswered)) return request;
    // Cleared before the throw, so just one request fails and a later one goes through.
    unanswered = undefined;
    throw failure;
  });
  source = new CommercetoolsDataSource({
    projectKey: 'shop',
    apiHost: server.origin,
    authHost: server.origin,
    clientId: 'app',
    clientSecret: 'secret',
    scopes: 'manage_project:shop',
    variantOptions: 'size , color',
    networkClient,
    middleware: commercetoolsMiddleware(false),
  });
});

/**
 * Looks the product up by its handle, so that no test depends on the id the server gives it.
 */
async function findOxford() {
  const { products } = await source.fetchProductIndex({});
  return source.fetchProduct(products.find(({ handle }) => handle === 'oxford')?.id ?? '');
}

it('reads categories, searches, and gives a product with its variants', async () => {
  const root = await source.fetchCategory('root');
  expect(root).toMatchObject({ id: 'root', title: 'Top Categories', categories: [{ title: 'Shirts' }] });

  // Requests count pages from 0: page 21 with a limit of 1 gives the offset 21, which is the last
  // of 22 products. Hence there is no next page.
  const page = await source.search('shirt', { limit: 1, page: 21 });
  expect(page).toMatchObject({ total: 22, keyword: 'shirt', products: [{}], hasNextPage: false });
  expect(sent.at(-1)?.url).toContain('text.en-US=shirt&limit=1&offset=21&priceCurrency=USD&priceCountry=US');

  const oxford = await findOxford();
  expect(oxford).toMatchObject({ title: 'Oxford Shirt', available: true, inventory: { stock: 100 } });
  expect(oxford.price?.value.toFixed(2)).toBe('19.90');
  expect(oxford.options).toEqual([
    { id: 'size', name: 'size', values: ['S', 'M', 'L'].map((size) => ({ name: size, value: size })) },
    { id: 'color', name: 'color', values: [{ name: 'Navy', value: 'navy' }] },
  ]);
  // The options above list the size S as well, though the variants given here are only M and L.
  expect(oxford.variants.map(({ id, optionValues }) => [id, optionValues[0]?.value])).toEqual([
    ['2', 'M'],
    ['3', 'L'],
  ]);
  expect((await source.fetchProductRecommendations(oxford.id))[0]).toMatchObject({ title: 'Linen Shirt' });
  // All the reads above went out with one client token, requested once.
  expect(sentTo('/oauth/token')).toHaveLength(1);
});

it('pages a listing that names no page size by the platform’s own', async () => {
  const first = await source.fetchProductIndex({});
  expect(first).toMatchObject({ page: 1, limit: 20, total: 22, hasNextPage: true });
  // A listing reports its page counted from 1, while requests count from `firstPage`. Adding the
  // number just read therefore asks for the page after it.
  const second = await source.fetchProductIndex({ page: source.firstPage + first.page });
  expect(second).toMatchObject({ page: 2, hasNextPage: false });
  // 20 and 2 products with 22 different ids: the pages neither overlap nor leave a gap.
  expect(new Set([...first.products, ...second.products].map(({ id }) => id)).size).toBe(22);
});

it('keeps an id from changing a filter', async () => {
  // Whether the platform finds anything for such ids is beside the point, so a failure is ignored.
  // Only the address sent is checked.
  await source.fetchProductIndex({ categoryId: 'a"),x', productIds: ['b\\'] }).catch(() => undefined);
  const filters = new URL(sent.at(-1)?.url ?? '').searchParams.getAll('filter');
  // The quote and the backslash are escaped, so each id remains one string inside its filter and
  // cannot close it early.
  expect(filters).toEqual(['categories.id:subtree("a\\"),x")', 'id:"b\\\\"']);
});

it('takes a guest’s cart to an order, right to the cent', async () => {
  const oxford = await findOxford();
  await source.addToCart('3', 1, oxford);
  const { id: cartId, items } = await source.addToCart('2', 1, oxford);
  // The quantity 0 removes the line, here the one for variant 3, which was added first. The other
  // line's id from the same answer still holds afterwards.
  await source.updateCartItemQty(items[0]?.itemId ?? '', 0);
  const cart = await source.updateCartItemQty(items[1]?.itemId ?? '', 3);
  expect(cart.items).toMatchObject([{ title: 'Oxford Shirt', quantity: 3, variants: [{ id: '2' }] }]);
  // 3 × 19.90.
  expect(cart.total?.value.toFixed(2)).toBe('59.70');

  await source.setCustomerInfo({ email: 'guest@example.com' });
  await source.setShipmentAddress({ address: home, useAsBilling: true });
  const { defaultMethodId: methodId, shippingMethods } = await source.fetchShippingMethods(cartId);
  expect(shippingMethods).toMatchObject([{ shippingPromotions: [{ calloutMessage: 'Free above 150.5' }] }]);
  const { shipping, total } = await source.setShipmentMethod({ cartId, methodId });
  // 59.70 for the goods, 7.90 for shipping and 6.76 tax, which is checked on the order below, make
  // 74.36.
  expect([shipping, total].map((money) => money?.value.toFixed(2))).toEqual(['7.90', '74.36']);

  // 1.15 × 100 is 114.99999999999999 in floating point.
  const payment = await source.addPayment(cartId, {
    amount: { value: new Decimal('1.15'), currencyCode: 'USD' },
  });
  expect(payment.amount?.value.toString()).toBe('1.15');
  expect((await source.updatePayment(cartId, payment.id, { amount: total })).amount).toEqual(total);

  const order = await source.submitOrder();
  // The billing address was never set by itself. It comes from `useAsBilling` in the shipment
  // step.
  expect(order).toMatchObject({ customerName: 'Maya Lindqvist', billingAddress: home, orderTotal: total });
  expect(order.orderTax?.value.toFixed(2)).toBe('6.76');
  expect(await source.fetchOrders()).toEqual([order]);
  // One anonymous token served every step. A second one would have meant another guest, without
  // this cart.
  expect(sentTo('/anonymous/token')).toHaveLength(1);
});

// Neither answer proves that the shopper has no cart. Making a new one on such a failure would
// leave them without the lines of the first.
it.each([
  ['there is no answer', new TypeError('Network request failed')],
  ['a gateway knows no such page', new HttpError({ ...ANSWER, status: 404, data: '<html>' }, {})],
])('makes no second cart when the first cannot be read, as %s', async (_, reason) => {
  const { id } = await source.fetchCart();
  // Emptied because the first call may itself have created the cart, which must not count below.
  sent = [];
  unanswered = '/me/active-cart';
  failure = reason;
  // `toBe` asks for the very same error object, so the failure has to arrive unwrapped.
  await expect(source.fetchCart()).rejects.toBe(reason);
  expect(sentTo('/me/carts')).toEqual([]);
  expect((await source.fetchCart()).id).toBe(id);
});

it('takes no answer of a proxy for a category', async () => {
  const [shirts] = (await source.fetchCategory('root')).categories;
  // Added only after the root was read. The status stays a success and just the body changes, so
  // it is the missing document that has to be noticed.
  networkClient.instance.interceptors.response.use((answer) =>
    answer.url.endsWith(`/categories/${shirts?.id}`) ? { ...answer, data: { error: 'Blocked' } } : answer,
  );
  await expect(source.fetchCategory(shirts?.id)).rejects.toThrow('no document');
});

it('signs a customer up and in, and keeps their addresses', async () => {
  const email = 'maya@example.com';
  await source.register({ email, firstName: 'Maya', addresses: [home] }, 'Secret#1');
  await expect(source.login(email, 'wrong')).rejects.toThrow();
  const { token } = await source.login(email, 'Secret#1');

  const added = await source.addSavedAddress({ ...home, city: 'Albany' });
  // The request went out with the member's token from the sign-in just before.
  expect(sent.at(-1)?.headers?.authorization).toBe(`Bearer ${token.access_token}`);
  await source.editSavedAddress({ ...added, address2: 'Floor 2' });
  // The address given at sign-up is the preferred one, and adding another does not change that.
  expect(await source.fetchSavedAddresses()).toMatchObject([
    { ...home, preferred: true },
    { city: 'Albany', address2: 'Floor 2', preferred: false },
  ]);
  await source.deleteSavedAddress(added.id ?? '');
  expect(await source.updateAccount({ lastName: 'Berg', birthday: new Date('1990-03-04') })).toMatchObject({
    lastName: 'Berg',
    birthday: new Date('1990-03-04'),
    addresses: [home],
  });

  await source.logout();
  await source.fetchCart();
  // The sign-up and the sign-in needed no guest token. The cart fetched after the sign-out did,
  // since the member's token is gone by then.
  expect(sentTo('/anonymous/token')).toHaveLength(1);
});

it('renews an expired token once, and stays the same shopper', async () => {
  await source.fetchCart();
  // The clock stands still at 30 days ahead, which is past the token's expiry.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 30 * 24 * 3_600_000);
  // Both calls find the token expired at the same moment and have to share one renewal.
  await Promise.all([source.fetchCart(), source.fetchCart()]);
  now.mockRestore();
  expect(sent.filter(({ data }) => String(data).includes('grant_type=refresh_token'))).toHaveLength(1);
  // The only anonymous token is that of the first fetch: the renewal kept the guest instead of
  // making a new one.
  expect(sentTo('/anonymous/token')).toHaveLength(1);
});

// The operations are functions because the table is built before `beforeEach` has set `source`.
it.each<[string, () => Promise<unknown>]>([
  ['Product is required', () => source.addToCart('2')],
  ['An error occurred while adding an item to cart', () => source.addToCart('2', 1, { id: 'unknown' })],
  ['There was an issue adding the promo code', () => source.applyPromo('UNKNOWN')],
  ['An Error has occurred fetching your order', () => source.fetchOrder('unknown')],
  ['No payment updates provided', () => source.updatePayment('cart', 'payment', {})],
  ['TODO', () => source.searchSuggestion()],
])('fails with "%s"', (text, operation) => expect(operation()).rejects.toThrow(text));

it('fails to remove a promo code when the answer is a success without a cart', async () => {
  await source.fetchCart();
  // Tied to the last request's method, so that reading the cart still works and only the answer to
  // the change is emptied. With status 204 nothing rejects by itself: it is the missing document
  // that makes the removal fail.
  networkClient.instance.interceptors.response.use((answer) =>
    sent.at(-1)?.method === 'POST' ? { ...answer, status: 204, data: '' } : answer,
  );
  await expect(source.removePromo('code')).rejects.toThrow('An error has occurred removing the promo');
});

// A given `isOnStock` decides alone, even against a quantity of 3. Without it the quantity
// decides, and with neither the line is not orderable.
it.each([
  [{ isOnStock: true }, true],
  [{ isOnStock: false, availableQuantity: 3 }, false],
  [{ availableQuantity: 3 }, true],
  [{}, false],
])('a line with the availability %j is orderable: %s', async (availability, orderable) => {
  await source.addToCart('2', 1, await findOxford());
  // Takes the platform's raw cart and replaces only the availability, so the cases reach the
  // normalizer directly without the server having to hold such stock.
  const answer = await source.shopper.get<Cart>('/me/active-cart');
  const lineItems = answer.lineItems.map((line) => ({
    ...line,
    variant: { ...line.variant, availability: { id: 'stock', version: 1, ...availability } },
  }));
  expect(Normalizers.cart(source, { ...answer, lineItems }).items[0]).toMatchObject({
    inventory: { orderable },
  });
});
