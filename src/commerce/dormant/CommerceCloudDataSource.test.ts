/*
 * Runs the plain shop client against the sandbox and checks the requests that it sends as much as
 * the records it gives. Each test starts with a new client that has signed in, because the
 * customer paths need the member's id. Operations that the sandbox does not serve get a stock
 * answer, and for these only the last request is compared.
 */
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { env } from '@/framework/env/env';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newYorkAddress, requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { CommerceCloudDataSource } from './CommerceCloudDataSource';

const { member } = shopSamples;
const card = {
  paymentMethodId: 'CREDIT_CARD',
  amount: makeCurrency({ value: 5 }),
  encryptedSecurityCode: 'x',
};
/**
 * What `card` has to look like in a request. The encrypted security code is not among the standard
 * members.
 */
const cardBody = { amount: 5, payment_method_id: 'CREDIT_CARD' };

let client: CommerceCloudDataSource;

beforeEach(async () => {
  // A sign-in arms a timer for the token's expiry, which must not outlive the test.
  jest.useFakeTimers({ advanceTimers: true });
  // The `undefined` comes after the spread, so it takes the place of the configured network
  // client.
  client = new CommerceCloudDataSource({ ...env.app.dataSource.apiConfig, networkClient: undefined });
  await client.login(member.email, member.password);
});

afterEach(() => jest.useRealTimers());

it('lists orderable products 24 to a page, and reads one of them', async () => {
  const index = await client.fetchProductIndex({ categoryId: sampleCategories.of120, page: 2 });
  expect([index.page, index.products.length]).toEqual([2, 24]);
  // The listing is searched once, and its 24 products are then read separately.
  expect(requestsTo('/product_search?orderable_only=true&')).toHaveLength(1);

  expect((await client.fetchProduct(samples.polo.id)).title).toBe(samples.polo.name);
  expect(sandbox().requests.at(-1)?.url).toMatch(
    /\?expand=availability,promotions,options,images,prices,variations,set_products$/,
  );
});

it('sends addresses without the retailer’s members', async () => {
  // The e-mail address is there to be left out: it must not reach the sandbox as
  // `c_shippingEmailAddress`.
  const address = { ...newYorkAddress, id: 'Home', emailAddress: 'shopper@example.com' };
  await client.addToCart(samples.polo.variantId);

  const { shipments } = await client.setShipmentAddress({ shipmentId: 'me', address });
  expect(shipments[0]?.address).toMatchObject(newYorkAddress);
  // The client sends a POST, and this header makes it count as a PUT.
  expect(requestsTo('/shipping_address')[0]?.headers['x-dw-http-method-override']).toBe('PUT');
  expect(await client.editSavedAddress({ ...address, city: 'Albany' })).toMatchObject({ city: 'Albany' });
  expect(sandbox().requests.filter(({ body }) => body.includes('c_shippingEmailAddress'))).toEqual([]);
});

// The sandbox serves only what the app calls, so these requests are given a stock answer.
it.each<[string, unknown, () => Promise<unknown>]>([
  ['POST /baskets/b/payment_instruments', cardBody, () => client.addPayment('unused', card)],
  ['PATCH /baskets/b/payment_instruments/p%2F1', cardBody, () => client.updatePayment('unused', 'p/1', card)],
  ['GET /baskets/x/payment_methods', '', () => client.fetchPaymentMethods('x')],
  ['GET /baskets/x/shipments/me/shipping_methods', '', () => client.fetchShippingMethods('x', 'me')],
  [
    'PUT /baskets/b/shipments/me/shipping_method',
    { id: 'Express' },
    () => client.setShipmentMethod({ shipmentId: 'me', methodId: 'Express' }),
  ],
  [
    'PATCH /baskets/b/shipments/me',
    { gift: true, gift_message: 'Hi', shipment_id: 'me' },
    () => client.updateGiftOptions({ shipmentId: 'me', gift: true, giftMessage: 'Hi' }),
  ],
  [
    'POST /baskets/b/payment_instruments?skip_authorization=true&locale=en-US',
    { amount: 5 },
    () => client.addGiftCard('b', { amount: 5 }),
  ],
  ['DELETE /baskets/b', '', () => client.destroyCart()],
  ['GET /orders/7', '', () => client.fetchOrder('7')],
  [
    'PATCH /orders/7',
    { status: 'cancelled' },
    () => client.updateOrder({ orderId: '7', status: 'cancelled' }),
  ],
  ['PATCH /orders/7/payment_instruments/p', cardBody, () => client.updateOrderPayment('7', 'p', card)],
  [`PATCH /customers/${member.id}`, { first_name: 'May' }, () => client.updateAccount({ firstName: 'May' })],
  ['GET /content/(a,b%20c)?locale=fr', '', () => client.fetchContentResources(['a', 'b c'], 'fr')],
  ['GET /products/1/recommendations', '', () => client.fetchProductRecommendations('1')],
])('sends %s', async (line, sent, operation) => {
  const basket = { basket_id: 'b' };
  // The body passes both for a basket and for a list of baskets. It is given twice because some
  // operations read the bag before they send their own request, as `destroyCart` does to learn the
  // id.
  sandbox().breakRequest('/v20_10/', { status: 200, body: { ...basket, baskets: [basket] } }, { times: 2 });
  await operation();

  // The operation's own request is the last one, whatever was read before it.
  const { method, url = '', body } = sandbox().requests.at(-1) ?? {};
  // An empty body stays empty text, as it cannot be parsed. The ids in the expected lines also
  // show the encoding: 'p/1' becomes 'p%2F1', while the comma between two content ids stays.
  expect([`${method} ${url.split('v20_10')[1]}`, body && JSON.parse(body)]).toEqual([line, sent]);
});

// No list is fine when the total is 0, but a total of 3 without one is rejected. So is a 202, even
// with a total of 0. The reason is the answer itself, hence its `status`.
it.each([
  [200, { total: 1, data: [{ order_no: '7' }] }, { value: [{ orderId: '7', currency: 'USD' }] }],
  [200, { total: 0 }, { value: [] }],
  [200, { total: 3 }, { reason: { status: 200 } }],
  [202, { total: 0 }, { reason: { status: 202 } }],
])('reads the orders of an answer %d %j as %j', async (status, body, outcome) => {
  sandbox().breakRequest(`GET /qmdapi/dw/shop/v20_10/customers/${member.id}/orders`, { status, body });
  // With `allSettled`, a value and a rejection can be compared in the same way.
  expect(await Promise.allSettled([client.fetchOrders()])).toMatchObject([outcome]);
});
