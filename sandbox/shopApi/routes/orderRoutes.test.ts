/*
 * Runs the order routes end to end against a fresh sandbox: each test brings a signed-in member's
 * basket to the payment step, adds payments over the API and then tries to order. Results are read
 * both from the answers and from the shop's own state, such as its charges, stock and gift cards.
 * The same total of 119.76 runs through the payment tests, so an amount that differs from it is
 * meant to be refused. The last two tests read the order history that these orders end up in.
 */
import { samples } from '@/sandbox/catalogue/samples';
import { createSandbox, type Sandbox } from '@/sandbox/createSandbox';
import { settings } from '@/sandbox/settings';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { encryptCardField } from '@/sandbox/testing/encryptCardField';
import { basic, choose, locationOf, signedIn } from '@/sandbox/testing/shoppers';

const { member, cards, giftCards } = shopSamples;
const polo = samples.polo.variantId;
/** $110 and $9.76 of tax. Members pay for no standard shipping. */
const TOTAL = 119.76;

let sandbox: Sandbox;
// Orders, charges and stock live in the sandbox, so a new one for each test keeps the expected
// counts and levels independent of test order.
beforeEach(() => {
  sandbox = createSandbox();
});

/**
 * Builds a card payment that is valid unless the number or amount makes it otherwise. The expiry
 * is March of next year, reckoned from today, so the tests do not start to fail as time passes.
 */
const card = (number: string, amount = TOTAL) => ({
  payment_method_id: 'CREDIT_CARD',
  amount,
  c_encryptedCardNumber: encryptCardField('number', number),
  c_encryptedMonth: encryptCardField('expiryMonth', '03'),
  c_encryptedYear: encryptCardField('expiryYear', String(new Date().getFullYear() + 1)),
  c_encryptedSecurityCode: encryptCardField('cvc', '737'),
});

/**
 * Does what must precede payment: sign in, fill the basket with one polo, set the address, then
 * the shipping method. The returned functions are bound to that basket, so tests deal only with
 * payments and the order.
 */
async function atPaymentStep() {
  const { send, fillBasket } = await signedIn(sandbox, member);
  const basket = await fillBasket({ [polo]: 1 });
  const basket_id = sandbox.shop.readBasket()?.id;
  await send('PUT', `${basket}/shipments/me/shipping_address?use_as_billing=true&customer_address_id=Home`);
  // The override header has this POST handled as a PUT, so the test also covers that way of
  // calling the route.
  await send(
    'POST',
    `${basket}/shipments/me/shipping_method`,
    { id: 'Standard' },
    { 'x-dw-http-method-override': 'PUT' },
  );
  return {
    send,
    payments: `${basket}/payment_instruments`,
    pay: (payment: object) => send('POST', `${basket}/payment_instruments`, payment),
    order: (headers?: Record<string, string>) => send('POST', '/orders', { basket_id }, headers),
  };
}

// The gift card pays 25.00 and the Visa card 94.76, which together make exactly 119.76.
it('makes one order of a basket, and takes its stock, gift card and card', async () => {
  const { pay, order } = await atPaymentStep();
  const stock = sandbox.shop.stock.level(polo);
  const { number, pin } = giftCards.small;
  await pay({
    payment_method_id: 'GIFT_CERTIFICATE',
    amount: 25,
    c_giftCertificateCode: number,
    c_giftCertificatePin: pin,
  });
  await pay(card(cards.visa, 94.76));

  // Both requests are started before either is awaited. The first uses up the basket, so the
  // second finds none and gets 404, and the charges and stock below show that only one order took
  // effect.
  const answers = await Promise.all([order(), order()]);

  expect(answers.map(({ status }) => status)).toEqual([200, 404]);
  expect(sandbox.shop.charges.map(({ amount }) => amount)).toEqual(['25.00', '94.76']);
  expect(sandbox.shop.giftCards.get(number)?.balance.toNumber()).toBe(0);
  expect(sandbox.shop.stock.level(polo)).toBe(stock - 1);
});

