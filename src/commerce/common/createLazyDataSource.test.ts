/*
 * Checks that the mock and commercetools can both be used through the operations that Commerce
 * Cloud has. The mock comes from createCommerceDataSource or, where a test has to prepare its
 * state, from a lazy data source around an instance at hand. The commercetools tests share one
 * server, started before the first of them and stopped after the last, while each test connects
 * anew.
 */
import { createCommerceDataSource } from '@/commerce/dataSource';
import { MockCommerceDataSource } from '@/commerce/mock/MockCommerceDataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { env } from '@/framework/env/env';
import { newYorkAddress as address } from '@/testing/commerce';
import { startCommercetools } from '@/testing/commercetools/startCommercetools';
import { createLazyDataSource } from './createLazyDataSource';

const GLOVES = 'GL210';
const NOT_OFFERED = 'does not offer that';

/**
 * Lists the line prices, then the subtotal, then the promo values, as texts with two decimals; a
 * missing amount stays undefined.
 */
const amountsOf = ({ items, subtotal, promos }: NormalizedCart) =>
  [...items.map(({ price }) => price), subtotal, ...promos.map(({ value }) => value)].map((money) =>
    money?.value.toFixed(2),
  );

describe('the mock', () => {
  let source: CommerceDataSource;
  beforeEach(() => {
    source = createCommerceDataSource({ ...env.app.dataSource, type: 'mock' });
  });

  it('has a bag that Commerce Cloud’s own operations change', async () => {
    await source.addLines([{ productId: GLOVES, quantity: 2 }, { productId: 'CL100' }]);
    const bag = await source.applyPromo('SAVE');
    // Two gloves at 99.99 and one CL100 at 45.50 make 245.48. The promo stands beside the subtotal
    // as a negative amount and is not taken off it.
    expect(amountsOf(bag)).toEqual(['199.98', '45.50', '245.48', '-10.00']);
    expect(bag).toMatchObject({ itemCount: 3, currency: 'USD' });
    expect(await source.checkNonShoppableItems(bag.id)).toEqual(await source.calculateBasket(bag.id));

    expect(amountsOf(await source.updateCartItem(GLOVES, { quantity: 1 }))[0]).toBe('99.99');
    // What the mock cannot do has to be rejected, not silently dropped: here a gift box, then a
    // swap to another product, then a line from a store.
    await expect(source.updateCartItem(GLOVES, { c_hasGiftBox: true })).rejects.toThrow(NOT_OFFERED);
    await expect(source.updateCartItem(GLOVES, { quantity: 1, product_id: 'CL100' })).rejects.toThrow();
    await expect(source.addLines([{ productId: GLOVES, fromStoreId: '1' }])).rejects.toThrow(NOT_OFFERED);
    // Quantity 0 takes the gloves out, which leaves the CL100 line.
    expect((await source.customUpdateCartItemQty(GLOVES, 0)).items).toHaveLength(1);
  });

  it('is asked for a member’s account as Commerce Cloud is', async () => {
    const mock = new MockCommerceDataSource();
    // Wraps the very instance above, so what the test does to mock shows up through member.
    const member = createLazyDataSource('mock', {}, async () => mock);
    await mock.register({ email: 'maya@example.com', firstName: 'Maya', lastName: 'L' }, 'secret');
    await member.addSavedAddress({ ...address, id: 'Home' });
    expect(await member.fetchAccount()).toMatchObject({ firstName: 'Maya', addresses: [{ id: 'Home' }] });
    expect(await member.updatePassword('secret', 'better')).toBe(true);

    await mock.updateOrder({ orderId: '7', status: 'SHIPPED' });
    // Entries of the list have orderId and orderStatus, while the single order below has id and
    // status.
    expect(await member.fetchOrders('0001')).toMatchObject({
      orders: [{ orderId: '7', orderStatus: 'SHIPPED' }],
      numRecords: 1,
    });
    expect(await member.fetchOrder('7', '0001')).toMatchObject({ id: '7', status: 'SHIPPED' });
    await expect(member.forgotPassword('maya@example.com')).rejects.toThrow(NOT_OFFERED);
  });
});

