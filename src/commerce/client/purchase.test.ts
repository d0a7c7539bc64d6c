/*
 * Follows the bag from the first added line to the placed order, through the commerce client and
 * against the sandbox shop. Tests change the shop directly, for instance its stock or its baskets,
 * or break chosen requests, and then compare the cart the client returns with the quantities
 * expected. A second client stands for an app start with nothing read yet, while the shared one
 * keeps what it has learnt within a test.
 */
import { getCartItemDetails } from '@/commerce/cart/lineDetails';
import { findLineProduct } from '@/commerce/cart/lines';
import { pickUpShipment } from '@/commerce/cart/pickup';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import type { CartItem } from '@/commerce/records/cart';
import { removeToken, setToken } from '@/commerce/storage/credentials';
import { mergeGuestCart } from '@/commerce/tokens/mergeGuestCart';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import type { CommerceDataSource } from '@/commerce/types';
import type { BasketsResult } from '@/commerce/wire/basket';
import {
  CART_GIFT_BOX_ID,
  CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR,
} from '@/foundation/constants/commerce';
import { endSession } from '@/framework/session/session';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import {
  DAY,
  expireTokenIn,
  newClient,
  prepareOrder,
  quantitiesOf,
  requestsTo,
  signInAs,
  storedToken,
} from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';

const { member } = shopSamples;
const polo = samples.polo.variantId;
const cap = samples.singleVariant.variantId;

let client: CommerceDataSource;

// A new client forgets the cart and products of the test before, and the empty reporter drops a
// callback that a test may have set.
beforeEach(() => {
  client = newClient();
  setCommerceReporter({});
});

it('takes a guest from a search to an order in the member’s history', async () => {
  // The member already has one polo, so the merge below has to add quantities and not just copy
  // lines.
  sandbox().shop.putInBasket(member.id, polo, 1);

  const { products } = await client.fetchProductIndex({ keyword: 'everyday cotton polo' });
  expect(products.map(({ id }) => id)).toContain(samples.polo.id);
  await client.addLines([{ productId: polo, quantity: 2 }]);
  const guestCart = await client.addLines([{ productId: samples.promoted.variantId }]);

  expect(guestCart.itemCount).toBe(3);
  // The guest's token is still the stored one during the login and the merge. Storing the member's
  // token comes last, and from then on the cart read is the member's.
  const signedIn = await SLASLogin(member.email, member.password, await storedToken());
  await mergeGuestCart(signedIn);
  await setToken(signedIn);
  // One polo from the member and two from the guest make 3; the promoted product came from the
  // guest alone.
  expect(quantitiesOf(await client.fetchCart())).toEqual({ [polo]: 3, [samples.promoted.variantId]: 1 });

  const cart = await prepareOrder(client);
  const order = await client.submitOrder(cart.id);
  // 3 x $110 and $200 less 25%, shipped free, with New York's 8.875%.
  expect([order.subtotal, order.shipping, order.total].map(({ value }) => value.toFixed(2))).toEqual([
    '480.00',
    '0.00',
    '522.60',
  ]);
  // The discount is the amount taken off, not the reduced price: 25% of $200 is 50, and the polo
  // has none.
  expect(order.productItems.map(({ discountPrice }) => discountPrice?.value.toNumber())).toEqual([
    undefined,
    50,
  ]);

  const { customerNumber } = await client.fetchAccount();
  const { orders } = await client.fetchOrders(customerNumber);
  expect(orders[0]).toMatchObject({ orderId: order.orderId, selectedOrder: { id: order.orderId } });
  // The order has used up the basket, so the next read finds no lines.
  expect((await client.fetchCart()).items).toEqual([]);
});

it('tells that an e-gift card comes before the parcel that was ordered with it', async () => {
  const card = {
    productId: samples.virtualGiftCard.variantId,
    customProperties: { c_isVGC: true, c_gcPrice: 50 },
  };
  await client.addLines([{ productId: polo }, card]);
  const { productItems } = await client.submitOrder((await prepareOrder(client)).id);
  // The order's lines come in the order they were added, the polo first and the card second.
  const [parcelDay = 0, cardDay = 0] = productItems.map((line) => Date.parse(line.c_dateEDDFilled ?? ''));
  expect(parcelDay).toBeGreaterThan(cardDay);
});

