/*
 * Runs the mock data source through its own operations and checks results, amounts and error
 * messages against the fixtures. The tests share one `source` variable, filled anew before each of
 * them, so cart, orders and members start empty and no test depends on another. The first test
 * instead asks the factory for a source by type. Most cart and account tests are sequences in
 * which a later call relies on the state left by an earlier one.
 */
import { createCommerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { ProductQuery } from '@/commerce/records/listing';
import { env } from '@/framework/env/env';
import { newYorkAddress as address, quantitiesOf } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { MockCommerceDataSource } from './MockCommerceDataSource';

const GLOVES = 'GL210';
const TIE = '41000650';
/**
 * The full number is needed twice below: an order must not contain it, and a saved card must keep
 * its last four digits, 1111.
 */
const card = { paymentMethodId: 'VISA', paymentCard: { number: '4111111111111111', securityCode: '737' } };

let source: MockCommerceDataSource;
beforeEach(() => {
  source = new MockCommerceDataSource();
});

/**
 * With no `limit` in the query the whole filtered list comes back as one page, so these ids are
 * complete and in listing order.
 */
const idsOf = async (query: ProductQuery) =>
  (await source.fetchProductIndex(query)).products.map(({ id }) => id);

/**
 * Amounts are compared as decimal strings, which shows every digit. An amount the cart does not
 * have yet stays undefined.
 */
const amountsOf = ({ subtotal, shipping, tax, total }: NormalizedCart) =>
  [subtotal, shipping, tax, total].map((amount) => amount?.value.toString());

it('stands in for an unknown type of backend, sends nothing, and refuses what it does not offer', async () => {
  // Shadows the shared `source` for this test only.
  const source = createCommerceDataSource({ ...env.app.dataSource, type: 'mock' });
  expect(isDataSource(source)).toBe(false);
  // Awaiting must hand back the source itself. An object with a callable `then` would be taken for
  // a promise and never arrive here as a source.
  expect((await Promise.resolve(source)).minRefinements).toBe(0);
  expect((await source.fetchProduct(GLOVES)).title).toBe('Leather Gloves');
  await expect(source.getStores({})).rejects.toThrow('this shop does not offer that');
  expect(sandbox().requests).toEqual([]);
});

describe('catalogue', () => {
  it('pages, and refines by brand', async () => {
    // Page 3 of 24 products at 10 a page covers positions 20 to 29, of which 4 exist. As 3 * 10 is
    // not below 24, there is no next page.
    const last = await source.fetchProductIndex({ categoryId: 'electronics', limit: 10, page: 3 });
    expect([last.products.length, last.total, last.hasNextPage]).toEqual([4, 24, false]);
    expect(last.refinements?.[0]?.values.map(({ count }) => count)).toEqual([5, 5, 8, 5, 1]);
    // Values within one refinement widen the result: a product of either brand matches.
    expect(await idsOf({ refinements: { brand: ['Arvelle', 'Esterlin'] } })).toHaveLength(6);
    expect(new Set(await idsOf({ categoryId: 'mens-accessories' })).size).toBe(40);
  });

  it("sorts without changing the fixture's order", async () => {
    // The order is read before and after the sorted queries, since an in-place sort or reverse of
    // the fixture would show up in the second reading.
    const plain = await idsOf({});
    expect((await idsOf({ sortBy: 'price-desc' }))[0]).toBe('arvelle-studio-1');
    // No comparison is known for `other`, so only the direction counts and the catalogue order is
    // reversed.
    expect(await idsOf({ sortBy: 'other-desc' })).toEqual([...plain].reverse());
    expect(await idsOf({})).toEqual(plain);
    // `productIds` selects products but does not order them: the gloves come first although the
    // tie was asked for first.
    expect(await idsOf({ productIds: [TIE, GLOVES] })).toEqual([GLOVES, TIE]);
  });

  it('minds case in a search but not in suggestions', async () => {
    expect((await source.search('cufflinks')).total).toBe(0);
    expect((await source.search('Cufflinks')).total).toBe(1);
    expect(await source.searchSuggestion('CUFF')).toMatchObject({
      brandSuggestions: { brands: [] },
      productSuggestions: { products: [{ productId: 'CL100' }] },
    });
  });

  it('finds categories at any depth', async () => {
    // An empty id and the root's own id both give the root. The third category has to be found
    // further down the tree.
    const found = await Promise.all(['', 'root', 'mens-accessories'].map((id) => source.fetchCategory(id)));
    expect(found.map(({ id }) => id)).toEqual(['root', 'root', 'mens-accessories']);
  });

  // The two draws stand near the ends of what `Math.random` can return, where a wrong start would
  // give fewer than two products.
  it.each([0, 0.999])('recommends two other products when it draws %d', async (draw) => {
    await source.fetchCategory();
    const random = jest.spyOn(Math, 'random').mockReturnValue(draw);
    const recommended = await source.fetchProductRecommendations('CL100');
    // Restored before the expectation, so a failed check does not leave the stub in place for
    // later tests.
    random.mockRestore();
    expect(recommended.filter(({ id }) => id !== 'CL100')).toHaveLength(2);
  });
});

describe('cart', () => {
  it('applies changes in the order of the calls, even while it is still loading', async () => {
    // The calls are not awaited one by one. Each method changes the cart before its first await,
    // so the changes land in call order. A quantity of 0 counts as 1 when adding, so the gloves
    // end at 1 + 2 = 3.
    const [, , , cart] = await Promise.all([
      source.addToCart(GLOVES, 0),
      source.updateCartItemQty(TIE, 5),
      source.addToCart(GLOVES, 2),
      source.fetchCart(),
    ]);
    expect(cart.items.map(({ itemId, quantity }) => `${itemId}x${quantity}`)).toEqual([
      'GL210x3',
      '41000650x5',
    ]);
    expect(quantitiesOf(await source.updateCartItemQty(GLOVES, 0))).toEqual({ [TIE]: 5 });
  });

  it('works out exact amounts, and a total only once there is a shipment', async () => {
    // Tax is 7% of 99.99, which is 6.9993 and is not rounded. Without a shipment, shipping and
    // total stay undefined.
    expect(amountsOf(await source.addToCart(GLOVES))).toEqual(['99.99', undefined, '6.9993', undefined]);
    const shipped = await source.setBillingAddress({ address, useAsShipping: true });
    expect(amountsOf(shipped)).toEqual(['99.99', '0.99', '6.9993', '107.9793']);
    // The promo takes 10.00 off before tax: 89.99 * 0.07 = 6.2993, and 89.99 + 0.99 + 6.2993 =
    // 97.2793. The subtotal still shows the full price.
    expect(amountsOf(await source.applyPromo('SAVE'))).toEqual(['99.99', '0.99', '6.2993', '97.2793']);

    await expect(source.applyPromo('SAVE')).rejects.toThrow('Promo already applied');
    // A promo is applied by its code but removed by its id, so `SAVE` removes nothing and `save`
    // does.
    expect((await source.removePromo('SAVE')).promos).toHaveLength(1);
    expect((await source.removePromo('save')).promos).toEqual([]);

    await source.setShipmentMethod({ methodId: 'two-day' });
    // Setting the address again keeps the method chosen before, hence 10.99 and not the default
    // 0.99.
    expect(amountsOf(await source.setShipmentAddress({ shipmentId: 'me', address }))[1]).toBe('10.99');
  });

  it('places an order, which empties the cart and can be read back', async () => {
    await source.addToCart(GLOVES);
    await source.setCustomerInfo({ email: 'maya@example.com' });
    await source.setShipmentAddress({ shipmentId: 'me', address });
    await source.updatePayment('my-cart', 'any', card);
    // The pattern ties the billing message to the heading and to the end of the text, so nothing
    // else may be reported as missing.
    await expect(source.submitOrder()).rejects.toThrow(/order\.\nYou must specify a billing address$/);

    await source.setBillingAddress({ address });
    const order = await source.submitOrder();
    expect(order).toMatchObject({ customerName: 'test test', status: 'SHIPPED', paymentStatus: 'PAID' });
    expect(order.payments[0]?.amount).toEqual(order.orderTotal);
    expect(JSON.stringify(order)).not.toContain(card.paymentCard.number);
    expect(await source.fetchCart()).toMatchObject({ id: 'my-cart', items: [], shipments: [] });

    await source.updateOrder({ orderId: order.orderId, status: 'CANCELLED' });
    expect(await source.fetchOrders()).toMatchObject([{ orderId: order.orderId, status: 'CANCELLED' }]);
  });
});

// The calls are wrapped in functions because `source` is still unset when this table is built. The
// last row expects five complaints, one a line, for an untouched cart.
it.each<[message: string | RegExp, call: () => Promise<unknown>]>([
  ['Not implemented yet', () => source.fetchProducts([GLOVES])],
  ["No product with ID 'x found", () => source.fetchProduct('x')],
  ['Could not find category x', () => source.fetchCategory('x')],
  ['products of category root', () => source.fetchProductIndex({ categoryId: 'root' })],
  ['x is not a valid product', () => source.addToCart('x')],
  ['Address is required', () => source.setBillingAddress({})],
  ['must set a shipping address', () => source.setShipmentMethod({ methodId: 'ground' })],
  ['Invalid promo code', () => source.applyPromo('valid')],
  ['Invalid promo code', () => source.applyPromo('INVALID')],
  ['Order ID not found', () => source.updateOrderPayment('x', 'any', card)],
  [/^Unable to submit order\.(\n.+){5}$/, () => source.submitOrder()],
])('fails with %s', (message, call) => expect(call()).rejects.toThrow(message));

it("keeps a member's addresses, cards and wishlist behind the password", async () => {
  const email = 'maya@example.com';
  await source.register({ email, firstName: 'Maya', lastName: 'L' }, 'secret');
  await source.addSavedAddress({ ...address, id: 'Home' });
  // `oldId` picks the entry and `id` renames it. Fields left out, such as the city, must survive
  // the edit.
  await source.editSavedAddress({ oldId: 'Home', id: 'Flat' });
  await source.addSavedPayment(card);
  await source.addItemToProductList('my-wishlist', { product_id: TIE, type: 'product' });

  // Signing out forgets only who is signed in. The member's data must still be there after the
  // next login.
  await source.logout();
  await expect(source.login(email, 'wrong')).rejects.toThrow('Invalid');
  await expect(source.fetchAccount()).rejects.toThrow('No member');

  await source.login(email, 'secret');
  expect(await source.fetchSavedAddresses()).toMatchObject([{ id: 'Flat', city: 'New York' }]);
  expect(await source.fetchSavedPayments()).toMatchObject([{ paymentCard: { numberLastDigits: '1111' } }]);
  expect(await source.fetchProductLists()).toMatchObject([{ items: [{ productId: TIE }] }]);
});
