import { keepSentOrder } from '@/commerce/orders/keepSentOrder';
import { changeToken } from '@/commerce/storage/credentials';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { newClient, prepareOrder, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { UnsettledOrderError } from './errors';

const ORDER = /POST .*\/orders/;
const client = newClient();

async function fillBag() {
  await client.fetchCart();
  await client.addToCart(samples.polo.variantId, 2);
  return (await prepareOrder(client)).id;
}

it('finds the newest order of the bag when its answer is lost', async () => {
  await signInAs();
  await client.submitOrder(await fillBag());
  const basketId = await fillBag();
  sandbox().breakRequest(ORDER, 'lose-answer');

  expect((await client.submitOrder(basketId)).orderId).toBe(sandbox().shop.orders[1]?.number);
});

it('finds an order by the number reserved for it', async () => {
  const basketId = await fillBag();
  Object.assign(sandbox().shop.baskets.get(basketId) ?? {}, { reservedOrderNumber: '70009999' });
  sandbox().breakRequest(ORDER, 'lose-answer');
  sandbox().breakRequest(/customers.*orders/, 'drop', { times: Infinity });

  expect((await client.customSubmitOrder(basketId, '70009999')).orderId).toBe('70009999');
});

it('takes the shop’s word for it that an order has failed', async () => {
  const basketId = await fillBag();
  sandbox().breakRequest(ORDER, { status: 500 });

  await expect(client.submitOrder(basketId)).rejects.toThrow('500');
});

it.each<Failure>(['drop', 'not-json', { status: 504 }])(
  'does not call an order failed that may only be slow, and sending it again gives the same one (%j)',
  async (failure) => {
    const basketId = await fillBag();
    sandbox().breakRequest(ORDER, failure);
    await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);

    const { orderId } = await newClient().submitOrder(basketId);
    expect((await client.submitOrder(basketId)).orderId).toBe(orderId);
    expect(sandbox().shop.orders).toHaveLength(1);
  },
);

it('cannot tell while the basket cannot be read', async () => {
  const basketId = await fillBag();
  sandbox().breakRequest(/orders|GET .*baskets/, 'drop', { times: Infinity });

  await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
});

it('does not take yesterday’s order of the same things for that of a basket that is gone', async () => {
  await client.submitOrder(await fillBag());
  for (const order of sandbox().shop.orders) order.placedAt = new Date(Date.now() - 86_400_000);
  const basketId = await fillBag();
  sandbox().shop.baskets.delete(basketId);
  sandbox().breakRequest(ORDER, 'drop');

  await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
});

describe('after the app was quit during an order', () => {
  /** The next launch has a client of its own. */
  const recoverOrder = () => newClient().recoverOrder();

  async function quitDuringOrder() {
    const basketId = await fillBag();
    sandbox().breakRequest(ORDER, 'lose-answer');
    sandbox().breakRequest(/GET .*baskets/, 'drop', { times: 2 });
    await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
  }

  it('finds the order, which a guest’s renewed token may ask for too', async () => {
    await quitDuringOrder();
    await changeToken((session) => session && { ...session, expiresAt: new Date() });

    expect((await recoverOrder())?.orderId).toBe(sandbox().shop.orders[0]?.number);
  });

  it('finds an answered order until its confirmation has shown, and leaves that to the run that has the answer', async () => {
    await client.submitOrder(await fillBag());
    expect(await client.recoverOrder()).toBeUndefined();

    const next = newClient();
    expect((await next.recoverOrder())?.orderId).toBe(sandbox().shop.orders[0]?.number);
    expect(await next.recoverOrder()).toBeUndefined();
    await keepSentOrder(undefined);
    expect(await recoverOrder()).toBeUndefined();
  });

  it('keeps the order from the next shopper', async () => {
    await quitDuringOrder();
    await signInAs();
    expect(await recoverOrder()).toBeUndefined();
  });

  it('finds nothing for an order that was never placed', async () => {
    const basketId = await fillBag();
    sandbox().breakRequest(ORDER, { status: 500 });
    await expect(client.submitOrder(basketId)).rejects.toThrow('500');
    expect(await recoverOrder()).toBeUndefined();
  });
});
