/*
 * Plays through orders whose outcome the app did not learn, against the sandbox's shop. A test
 * fills a bag, arranges how the coming requests go wrong, and then submits the order. The client
 * has to work out from the shop's baskets and orders what became of it: it gives the order,
 * reports it as failed, or calls it unsettled. A record of sent orders outlives the client, so a
 * new client can take up the question later. Breakages must be set up after the bag is filled and
 * before the press they are meant for.
 */
import { forgetSentOrder, getSentOrders } from '@/commerce/orders/sentOrders';
import { changeToken, setEmailPassword } from '@/commerce/storage/credentials';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import { withToken } from '@/commerce/tokens/sessionChanges';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { orderHistory } from '@/sandbox/shop/orders/orderHistory';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { MINUTE, newClient, prepareOrder, quantitiesOf, signInAs, storedToken } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { BagLostError, OrderFailedError, UnsettledOrderError } from './errors';

/**
 * Matches the sending of an order but not the GET requests that look for it afterwards; tests that
 * want those to fail break them separately.
 */
const ORDER = /POST .*\/orders/;
const { member } = shopSamples;
const client = newClient();

/**
 * Every bag gets the same two polos, so the contents alone cannot tell the order of one bag from
 * that of another.
 */
async function fillBag() {
  await client.fetchCart();
  await client.addLines([{ productId: samples.polo.variantId, quantity: 2 }]);
  return (await prepareOrder(client)).id;
}

it('finds the newest order of the bag when its answer is lost', async () => {
  await signInAs();
  await client.submitOrder(await fillBag());
  const basketId = await fillBag();
  sandbox().breakRequest(ORDER, 'lose-answer');

  // The first order was answered and is at index 0. The one whose answer was lost is at index 1,
  // and taking the older one for it would fail here.
  expect((await client.submitOrder(basketId)).orderId).toBe(sandbox().shop.orders[1]?.number);
});

it.each<Failure>(['repeat', { status: 400, body: { fault: { type: 'ValidationException' } } }])(
  'finds the order of a bag that has gone, whatever refuses to order it twice (%j)',
  async (refusal) => {
    const basketId = await fillBag();
    const { shop, breakRequest } = sandbox();
    const second = breakRequest(ORDER, refusal);
    const press = client.submitOrder(basketId);
    await second.reached;
    // With the 400 the press itself orders nothing, so the shop makes the order while the request
    // is under way. The wait before this makes sure that the bag is still there when the press is
    // sent.
    if (refusal !== 'repeat') shop.orderOnWebsite();

    expect((await press).orderId).toBe(shop.orders[0]?.number);
    expect(shop.orders).toHaveLength(1);
  },
);

it('finds an order by the number reserved for it', async () => {
  const basketId = await fillBag();
  Object.assign(sandbox().shop.baskets.get(basketId) ?? {}, { reservedOrderNumber: '70009999' });
  sandbox().breakRequest(ORDER, 'lose-answer');
  // The customer's list of orders stays unreadable throughout, which leaves the reserved number as
  // the way to the order.
  sandbox().breakRequest(/customers.*orders/, 'drop', { times: Infinity });

  expect((await client.customSubmitOrder(basketId, '70009999')).orderId).toBe('70009999');
});

it('finds an order among many others', async () => {
  await signInAs();
  const basketId = await fillBag();
  sandbox().breakRequest(ORDER, 'lose-answer');
  const { shop } = sandbox();
  const [past] = orderHistory(shop, member.id);
  if (!past) throw new Error('The member has no past orders.');
  // Puts sixty failed orders, old-0 to old-59, beside the one that is looked for.
  for (let count = 0; count < 60; count += 1) shop.failedOrders.push({ ...past, number: `old-${count}` });

  expect((await client.submitOrder(basketId)).orderId).toBe(shop.orders[0]?.number);
});