it('keeps one shopper’s basket and orders from another', async () => {
  await signInAs();
  const { id } = await client.addLines([{ productId: polo }]);
  const { customerNumber } = await client.fetchAccount();
  // Taken while the member is signed in, to have a real order number to ask for as someone else.
  const [order] = (await client.fetchOrders(customerNumber)).orders;

  // The token is removed and the session started anew, so the employee does not carry on with the
  // member's state.
  await removeToken();
  await signInAs(shopSamples.employee);
  await client.initSession();

  // A basket asked for by its id is reported as not found, whereas the path under another
  // customer's id is forbidden.
  await expect(client.authRequest('GET', `/baskets/${id}`)).rejects.toMatchObject({
    response: { status: 404 },
  });
  await expect(client.authRequest('GET', `/customers/${member.id}/baskets`)).rejects.toMatchObject({
    response: { status: 403 },
  });
  // The two order reads do not reject for a foreign customer number: the list is empty and the
  // single order has the status Error.
  expect((await client.fetchOrders(customerNumber)).orders).toEqual([]);
  expect(await client.fetchOrder(order?.orderId ?? '', customerNumber)).toMatchObject({ status: 'Error' });
});

describe('reading the cart', () => {
  it('reads no product twice', async () => {
    const { items, freeShipping } = await client.addLines([{ productId: polo }]);
    expect(items).toMatchObject([{ productId: polo, available: true }]);
    expect(freeShipping).toMatchObject({ isFree: false, value: 40 });

    const requestCount = sandbox().requests.length;
    await client.updateCartItem(items[0]?.itemId ?? '', { quantity: 2 });
    // The one extra request is the update itself. The product was read when the line was added and
    // is not fetched again.
    expect(sandbox().requests).toHaveLength(requestCount + 1);
  });

  it('recovers from a failed read, and knows the withdrawn products', async () => {
    await client.addLines([{ productId: polo }]);
    await client.addLines([{ productId: cap }]);
    sandbox().shop.stock.withdraw(cap);
    // The sandbox matches method and address together, so this breaks the reading of the basket
    // list and leaves other basket calls alone. One failure is followed by a second try that
    // succeeds.
    sandbox().breakRequest(/GET .*\/baskets$/, { status: 500 }, { times: 1 });

    expect((await client.fetchCart()).items).toMatchObject([{ isWithdrawn: false }, { isWithdrawn: true }]);
  });

  it('recovers the basket with the lines, not an empty one beside it', async () => {
    const { id } = await client.addLines([{ productId: polo }]);
    const { baskets } = sandbox().shop;
    const basket = baskets.get(id);
    // Puts an empty copy of the basket beside the real one, so the client has two to choose from.
    if (basket) baskets.set('spare', { ...basket, id: 'spare', lines: [] });
    // The product read and the clearing away of a basket fail too, and neither may cost the
    // shopper the line.
    sandbox().breakRequest(/GET .*\/products/, { status: 500 });
    sandbox().breakRequest('DELETE', 'drop');

    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 1 });
  });

  it('clears away no basket for being listed twice', async () => {
    await client.addLines([{ productId: polo }]);
    // Doubles the basket list in the answers that have one. The copies share an id, so deleting
    // the apparent extra would delete the real basket.
    sandbox().alterAnswers((document) => {
      const { baskets } = document as BasketsResult;
      return baskets ? { ...(document as object), baskets: [...baskets, ...baskets] } : document;
    });

    expect(quantitiesOf(await newClient().fetchCart())).toEqual({ [polo]: 1 });
    expect(requestsTo('DELETE')).toEqual([]);
  });

  it('knows the products after a failed read, and so the gift boxes', async () => {
    const itemId = (await client.addLines([{ productId: polo }])).items[0]?.itemId ?? '';
    await client.addGiftToCart(itemId, { gift: true, c_hasGiftBox: true });
    // The read fails on its way back, and the cart that follows must still know which line can be
    // wrapped and which is the box.
    sandbox().breakRequest(/GET .*\/baskets$/, 'lose-answer');
    const { items } = await client.fetchCart();
    expect(items).toMatchObject([{ c_giftwrappable: true }, { isGiftWrapProduct: true }]);
  });

  it('tells color and size also when no read before has succeeded', async () => {
    // Another client adds the line, so the shared client has no product details from an earlier
    // answer.
    await newClient().addLines([{ productId: polo }]);
    // Three failures are enough to make the first fetchCart reject; the second then has to bring
    // the details along by itself.
    sandbox().breakRequest(/GET .*\/baskets$/, { status: 500 }, { times: 3 });
    await expect(client.fetchCart()).rejects.toThrow();
    const { items, productDetails } = await client.fetchCart();
    const detailsOf = (line: CartItem) => getCartItemDetails(line, findLineProduct(line, productDetails));
    expect(items.map(detailsOf)).toEqual([['Color: Navy', 'Size: M']]);
  });

  it('neither waits for what a session that has ended had asked for, nor goes on from that', async () => {
    await signInAs();
    await client.addLines([{ productId: polo }]);
    // The read is held until after the session has ended, so its answer describes a bag without
    // the cap.
    const answer = sandbox().breakRequest(/GET .*\/baskets$/, 'late-answer');
    const late = client.fetchCart();
    await answer.reached;
    endSession();
    // This resolves while the old read is still held, which shows that the new session does not
    // wait for it.
    await client.addLines([{ productId: cap }]);
    answer.mend();
    await late;

    // No new request is made, so this is the cart the client holds. Had the late answer been taken
    // over, the cap would be gone.
    const cart = await client.fetchCart({ noNewRequest: true });
    expect(quantitiesOf(cart)).toEqual({ [polo]: 1, [cap]: 1 });
  });
});