it('loads the code of a data source again after a failure', async () => {
  const create = jest
    .fn()
    .mockRejectedValueOnce(new Error('Cut off'))
    .mockResolvedValue(new MockCommerceDataSource());
  const source = createLazyDataSource('mock', {}, create);
  await expect(source.fetchCart()).rejects.toThrow('Cut off');
  await Promise.all([source.fetchCart(), source.fetchCart()]);
  // One failed load and one that both parallel fetches share make two. A load for each fetch would
  // make three, and a remembered failure would have rejected them.
  expect(create).toHaveBeenCalledTimes(2);
});

describe('commercetools', () => {
  let server: Awaited<ReturnType<typeof startCommercetools>>;
  // The default is read at each call, so server is set by the time a test connects. A different
  // apiHost leaves sign-in on the local server.
  const connect = (apiHost = server.origin) =>
    createCommerceDataSource({
      ...env.app.dataSource,
      type: 'commercetools',
      commercetools: {
        projectKey: 'shop',
        apiHost,
        authHost: server.origin,
        clientId: 'app',
        clientSecret: 'secret',
        scopes: 'manage_project:shop',
      },
    });

  beforeAll(async () => {
    server = await startCommercetools();
  });
  afterAll(() => server.stop());

  it('offers the master variant, and colours and sizes by their names', async () => {
    const source = connect();
    const { products } = await source.fetchProductIndex({ keyword: 'oxford' });
    const { options, variants } = await source.fetchProduct(products[0]?.id ?? '');
    expect(options?.map(({ id, values }) => [id, values.map(({ value }) => value)])).toEqual([
      ['primarysize', ['S', 'M', 'L']],
      ['colorname', ['Navy']],
    ]);
    // every() would pass on an empty list too, but the check above has already shown that there
    // are values.
    expect(options?.flatMap(({ values }) => values).every(({ available }) => available)).toBe(true);
    expect(variants.map(({ optionValues }) => optionValues[0]?.value)).toEqual(['S', 'M', 'L']);
  });

  it('tells what it does not have from what it cannot tell', async () => {
    // The second data source can sign in, but its API host is one where no answer is expected.
    const [source, unreachable] = [connect(), connect('http://127.0.0.1:9')];
    const { products } = await source.fetchProductIndex({ limit: 1 });
    const id = products[0]?.id ?? '';
    // An unknown id is left out of the answer and does not fail the known one.
    expect(await source.fetchProducts([id, 'unknown'])).toMatchObject([{ id }]);
    expect(await Promise.all([source.checkProduct(id), source.checkProduct('unknown')])).toEqual([
      true,
      false,
    ]);
    expect(await source.checkProductIndex('unknown')).toBe(false);

    // Undefined stands for "cannot tell", as distinct from the false for a missing product above.
    // fetchProducts rejects instead, so a failure is not mistaken for an empty result.
    expect(await unreachable.checkProduct(id)).toBeUndefined();
    expect(await unreachable.checkProductIndex('unknown')).toBeUndefined();
    await expect(unreachable.fetchProducts([id])).rejects.toThrow('Network request failed');
  });

  it('keeps the address and the e-mail of a checkout', async () => {
    const source = connect();
    // With useAsBilling, one call sets both the shipping and the billing address.
    await source.setShipmentAddress({ shipmentId: 'me', address, useAsBilling: true });
    const place = { address1: address.address1, city: address.city };
    // The addresses come from the call before, so this answer has to carry them along with the new
    // e-mail.
    expect(await source.setCustomerInfo({ email: 'guest@example.com' })).toMatchObject({
      customerInfo: { email: 'guest@example.com' },
      billingAddress: place,
      shipments: [{ id: 'me', address: place }],
    });
  });
});