// The Apple Pay case carries no wallet data. In the mismatch cases the payments come to 127.75 and
// to 239.52 (two cards of 119.76 each), both above the total of 119.76.
it.each([
  ['PaymentDeclined', () => [card(cards.declined)]],
  ['PaymentDeclined', () => [{ payment_method_id: 'DW_APPLE_PAY', amount: TOTAL }]],
  ['PaymentAmountMismatch', () => [card(cards.visa, 127.75)]],
  ['PaymentAmountMismatch', () => [card(cards.visa), card(cards.amex)]],
])('refuses the order with %s and charges nothing', async (validationType, payments) => {
  const { pay, order } = await atPaymentStep();
  for (const payment of payments()) await pay(payment);

  expect((await order()).body.fault.arguments.validationType).toBe(validationType);
  expect(sandbox.shop.charges).toEqual([]);
  // A refusal must leave the basket as it was, so that the shopper can pay in another way.
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo]: 1 });
});

it('refuses the order when an item has sold out meanwhile', async () => {
  const { pay, order } = await atPaymentStep();
  await pay(card(cards.visa));
  // The item goes out of stock after the payment was accepted, so only the check made while
  // ordering can catch it.
  sandbox.shop.sellOut(polo);
  expect((await order()).body.fault.arguments.validationType).toBe('ProductItemNotAvailable');
});

// Each flaw is spread over a valid Visa payment, so it alone can cause the 400. The mistyped
// number fails the Luhn check, with a digit sum of 31 instead of a multiple of 10. The changed
// ciphertext has the eight characters after its last $ replaced by as many A's, which keeps its
// length; in the replacement text, $$ stands for one literal $.
it.each([
  ['a number in the clear', () => ({ payment_card: { number: cards.visa } })],
  ['a mistyped number', () => card('4111111111111112')],
  [
    'a changed ciphertext',
    () => ({
      c_encryptedCardNumber: encryptCardField('number', cards.visa).replace(
        /\$[^$]{8}([^$]+)$/,
        '$$AAAAAAAA$1',
      ),
    }),
  ],
  ['a past expiry', () => ({ c_encryptedYear: encryptCardField('expiryYear', '2020') })],
  ['an unknown saved card', () => ({ payment_card: { credit_card_token: 'unknown' } })],
])('refuses a card with %s', async (_, flaw) => {
  const { pay } = await atPaymentStep();
  expect((await pay({ ...card(cards.visa), ...flaw() })).status).toBe(400);
});

it('takes PayPal only after approval and confirmation, and only once a cancelled attempt has been removed', async () => {
  const { send, payments, pay, order } = await atPaymentStep();
  const payPal = { payment_method_id: 'PayPal', amount: TOTAL };
  // This first attempt stays in the basket beside the PayPal payment, each for 119.76. It is what
  // later makes the amounts mismatch, at 239.52, until it is deleted.
  await pay({ payment_method_id: 'AdyenComponent', amount: TOTAL });
  const {
    payment_instruments: [cancelled, payment],
    c_sfccOrderNumber: orderNumber,
  } = (await pay(payPal)).body;
  // Confirming means patching the payment with its own method and amount again.
  const confirm = () => send('PATCH', `${payments}/${payment.payment_instrument_id}`, payPal);
  const headers = { 'x-custom-orderno': orderNumber };

  expect(locationOf(await choose(sandbox, payment.c_paypalMerchUrl, 'cancel')).pathname).toBe('/cancel');
  // A cancelled payment cannot be confirmed.
  expect((await confirm()).status).toBe(400);
  await choose(sandbox, payment.c_paypalMerchUrl, 'accept');
  // Approval alone is not enough: without the confirming PATCH the order is still refused.
  expect((await order(headers)).status).toBe(400);
  await confirm();
  expect((await order(headers)).body.fault.arguments.validationType).toBe('PaymentAmountMismatch');
  await send('DELETE', `${payments}/${cancelled.payment_instrument_id}`);

  expect((await order(headers)).status).toBe(200);
  expect(sandbox.shop.charges).toEqual([{ orderNumber, method: 'PayPal', amount: '119.76' }]);
});

