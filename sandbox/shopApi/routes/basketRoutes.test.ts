/*
 * Tests the basket and checkout routes through requests as a shopper's app would send them, and
 * looks at both the answers and the basket that the shop holds. Every test gets a fresh sandbox,
 * fills a basket as a guest or a signed-in shopper, and goes on from the path that fillBasket
 * returns. The tables cover the same steps for different shoppers, refused requests and addresses.
 */
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { guestOf, signedIn } from '@/sandbox/testing/shoppers';

const { member, employee, addresses, coupons } = shopSamples;
const polo = samples.polo.variantId;
const giftBox = samples.giftBox.variantId;

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox();
});

it('prices promotions, coupons, delivery and tax to the cent, leaving donations alone', async () => {
  const { send, fillBasket } = await guestOf(sandbox);
  const basket = await fillBasket({ [samples.sale.variantId]: 3, [samples.promoted.variantId]: 1 });
  // The shopper sets the price of a donation, so it is sent with the line as c_gcPrice.
  await send('POST', `${basket}/items`, [
    { product_id: samples.donation.variantId, quantity: 1, c_gcPrice: 10 },
  ]);
  // The code goes in as lower case, yet the adjustment is expected to show it as the shop writes
  // it.
  await send('POST', `${basket}/coupons`, { code: coupons.tenPercentOff.toLowerCase() });
  await send('PUT', `${basket}/shipments/me/shipping_address`, addresses.newYork);
  const { body } = await send('PUT', `${basket}/shipments/me/shipping_method`, { id: '2DAY' });

  expect(body).toMatchObject({
    product_items: [
      { price: 359.97, c_standardPrice: 504, price_after_order_discount: 323.97, tax: 28.75 },
      { price: 200, price_after_item_discount: 150, price_after_order_discount: 135, tax: 11.98 },
      { price: 10, price_after_order_discount: 10, tax: 0 },
    ],
    order_price_adjustments: [{ coupon_code: coupons.tenPercentOff, price: -51 }],
    product_sub_total: 519.97,
    product_total: 468.97,
    shipping_total: 15,
    tax_total: 40.73,
    order_total: 524.7,
  });
});

// The polo costs 110, and an employee who has accepted the terms pays 30% less: 77. The header
// travels with the read itself, so the price follows the request and not the sign-in alone.
it.each([
  ['true', 77],
  ['false', 110],
])("charges an employee whose terms header is '%s' $%d", async (accepted, subtotal) => {
  const { send, fillBasket } = await signedIn(sandbox, employee);
  const basket = await fillBasket({ [polo]: 1 });
  const { body } = await send('GET', basket, undefined, { 'x-employee-tnc': accepted });
  expect(body.product_sub_total).toBe(subtotal);
});

// Two polos at 110 make 220. The guest pays 5 for each of the two gift boxes, which gives 230,
// while the member gets them for nothing.
it.each([
  ['a guest', guestOf, 230],
  ['a member', (shop: Sandbox) => signedIn(shop, member), 220],
])('adds and drops the gift boxes of %s', async (_, shopperOf, subtotal) => {
  const { send, fillBasket } = await shopperOf(sandbox);
  // The template is evaluated from left to right, so the basket is filled before its first line is
  // read.
  const line = `${await fillBasket({ [polo]: 2 })}/items/${sandbox.shop.readBasket()?.lines[0]?.id}`;

  const { body } = await send('PATCH', line, { quantity: 2, gift: true, c_hasGiftBox: true });
  expect(body.product_sub_total).toBe(subtotal);
  // There is one box for each polo, counted in the basket as a product of its own.
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo]: 2, [giftBox]: 2 });

  await send('PATCH', line, { c_hasGiftBox: false });
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo]: 2 });
});

