import { normalizeCreditCardDataToAddPayment, savedCardRequest } from '@/commerce/payments/cardRequests';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CommerceDataSource } from '@/commerce/types';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { newClient, prepareOrder, requestsTo, signInAs } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';

const { cards, giftCards } = shopSamples;

let client: CommerceDataSource;

/** A bag that lacks only its payment. */
async function unpaidCart(): Promise<NormalizedCart> {
  await client.addLines([{ productId: samples.polo.variantId }]);
  const { payments } = await prepareOrder(client);
  return client.removePayment(payments[0]?.id ?? '');
}

/** Accepts on a provider's page, and gives the query that the buyer is sent back with. */
async function approve(pageUrl = ''): Promise<URLSearchParams> {
  const { pathname, search } = new URL(pageUrl);
  const answer = await sandbox().request(pathname + search, {
    method: 'POST',
    body: new URLSearchParams({ choice: 'accept' }),
  });
  return new URL(answer.headers.get('location') ?? '').searchParams;
}

beforeEach(() => {
  client = newClient();
});

it('saves a card without sending its number, pays with it, and deletes it', async () => {
  await signInAs();
  const { id = '' } = await client.addSavedPayment(
    await normalizeCreditCardDataToAddPayment({
      name: 'Maya Lindqvist',
      cardNumber: cards.amex,
      expMonth: '03',
      expYear: '99',
      securityCode: '7373',
    }),
  );
  const saved = (await client.fetchSavedPayments('CREDIT_CARD')).find((card) => card.id === id);
  if (!saved) throw new Error('The card was not saved');
  expect(saved).toMatchObject({ defaultPaymentCard: false, paymentCard: { numberLastDigits: '0005' } });

  const cart = await unpaidCart();
  await client.addPayment(cart.id, await savedCardRequest(saved, '7373', undefined));
  expect((await client.submitOrder(cart.id)).payments).toMatchObject([
    { amount: cart.total, paymentCard: { numberLastDigits: '0005' } },
  ]);

  expect(await client.deleteSavedPayment(id)).toBe(true);
  expect(await client.fetchSavedPayments()).toHaveLength(3);
  expect(sandbox().requests.filter(({ body }) => body.includes(cards.amex))).toEqual([]);
});

it('adds, changes and removes a gift card, whose standard member only a change carries', async () => {
  const { id, total } = await unpaidCart();
  const { number, pin } = giftCards.large;
  const card = { paymentMethodId: 'GIFT_CERTIFICATE', giftCertificateCode: number, giftCertificatePin: pin };
  sandbox().requests.length = 0;

  const paymentId = (await client.addPayment(id, card, { isFromCart: false })).payments[0]?.id ?? '';
  const lowered = await client.updatePayment(
    id,
    paymentId,
    { ...card, amount: makeCurrency({ value: 20 }) },
    { isFromCart: false },
  );
  expect(lowered.payments[0]?.amount?.value.toNumber()).toBe(20);
  expect((await client.removePayment(paymentId)).payments).toEqual([]);

  const members = {
    payment_method_id: 'GIFT_CERTIFICATE',
    c_giftCertificateCode: number,
    c_giftCertificatePin: pin,
  };
  const recalculation = ['PATCH ?locale=en-US', {}];
  expect(
    sandbox().requests.map(({ method, url, body }) => [
      `${method} ${url.split(id)[1]}`,
      body && JSON.parse(body),
    ]),
  ).toEqual([
    ['POST /payment_instruments?isFromCart=false', { ...members, amount: total?.value.toNumber() }],
    recalculation,
    [`PATCH /payment_instruments/${paymentId}`, { ...members, amount: 20, gift_certificate_code: number }],
    recalculation,
    [`DELETE /payment_instruments/${paymentId}`, ''],
    recalculation,
  ]);
});

it('places an express PayPal order under its reserved number, recalculating nothing on the way', async () => {
  const { id } = await unpaidCart();
  const payPal = { paymentMethodId: 'PayPal' };
  const express = { isFromCart: true, useAnswer: true };
  sandbox().requests.length = 0;

  const [payment] = (await client.addPayment(id, payPal, express)).payments;
  await approve(payment?.payPalMerchantURL);
  await client.updatePayment(id, payment?.id ?? '', payPal, express);
  const order = await client.customSubmitOrder(id, payment?.sfccOrderNumber ?? '');

  expect(order.orderId).toBe(payment?.sfccOrderNumber);
  expect(requestsTo('?isFromCart=true').map(({ method }) => method)).toEqual(['POST', 'PATCH']);
  expect(requestsTo('locale=')).toEqual([]);
  expect(requestsTo('/orders')[0]?.headers).not.toHaveProperty('x-klarna-redirect-result');
});

it('places a Klarna order only with the result of Klarna’s page', async () => {
  const { id } = await unpaidCart();
  const [payment] = (await client.addPayment(id, { paymentMethodId: 'AdyenComponent' })).payments;
  const orderNumber = payment?.sfccOrderNumber ?? '';
  const result = (await approve(payment?.klarnaPaymentURL)).get('redirectResult') ?? '';

  await expect(client.customSubmitOrder(id, orderNumber)).rejects.toThrow('400');
  expect((await client.customSubmitOrder(id, orderNumber, result)).orderId).toBe(orderNumber);
});