/** Has the gift card that is to pay declined, and gives the way to have it pay after all. */
function spendGiftCard() {
  const giftCard = sandbox().shop.giftCards.get(shopSamples.giftCards.large.number);
  const balance = giftCard?.balance;
  // Refilling relies on minus giving a new amount: the balance read above stays as it was and can
  // be put back.
  Object.assign(giftCard ?? {}, { balance: balance?.minus(5000) });
  return () => Object.assign(giftCard ?? {}, { balance });
}

it('tells an order from the attempt before it that was declined', async () => {
  const basketId = await fillBag();
  const refill = spendGiftCard();
  // This attempt is turned down with an answer, so the first entry in the shop's orders comes from
  // the second press.
  await expect(client.submitOrder(basketId)).rejects.toThrow('400');
  refill();
  await client.setCustomerInfo({ email: 'other@example.com' });
  sandbox().breakRequest(ORDER, 'lose-answer');

  expect((await client.submitOrder(basketId)).orderId).toBe(sandbox().shop.orders[0]?.number);
});

it('counts an order as refused that was declined, but not the next one of the same bag, which may be slow', async () => {
  const basketId = await fillBag();
  const refill = spendGiftCard();
  sandbox().breakRequest(ORDER, 'lose-answer');
  // The card is declined but that answer is lost, so the client has to learn of the failure from
  // the shop. Once it has, no record of the order is left.
  await expect(client.submitOrder(basketId)).rejects.toThrow(OrderFailedError);
  expect(await getSentOrders()).toEqual([]);

  refill();
  await client.setCustomerInfo({ email: 'other@example.com' });
  sandbox().breakRequest(ORDER, 'drop');
  // This request is dropped, and the shop still knows the failed order from before. Taking that
  // one for the answer would report a failure that belongs to the earlier press.
  await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
  expect((await client.submitOrder(basketId)).orderId).toBe(sandbox().shop.orders[0]?.number);
});

it('counts an order as refused that has failed, although its bag has gone', async () => {
  const basketId = await fillBag();
  const { shop, breakRequest } = sandbox();
  breakRequest(ORDER, 'lose-answer');
  const question = breakRequest(/GET .*baskets/, 'stall');
  const press = client.submitOrder(basketId);
  // The order has to fail after it was placed and before the client sees the basket. Holding back
  // the read of the basket gives that moment; without the wait, the failure could come too early.
  await question.reached;
  shop.failOrder();
  question.mend();

  await expect(press).rejects.toThrow(BagLostError);
  expect(await getSentOrders()).toEqual([]);
});

it('counts an order as refused that is answered as failed, and leaves the bag', async () => {
  const basketId = await fillBag();
  // A status of 200 is not enough for success: the body's own status decides.
  sandbox().breakRequest(ORDER, { status: 200, body: { order_no: '70009999', status: 'failed' } });

  await expect(client.submitOrder(basketId)).rejects.toThrow(OrderFailedError);
  expect(await getSentOrders()).toEqual([]);
});

it('takes the shop’s word for it that an order has failed', async () => {
  const basketId = await fillBag();
  // A 500 is passed on as the failure it is, unlike the 504 further down, which leaves the order
  // unsettled.
  sandbox().breakRequest(ORDER, { status: 500 });

  await expect(client.submitOrder(basketId)).rejects.toThrow('500');
});

/**
 * The answer that isConcurrentChange recognises: something else is still changing the basket,
 * which may be the order itself.
 */
const BUSY = { status: 409, body: { fault: { type: 'ConcurrentModificationException' } } };

it.each<Failure>(['drop', 'not-json', { status: 504 }, BUSY])(
  'does not call an order failed that may only be slow, and sending it again gives the same one (%j)',
  async (failure) => {
    const basketId = await fillBag();
    sandbox().breakRequest(ORDER, failure);
    await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);

    // A new client sends the order first and the old one repeats it. Both must get the same
    // number, and the shop must end up with one order, not two or three.
    const { orderId } = await newClient().submitOrder(basketId);
    expect((await client.submitOrder(basketId)).orderId).toBe(orderId);
    expect(sandbox().shop.orders).toHaveLength(1);
  },
);