// Each row holds a method, a path below the basket, a body and the expected fault type. LINE
// stands for the id of the line already in the basket. That line holds 2 of a product low in
// stock, so both adding 2 more and changing the quantity to 4 ask for more than there is. The POST
// to /customer fails for want of the override header, and SameDay because the basket has no
// address yet.
it.each([
  [
    'POST',
    '/items',
    [{ product_id: samples.polo.lowStockVariantId, quantity: 2 }],
    'ProductItemNotAvailableException',
  ],
  ['POST', '/items', [{ product_id: samples.polo.id, quantity: 1 }], 'InvalidProductItemException'],
  [
    'POST',
    '/items',
    [{ product_id: samples.donation.id, quantity: 1, c_gcPrice: -5 }],
    'InvalidProductItemException',
  ],
  [
    'POST',
    '/items',
    [{ product_id: polo, quantity: 1, c_fromStoreId: sampleStores.withoutStock }],
    'ProductItemNotAvailableException',
  ],
  ['PATCH', '/items/LINE', { quantity: 4 }, 'ProductItemNotAvailableException'],
  ['PATCH', '/items/LINE', { quantity: '1' }, 'PropertyConstraintViolationException'],
  ['PATCH', '/items/gone', { quantity: 1 }, 'InvalidProductItemIdException'],
  ['DELETE', '/items/gone', undefined, 'ProductItemNotFoundException'],
  ['PATCH', '/items/LINE', { gift: true, c_greeting: 'You bastard' }, 'InvalidGiftMessageException'],
  ['POST', '/coupons', { code: 'NOPE' }, 'InvalidCouponCodeException'],
  ['POST', '/customer', { email: 'a@example.com' }, 'MethodNotAllowedException'],
  ['PUT', '/shipments/me/shipping_method', { id: 'SameDay' }, 'ShippingMethodNotFoundException'],
])('refuses %s %s %j and changes nothing', async (method, path, body, type) => {
  const { send, fillBasket } = await guestOf(sandbox);
  const basket = await fillBasket({ [samples.polo.lowStockVariantId]: 2 });
  const before = (await send('GET', basket)).body;

  // The path is completed here because the item id is not known until the basket has been filled.
  const answer = await send(method, basket + path.replace('LINE', before.product_items[0].item_id), body);

  expect(answer.body.fault.type).toBe(type);
  // Comparing the whole document catches any side effect that shows in it, such as a changed
  // quantity, total or email.
  expect((await send('GET', basket)).body).toEqual(before);
});

// The New York address gets the same-day courier, the one in Boston does without it, and Hawaii is
// left with standard delivery. The match also checks the length and order of the list, so an extra
// method would fail the test.
it.each([
  ['10011', 'NY', ['Standard', '2DAY', 'NextDay', 'SameDay']],
  ['02116', 'MA', ['Standard', '2DAY', 'NextDay']],
  ['96815', 'HI', ['Standard']],
])('offers delivery to %s', async (postal_code, state_code, ids) => {
  const { send, fillBasket } = await guestOf(sandbox);
  const home = `${await fillBasket({ [polo]: 1 })}/shipments/me`;
  await send('PUT', `${home}/shipping_address`, { postal_code, state_code });
  // Same-day delivery is asked for with this header, sent along with the read.
  const { body } = await send('GET', `${home}/shipping_methods`, undefined, { 'x-enable-sts-sdd': 'true' });
  expect(body.applicable_shipping_methods).toMatchObject(ids.map((id) => ({ id })));
});