it('charges no wallet more than was approved', async () => {
  const { send, payments, pay, order } = await atPaymentStep();
  // One dollar short of the total: 118.76 approved against 119.76 due. Apple Pay states its amount
  // in cents, hence the factor of 100 below.
  const approvedAmount = TOTAL - 1;
  const applePay = { payment_method_id: 'DW_APPLE_PAY', amount: TOTAL };
  await pay({ ...applePay, c_applePayData: JSON.stringify({ transactionAmount: approvedAmount * 100 }) });
  expect((await order()).body.fault.arguments.validationType).toBe('PaymentDeclined');
  // Empties the baskets of the refused Apple Pay payment, so that only PayPal counts from here on.
  sandbox.shop.baskets.forEach((basket) => {
    basket.payments = [];
  });

  const payPal = { payment_method_id: 'PayPal', amount: approvedAmount };
  const { body } = await pay(payPal);
  const [payment] = body.payment_instruments;
  await choose(sandbox, payment.c_paypalMerchUrl, 'accept');
  // Neither amount can work: 118.76 was approved but does not cover the order, and 119.76 covers
  // it but exceeds the approval.
  for (const amount of [approvedAmount, TOTAL]) {
    await send('PATCH', `${payments}/${payment.payment_instrument_id}`, { ...payPal, amount });
    expect((await order({ 'x-custom-orderno': body.c_sfccOrderNumber })).status).toBe(400);
  }
  expect(sandbox.shop.charges).toEqual([]);
});

it('takes Klarna only with the result that its page gave', async () => {
  const { pay, order } = await atPaymentStep();
  const { body } = await pay({ payment_method_id: 'AdyenComponent', amount: TOTAL });
  const returned = locationOf(
    await choose(sandbox, body.payment_instruments[0].c_klarnaPaymentURL, 'accept'),
  );
  // The result that Klarna's page puts in its return address must come back as a header. A missing
  // one is sent as an empty string, since a header value cannot be null.
  const orderWith = (result: string | null) =>
    order({ 'x-custom-orderno': body.c_sfccOrderNumber, 'x-klarna-redirect-result': result ?? '' });

  // A wrong result does not spoil the payment: the right one still succeeds afterwards with the
  // same order number.
  expect((await orderWith('guessed')).status).toBe(400);
  expect((await orderWith(returned.searchParams.get('redirectResult'))).status).toBe(200);
});

it('lists ten orders unless it is asked for more, oldest first, and those that have failed among them', async () => {
  const { send, pay, order } = await atPaymentStep();
  // The declined card is added once and stays in the basket, so all four attempts fail on it. Each
  // leaves a failed order, which with the seven sample orders makes eleven.
  for (let declined = 0; declined < 4; declined += 1) {
    if (declined === 0) await pay(card(cards.declined));
    await order();
  }
  const read = async (query = '') => (await send('GET', `/customers/${member.id}/orders${query}`)).body;

  expect(await read()).toMatchObject({ count: 10, total: 11 });
  const { data } = await read('?count=50');
  expect(data).toHaveLength(11);
  expect(data.at(-1)).toMatchObject({ status: 'failed' });
  expect(data[0].creation_date < data[1].creation_date).toBe(true);
});

it("pages the session's own history, the new order first", async () => {
  const { send, pay, order } = await atPaymentStep();
  // Pays with a saved card by its token. The undefined number overrides the one from card() and is
  // dropped when the body becomes JSON.
  await pay({
    ...card(cards.visa),
    c_encryptedCardNumber: undefined,
    payment_card: { credit_card_token: 'token-visa' },
  });
  const orderNo = (await order()).body.order_no;
  // Starts a storefront session from the API token and keeps only the name=value part of the
  // cookie, before its attributes.
  const [Cookie = ''] = (await send('POST', '/sessions')).headers.get('Set-Cookie')?.split(';') ?? [];
  const ask = async (service: string, headers: Record<string, string>) => {
    const path = `/on/demandware.store/Sites-${settings.siteId}-Site/default/SterlingOrderHistoryService-${service}`;
    const response = await sandbox.request(path, {
      headers: { Authorization: basic(settings.storefrontAuth), ...headers },
    });
    return response.json();
  };

  // The key of the last order on one page asks for the next: five orders, then three, of eight in
  // all.
  const first = await ask('OrderHistoryService', { Cookie });
  const second = await ask('OrderHistoryService', {
    Cookie,
    'x-last-order-header-key': first.lastOrderHeaderKey,
  });

  expect(first.Order[0]).toMatchObject({ OrderNo: orderNo, TotalAmount: '119.76' });
  expect([first.Order.length, second.Order.length, first.TotalNumberOfRecords]).toEqual([5, 3, 8]);
  expect(await ask('OrderDetailsService', { Cookie, 'x-order-no': orderNo })).toMatchObject({
    lines: [{ skuId: polo, shipType: 'SHP' }],
    orderTotalsAmounts: { grandTotal: TOTAL },
  });
  // Without the session cookie even a correct order number gives no details.
  expect(await ask('OrderDetailsService', { 'x-order-no': orderNo })).toMatchObject({ status: 'Error' });
});