it('cannot tell while the basket cannot be read', async () => {
  const basketId = await fillBag();
  // Breaks the order itself as well as the later reads, for good, so the client gets no evidence
  // either way.
  sandbox().breakRequest(/orders|GET .*baskets/, 'drop', { times: Infinity });

  await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
});

it('does not take yesterday’s order of the same things for that of a basket that is gone', async () => {
  await client.submitOrder(await fillBag());
  // Moves the earlier order back by 86,400,000 milliseconds, which is one day. Its contents still
  // match the new bag, so its age has to rule it out.
  for (const order of sandbox().shop.orders) order.placedAt = new Date(Date.now() - 86_400_000);
  const basketId = await fillBag();
  sandbox().shop.baskets.delete(basketId);
  sandbox().breakRequest(ORDER, 'drop');

  await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
});

describe('an order whose answers were all lost', () => {
  const orderNumbers = () => sandbox().shop.orders.map(({ number }) => number);

  // The shop gets the order, but the answer and the next two reads of baskets or orders are lost,
  // so the press ends unsettled. Mending afterwards keeps a leftover breakage from hitting the
  // test's own reads.
  async function loseOrder(send: () => Promise<unknown>) {
    sandbox().breakRequest(ORDER, 'lose-answer');
    const outage = sandbox().breakRequest(/GET .*(baskets|orders)/, 'drop', { times: 2 });
    await expect(send()).rejects.toThrow(UnsettledOrderError);
    outage.mend();
  }

  async function loseOrderOfBag() {
    const basketId = await fillBag();
    await loseOrder(() => client.submitOrder(basketId));
    return basketId;
  }

  /** The next launch has a client of its own. */
  const findUnconfirmedOrder = () => newClient().findUnconfirmedOrder(() => true);

  it('is found for its own basket alone, until its confirmation has shown', async () => {
    const basketId = await loseOrderOfBag();
    // Lets the stored token run out, so the order must still be found after the session has
    // expired.
    await changeToken((session) => session && { ...session, expiresAt: new Date() });
    const nextId = await fillBag();

    expect(await client.findOrderOfBag(nextId)).toBeUndefined();
    expect(await client.findOrderOfBag(basketId)).toMatchObject({ basketId, orderId: orderNumbers()[0] });
    expect((await findUnconfirmedOrder())?.basketId).toBe(basketId);
    await forgetSentOrder(basketId);
    expect(await findUnconfirmedOrder()).toBeUndefined();
  });

  it('is told from a later one of the same things', async () => {
    // Two orders with equal contents are open at once. The first bag must lead to the first number
    // and the second bag to the second, in the order in which they were placed.
    const basketIds = [await loseOrderOfBag(), await loseOrderOfBag()];
    const found = await Promise.all(basketIds.map((id) => client.findOrderOfBag(id)));
    expect(found.map((order) => order?.orderId)).toEqual(orderNumbers());
  });

  it('has failed, whatever was ordered since', async () => {
    const basketId = await loseOrderOfBag();
    sandbox().shop.failOrder();
    await client.submitOrder(await fillBag());

    expect(await findUnconfirmedOrder()).toMatchObject({ basketId, status: 'failed' });
    await expect(client.findOrderOfBag(basketId)).rejects.toThrow(BagLostError);
    // The order placed in between has not been forgotten and may turn up here, so the check is
    // merely that the failed one is gone once it has been reported.
    expect((await findUnconfirmedOrder())?.basketId).not.toBe(basketId);
  });

  it('is found although the device’s clock runs ahead', async () => {
    const { now } = Date;
    const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 30 * MINUTE);
    await loseOrderOfBag();
    expect((await findUnconfirmedOrder())?.orderId).toBe(orderNumbers()[0]);
    clock.mockRestore();
  });

  it.each([undefined, '70009999'])(
    'is what the bag has become, however it was changed since, and not a later one (number %s)',
    async (reservedOrderNumber) => {
      const basketId = await fillBag();
      Object.assign(sandbox().shop.baskets.get(basketId) ?? {}, { reservedOrderNumber });
      sandbox().breakRequest(ORDER, 'drop');
      const press = reservedOrderNumber
        ? client.customSubmitOrder(basketId, reservedOrderNumber)
        : client.submitOrder(basketId);
      await expect(press).rejects.toThrow(UnsettledOrderError);
      const { number } = sandbox().shop.orderOnWebsite();
      const next = await client.submitOrder(await fillBag());
      // Settles the later order, so that what is found next has to come from the first press.
      await forgetSentOrder(next.basketId ?? '');

      expect((await findUnconfirmedOrder())?.orderId).toBe(number);
    },
  );

  it('outlasts a later press that is refused, which leaves nothing of its own', async () => {
    const basketId = await fillBag();
    const refuse = async () => {
      sandbox().breakRequest(ORDER, { status: 400, body: { fault: { type: 'ValidationException' } } });
      await expect(client.submitOrder(basketId)).rejects.toThrow('400');
    };
    await refuse();
    const outage = sandbox().breakRequest(/GET .*baskets/, 'drop', { times: 2 });
    // The refused press left no record, so even with the baskets unreadable there is nothing to be
    // unsure about, and the answer is undefined instead of an error.
    expect(await client.findOrderOfBag(basketId)).toBeUndefined();
    outage.mend();

    sandbox().breakRequest(ORDER, 'drop');
    await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
    const sent = await getSentOrders();
    await refuse();
    // The refused press must neither remove the record of the unsettled one before it nor add a
    // record of its own.
    expect(await getSentOrders()).toEqual(sent);
  });

  it('is what the website made of the bag, and not a later press that was declined', async () => {
    const basketId = await fillBag();
    sandbox().breakRequest(ORDER, 'drop');
    await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
    const refill = spendGiftCard();
    // The bag now has a press without an answer and a declined one behind it. The website's order
    // must be matched to the first, and the decline must not close the question.
    await expect(client.submitOrder(basketId)).rejects.toThrow('400');
    refill();

    const { number } = sandbox().shop.orderOnWebsite();
    expect((await findUnconfirmedOrder())?.orderId).toBe(number);
  });

  it('is not the next shopper’s', async () => {
    await loseOrderOfBag();
    await signInAs();
    // The record belongs to the guest who sent the order. Compare signInAsGuest below, where the
    // guest's token goes along to the login and the order can be found.
    expect(await findUnconfirmedOrder()).toBeUndefined();
  });

  describe('of a guest who signs in', () => {
    async function signInAsGuest() {
      const token = await SLASLogin(member.email, member.password, await storedToken());
      // The new token is laid over the earlier session, which stays reachable as the one it
      // inherits. This comes before the bag is fetched, so the new client starts out as the
      // member.
      await changeToken((before) => withToken(before, token));
      await setEmailPassword(member.email, member.password);
      return quantitiesOf(await newClient().fetchCart());
    }

    it('is found, and holds up no bag', async () => {
      const basketId = await loseOrderOfBag();
      sandbox().breakRequest(/GET .*orders/, { status: 503 });
      expect(await signInAsGuest()).toEqual({});
      // A look that fails must not use up the record: this one gives nothing, and the next one
      // finds the order.
      expect(await findUnconfirmedOrder()).toBeUndefined();
      expect(await findUnconfirmedOrder()).toMatchObject({ basketId, orderId: orderNumbers()[0] });

      // Puts the inherited session back in place of the member's, and there the order is no longer
      // reported.
      await changeToken((session) => session?.inherits);
      expect(await findUnconfirmedOrder()).toBeUndefined();
    });

    it('was never placed when the bag comes along', async () => {
      const basketId = await fillBag();
      sandbox().breakRequest(ORDER, 'drop');
      await expect(client.submitOrder(basketId)).rejects.toThrow(UnsettledOrderError);
      // The two polos arrive in the member's bag. A bag that still exists was not ordered, so the
      // record of the dropped press goes.
      expect(await signInAsGuest()).toEqual({ [samples.polo.variantId]: 2 });
      expect(await getSentOrders()).toEqual([]);
    });
  });
});