// The store of the pick-up shipment and the store of each line are separate facts: setting or
// moving one leaves the others as they were.
it('has each line and the pick-up shipment at the store that it was given, until it is told otherwise', async () => {
  const { stocked, alsoStocked } = sampleStores;
  const { send, fillBasket } = await guestOf(sandbox);
  const basket = await fillBasket({ [polo]: 1, [samples.sale.variantId]: 1 });
  const [first, second] = sandbox.shop.readBasket()?.lines.map(({ id }) => `${basket}/items/${id}`) ?? [];
  // Gives the shipment's store first and then one entry per line. The answer to the request is not
  // looked at, so a refused request shows as stores that have not changed.
  const storesAfter = async (method: string, path: string | undefined, body?: object) => {
    await send(method, path ?? '', body);
    const { pickUpStoreId, lines = [] } = sandbox.shop.readBasket() ?? {};
    return [pickUpStoreId, ...lines.map(({ storeId }) => storeId)];
  };
  const shipment = { shipment_id: 'bopis', c_fromStoreId: stocked };
  const moved = { ...shipment, c_fromStoreId: alsoStocked };
  const pickUp = (storeId: string) => `?isBopis=true&storeID=${storeId}`;

  // There is no pick-up shipment to change yet, so the PATCH is refused.
  expect(await storesAfter('PATCH', `${basket}/shipments/bopis`, shipment)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  // Sending a line to a store does not create the shipment, so the first entry stays undefined.
  expect(await storesAfter('PATCH', first + pickUp(stocked), {})).toEqual([undefined, stocked, undefined]);
  expect(await storesAfter('POST', `${basket}/shipments`, shipment)).toEqual([stocked, stocked, undefined]);
  expect(await storesAfter('PATCH', second + pickUp(alsoStocked), {})).toEqual([
    stocked,
    stocked,
    alsoStocked,
  ]);
  // A second POST is refused because the shipment exists; moving it takes the PATCH that follows.
  expect(await storesAfter('POST', `${basket}/shipments`, moved)).toEqual([stocked, stocked, alsoStocked]);
  // The shipment moves to the other store, but the first line keeps the store it was given.
  expect(await storesAfter('PATCH', `${basket}/shipments/bopis`, moved)).toEqual([
    alsoStocked,
    stocked,
    alsoStocked,
  ]);
  // An explicit null takes the line off its store, whereas leaving the member out would say
  // nothing about it.
  expect(await storesAfter('PATCH', first, { c_fromStoreId: null })).toEqual([
    alsoStocked,
    undefined,
    alsoStocked,
  ]);
  expect(await storesAfter('DELETE', second)).toEqual([alsoStocked, undefined]);
});

it('moves what an app cannot sell to the wishlist in the basket check', async () => {
  sandbox.shop.dropProductLists();
  const { send, fillBasket } = await signedIn(sandbox, member);
  const [chair, dress] = [samples.whiteGlove.variantId, samples.dress.variantId];
  const check = `${await fillBasket({ [polo]: 1, [chair]: 1, [dress]: 1 })}?isBasketCall=true`;

  // The two checks have to run one after the other: the first takes the chair out of the basket,
  // and the second, sent with another app type, finds the dress.
  const inMainApp = (await send('PATCH', check, {})).body;
  const inTamselApp = (await send('PATCH', check, {}, { 'x-apptype': 'DAZEDEVED' })).body;

  // The report is itself a JSON string inside the document, hence the parsing.
  expect(JSON.parse(inMainApp.c_wgProductsToWishList).productIDs).toEqual([chair]);
  expect(JSON.parse(inTamselApp.c_nonTamselProductsToWishlist).productIDs).toEqual([dress]);
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo]: 1 });
  // The chair is listed before the dress because it was set aside by the earlier call.
  const lists = await send('GET', `/customers/${member.id}/product_lists?expand=product`);
  expect(lists.body.data[0].customer_product_list_items).toMatchObject([
    { product: { id: chair } },
    { product: { id: dress } },
  ]);
});

// A basket or order of somebody else answers 404, as if it did not exist. Paths that name another
// customer's id answer 403.
it("hides a member's basket, account and orders from other shoppers", async () => {
  const basket = await (await signedIn(sandbox, member)).fillBasket({ [polo]: 1 });
  // The id has to be read while the member is the latest shopper, before the employee signs in.
  const basket_id = sandbox.shop.readBasket()?.id;
  const { send } = await signedIn(sandbox, employee);

  const answers = await Promise.all([
    send('GET', basket),
    send('POST', '/orders', { basket_id }),
    send('POST', '/baskets/reference', { basket_id, customer_id: member.id }),
    send('GET', '/orders/70001900'),
    send('GET', `/customers/${member.id}/baskets`),
    send('GET', `/customers/${member.id}/payment_instruments`),
  ]);
  expect(answers.map(({ status }) => status)).toEqual([404, 404, 404, 404, 403, 403]);
});