describe('the gift-box line', () => {
  // The boxes equal the sum of the wrapped lines' quantities. With the polo at 3 and the cap at 1
  // there are 4; with the polo removed, the cap's 1 remains.
  it.each([
    ['updateCartItem', 3, { [polo]: 3, [cap]: 1, [CART_GIFT_BOX_ID]: 4 }],
    ['updateCartItem', 0, { [cap]: 1, [CART_GIFT_BOX_ID]: 1 }],
    ['customUpdateCartItemQty', 0, { [cap]: 1, [CART_GIFT_BOX_ID]: 1 }],
  ])('follows %s to %d', async (operation, quantity, expected) => {
    await client.addLines([{ productId: polo, quantity: 2 }]);
    const { items } = await client.addLines([{ productId: cap }]);
    // One line after another, because both calls change the same box line of one basket.
    for (const line of items) {
      const changes = { product_id: line.productId, quantity: line.quantity, gift: true, c_hasGiftBox: true };
      await client.addGiftToCart(line.itemId, changes);
    }

    // The first line is the polo, whose quantity goes from 2 to the one in the table.
    const itemId = items[0]?.itemId ?? '';
    const cart = await (operation === 'updateCartItem'
      ? client.updateCartItem(itemId, { quantity })
      : client.customUpdateCartItemQty(itemId, quantity));
    expect(quantitiesOf(cart)).toEqual(expected);
  });

  it('goes back when the shop refuses the line’s new quantity', async () => {
    const itemId = (await client.addLines([{ productId: polo }])).items[0]?.itemId ?? '';
    await client.addGiftToCart(itemId, { gift: true, c_hasGiftBox: true });
    // With one piece in stock the shop refuses 3, and the box line must end at 1 like the polo,
    // not at 3.
    sandbox().shop.stock.set(polo, 1);

    await expect(client.updateCartItem(itemId, { quantity: 3 })).rejects.toThrow('400');
    expect(quantitiesOf(await client.fetchCart())).toEqual({ [polo]: 1, [CART_GIFT_BOX_ID]: 1 });
  });

  it('comes back with its boxes when the line could not be removed', async () => {
    const itemId = (await client.addLines([{ productId: polo, quantity: 2 }])).items[0]?.itemId ?? '';
    await client.addGiftToCart(itemId, { gift: true, c_hasGiftBox: true });
    // Breaks the removal of the polo line by its id, while requests for other lines go through.
    sandbox().breakRequest(`items/${itemId}`, 'drop');

    await expect(client.updateCartItem(itemId, { quantity: 0 })).rejects.toThrow();
    // Both polos are still in the bag, so both boxes have to be there as well.
    expect(quantitiesOf(await client.fetchCart())).toEqual({ [polo]: 2, [CART_GIFT_BOX_ID]: 2 });
  });
});

it('moves a line to store pick-up and back', async () => {
  const itemId = (await client.addLines([{ productId: polo }])).items[0]?.itemId ?? '';
  // The pick-up shipment has to exist in the basket before a line can be moved to it.
  await client.setShipment(pickUpShipment(sampleStores.stocked));

  const pickedUp = await client.updateCartItemShipment(itemId, polo, 1, sampleStores.stocked);
  expect(pickedUp.items).toMatchObject([{ bopis: true, shipmentId: 'bopis' }]);
  // A null store takes the line out of pick-up and back to the default shipment, "me".
  const delivered = await client.updateCartItem(itemId, { quantity: 1, c_fromStoreId: null });
  expect(delivered.items).toMatchObject([{ bopis: false, shipmentId: 'me' }]);

  const packed = await client.updateShipment({ id: 'me' }, { c_ecoFriendlyShipment: true });
  expect(packed.shipments[0]?.c_ecoFriendlyShipment).toBe(true);
});

it('marks the cart of a basket check, and no later one', async () => {
  const { id } = await client.addLines([{ productId: polo }]);
  expect(await client.checkNonShoppableItems(id)).toMatchObject({
    items: [{ isBasketCallData: true }],
    nonTamselItems: { productIDs: [] },
  });
  // The mark belongs to the answer of the check and must not stick to the cart that the client
  // keeps.
  expect((await client.calculateBasket(id)).items).toMatchObject([{ isBasketCallData: false }]);
});

it('checks a gift card’s balance', async () => {
  const { number, pin } = shopSamples.giftCards.medium;
  expect(await client.checkGiftCardBalance(number, pin)).toMatchObject({ Balance: 100 });
  // A wrong PIN is an answer, so the call resolves with an error status; the unreadable answer
  // below makes it reject.
  expect(await client.checkGiftCardBalance(number, '0000')).toMatchObject({ Status: 'error' });
  sandbox().breakRequest('ReturnGCBalance', 'not-json');
  await expect(client.checkGiftCardBalance(number, pin)).rejects.toThrow(
    'Error while checking Gift Card balance!',
  );
});

describe('placing an order', () => {
  let basketId: string;

  // Runs after the outer beforeEach, so each test here starts with a new client and a bag of one
  // polo that is ready to order.
  beforeEach(async () => {
    await client.addLines([{ productId: polo }]);
    basketId = (await prepareOrder(client)).id;
  });

  it('reports the bag as bought only once the order is accepted, and does not read it again for that', async () => {
    const bought = jest.fn();
    setCommerceReporter({ orderPlaced: (cart) => bought(quantitiesOf(cart)) });
    // Reading the baskets fails for the whole test, so the reported bag has to be the one the
    // client already holds.
    sandbox().breakRequest(/GET .*customers.*baskets/, 'drop', { times: Infinity });
    // The first attempt is turned down and must not be reported; the second is accepted and gives
    // the single report.
    sandbox().breakRequest('/orders', { status: 400 }, { times: 1 });
    await expect(client.submitOrder(basketId)).rejects.toThrow();
    expect(bought).not.toHaveBeenCalled();

    await client.submitOrder(basketId);
    expect(bought.mock.calls).toEqual([[{ [polo]: 1 }]]);
  });

  it('goes through when the report cannot be sent', async () => {
    // The order is already placed when the report fails, so the rejection must not reach the
    // shopper as a failed order.
    setCommerceReporter({ orderPlaced: () => Promise.reject(new Error('down')) });
    expect((await client.submitOrder(basketId)).orderId).toBe(sandbox().shop.orders[0]?.number);
  });

  it('promises nothing of the store from which nothing is picked up any more', async () => {
    // Adds a pick-up shipment without moving a line to it. The order must name neither the store
    // nor that empty shipment.
    await client.setShipment(pickUpShipment(sampleStores.stocked));
    expect(await client.submitOrder(basketId)).toMatchObject({
      pickup: undefined,
      shipments: [{ id: 'me' }],
    });
  });

  it('is called off while the basket moves to a new guest token', async () => {
    // Puts the token's expiry 30 days into the past, so the submit meets the move to a new guest
    // before it can order.
    await expireTokenIn(-30 * DAY);
    await expect(client.submitOrder(basketId)).rejects.toBe(CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR);
    // Called off means that no order request has left, so the shopper can try again without
    // ordering twice.
    expect(requestsTo('/orders')).toEqual([]);
  });
});
