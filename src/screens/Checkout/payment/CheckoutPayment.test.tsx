/*
 * Drives the payment step against a sandbox shop and checks what was charged, billed, saved and
 * sent. Most tests follow one pattern: draw the step, fill in a card or gift card, disturb
 * something (a failed or stalled request, a change from another device), then press Place Order,
 * often twice. The expected charges are whole lists, so a double charge fails as surely as a
 * missing one. Guests and members have different totals, which also shows whose price was paid.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Decimal } from 'decimal.js';
import { commerceDataSource } from '@/commerce/dataSource';
import { CardEncryption } from '@/commerce/payments/CardEncryption';
import { sleep } from '@/foundation/utils/sleep';
import * as modals from '@/framework/modals/showModal';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import { deleteSavedPayment, setDefaultPaymentCard } from '@/state/account/savedPayments';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { setNetworkStatus } from '@/state/global/setters';
import { getSavedPayments } from '@/state/selectors/account';
import { getCartItems, getUncheckedLines } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { pressButton } from '@/testing/interactions';
import { applyGiftCard, fillCard, fillIn, renderPaymentStep } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';

// Spies on the encryption, the modals and the data source would otherwise reach into the tests
// that follow.
afterEach(() => jest.restoreAllMocks());

/**
 * A guest's total for the sample basket. The split payments below add up to it: 25.00 and 102.76,
 * or 40.00 and 87.76.
 */
const TOTAL = '127.76';
/** Members pay for no standard shipping. */
const MEMBER_TOTAL = '119.76';
const { giftCards } = shopSamples;
const charges = () => sandbox().shop.charges.map(({ method, amount }) => [method, amount]);
const billedTo = () => sandbox().shop.orders[0]?.basket.billingAddress;
const toggleBilling = () => fireEvent.press(screen.getByRole('switch'));

const untilPayable = () =>
  waitFor(() => expect(screen.getByRole('button', { name: 'Place Order' })).toBeEnabled());

/** Until a press at this moment has had its effect. */
async function untilQuiet() {
  // An enabled button alone proves little, as it may not have been disabled yet right after the
  // press. Hence the pause first, and then the wait until the button can be pressed again, which a
  // failed order has to allow too.
  await act(() => sleep(550));
  await untilPayable();
}

/**
 * Waits on both sides of the press: before it, for work that still holds the button back, and
 * after it, for the outcome. Two calls in a row therefore stand for a shopper who tries again
 * after seeing the first result.
 */
async function placeOrder() {
  await untilPayable();
  pressButton('Place Order');
  await untilQuiet();
}

/**
 * The blanks around the first name are deliberate: the tests expect the basket to hold 'Ada'
 * without them.
 */
const fillBilling = () =>
  fillIn({
    'First Name': ' Ada ',
    'Last Name': 'Okafor',
    'Phone Number': '5035550118',
    'Address Line 1': '12 NE Oak St',
    City: 'Portland',
    'State Abbreviation': 'OR',
    'ZIP Code': '97232',
  });

describe('a new card', () => {
  test('pays the total, is saved when asked, and the confirmation gets the order', async () => {
    const { navigator } = await renderPaymentStep({
      member: true,
      props: { showStyleQuizAfterCompleteOrder: true },
    });
    // A member starts with a saved card, so the form for a new one has to be opened first.
    pressButton('Edit payment');
    await fillCard('4012-8888-8888-1881');
    fireEvent.press(screen.getByRole('checkbox', { name: 'Save credit card' }));
    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
    expect(sandbox().shop.members.get(shopSamples.member.id)?.cards).toContainEqual(
      expect.objectContaining({ lastDigits: '1881', expiryMonth: 3, expiryYear: 2045 }),
    );
    expect(navigator.open).toHaveBeenCalledWith(
      '/cart/order-review',
      expect.objectContaining({
        order: expect.objectContaining({ orderId: sandbox().shop.orders[0]?.number }),
        productDetails: expect.arrayContaining([expect.objectContaining({ id: samples.polo.variantId })]),
        customerIdFromProps: shopSamples.member.id,
        showStyleQuiz: true,
      }),
    );
  });

  test('is saved once, however often its order is sent', async () => {
    await renderPaymentStep({ member: true });
    pressButton('Edit payment');
    await fillCard('4012-8888-8888-1881');
    fireEvent.press(screen.getByRole('checkbox', { name: 'Save credit card' }));
    sandbox().breakRequest(/POST .*\/orders/, { status: 500 });
    await placeOrder();
    await placeOrder();

    expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
    // The member starts with three cards. One saving makes four, and a second saving with the
    // repeated order would make five.
    expect(sandbox().shop.members.get(shopSamples.member.id)?.cards).toHaveLength(4);
  });

  test('pays as a password manager has filled it in, without a look at its fields', async () => {
    await renderPaymentStep();
    const { amex } = shopSamples.cards;
    // The order is the point: the four-digit code comes before the card number that tells it is an
    // American Express card. The one-digit month and the blank after the name have to be accepted
    // as well.
    await fillIn({ CVV: '1234', YY: '2045', MM: '3', 'Name on Card': 'Maya O’Brien ', 'Card Number': amex });
    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', TOTAL]]);
  });

  test('is not saved without the member’s consent', async () => {
    await renderPaymentStep({ member: true });
    pressButton('Edit payment');
    await fillCard('4012-8888-8888-1881');
    await placeOrder();

    expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
    expect(sandbox().shop.members.get(shopSamples.member.id)?.cards).toHaveLength(3);
  });

  test('shows the messages of both forms and sends nothing', async () => {
    await renderPaymentStep();
    toggleBilling();
    // Counted after the switch is turned, so only requests caused by the press would show. The
    // messages of the card form and of the billing form must appear together; neither form may
    // hide what the other lacks.
    const sent = sandbox().requests.length;
    await placeOrder();

    for (const message of ['Please enter Card Number', 'Please enter CVV', 'First name is required']) {
      expect(screen.getByText(message)).toBeOnTheScreen();
    }
    expect(sandbox().requests).toHaveLength(sent);
  });

  test('bills the shipping address again when the switch is turned back on after a decline', async () => {
    await renderPaymentStep();
    await fillCard(shopSamples.cards.declined);
    toggleBilling();
    await fillBilling();
    // The declined card leaves the typed billing address behind in the basket. Without that, the
    // second half could not show that the shipping address is written over it.
    await placeOrder();
    expect(sandbox().shop.readBasket()?.billingAddress).toMatchObject({
      first_name: 'Ada',
      country_code: 'US',
    });

    toggleBilling();
    await fillCard();
    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', TOTAL]]);
    expect(billedTo()).toMatchObject({ first_name: 'Maya', city: 'New York' });
    // The switch was turned twice, off and on again, but only one hit is expected.
    expect(adobeHits('Billing same as shipping')).toHaveLength(1);
  });

  test('leaves its billing address to no later Klarna payment', async () => {
    await renderPaymentStep();
    await fillCard(shopSamples.cards.declined);
    toggleBilling();
    await fillBilling();
    await placeOrder();

    toggleBilling();
    // Klarna is made to fail at its payment, so the flow stops with the basket still open and its
    // billing address can be read there.
    sandbox().breakRequest(/POST .*payment_instruments/, { status: 500 });
    pressButton('Klarna');
    await screen.findByText(/payment method is not available/);
    expect(sandbox().shop.readBasket()?.billingAddress).toMatchObject({ first_name: 'Maya' });
  });

  test.each([
    ['the billing address', /PUT .*billing_address/, /address could not be verified/],
    ['the card', /POST .*payment_instruments/, /unable to process your payment/],
  ])('says so when %s is not taken, until something else is typed', async (_, request, message) => {
    await renderPaymentStep();
    await fillCard();
    toggleBilling();
    await fillBilling();
    sandbox().breakRequest(request, { status: 500 });
    await placeOrder();

    expect(screen.getByText(message)).toBeOnTheScreen();
    expect(requestsTo('/orders')).toEqual([]);
    // The month is not what was at fault in either case: a change in another field is enough to
    // clear the message.
    await fillIn({ MM: '04' });
    expect(screen.queryByText(message)).not.toBeOnTheScreen();
  });

  test('is not sent when it cannot be encrypted', async () => {
    await renderPaymentStep();
    // Without encrypted data there must be no request for a payment at all, not even one that the
    // shop would turn down.
    jest.spyOn(CardEncryption, 'encryptCardData').mockRejectedValue(new Error('Malformed public key'));
    await fillCard();
    await placeOrder();

    expect(screen.getByText(/not available at this time/)).toBeOnTheScreen();
    expect(requestsTo('payment_instruments')).toEqual([]);
  });
});

describe('a saved card', () => {
  test('that could not be read is not called none, and comes with another try', async () => {
    // The outage lasts until it is mended, so no repeated request can bring the cards in before
    // the shopper presses Try again.
    const outage = sandbox().breakRequest(/GET .*payment_instruments/, { status: 503 }, { times: Infinity });
    await renderPaymentStep({ member: true });
    await screen.findByText(/unable to load your list of saved credit cards/);
    outage.mend();
    pressButton('Try again');
    expect(await screen.findByText('Visa ending in 1111')).toBeOnTheScreen();
  });

  test('needs its security code', async () => {
    await renderPaymentStep({ member: true });
    expect(screen.getByText('Visa ending in 1111')).toBeOnTheScreen();
    // Two digits are one short of the least allowed, so the press must end in a message and no
    // charge. The same card then pays with three.
    await fillIn({ CVV: '73' });
    await placeOrder();
    expect(screen.getByText('CVV must contain at least 3 digits')).toBeOnTheScreen();
    expect(charges()).toEqual([]);

    await fillIn({ CVV: '737' });
    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
  });

  test('that was chosen stays so when another becomes the default, and the shopper hears that it was deleted', async () => {
    const { store } = await renderPaymentStep({ member: true });
    const [visa, master] = getSavedPayments(store.getState());
    pressButton('Edit payment');
    // The modal is not drawn; its answer is given at once, as if the shopper had picked the first
    // saved card.
    jest.spyOn(modals, 'showModal').mockResolvedValue({ savedPayment: visa });
    await act(async () => pressButton('Saved payments'));
    // Making the second card the default must not move the choice. Only a card picked by hand
    // shows this, since one shown merely as the default could rightly change.
    await act(() => setDefaultPaymentCard(store.dispatch, master?.id ?? ''));
    expect(await screen.findByText('Visa ending in 1111')).toBeOnTheScreen();

    await act(() => deleteSavedPayment(store.dispatch, visa?.id ?? ''));
    expect(screen.getByText(/card you chose is no longer saved/)).toBeOnTheScreen();
    await fillCard();
    expect(screen.queryByText(/card you chose is no longer saved/)).not.toBeOnTheScreen();
  });
});

describe('what was typed', () => {
  test('outlasts a gift card that covers everything', async () => {
    await renderPaymentStep();
    await fillCard();
    toggleBilling();
    await fillBilling();
    await applyGiftCard(giftCards.large);
    await screen.findByText('Gift Card 5000');
    // The card form leaves the screen here. After the gift card is removed nothing is typed again,
    // so the order can only be paid and billed with what was kept.
    expect(screen.queryByLabelText('Card Number')).not.toBeOnTheScreen();
    pressButton('Remove gift card');
    await screen.findByLabelText('Card Number');
    await placeOrder();

    expect(charges()).toEqual([['CREDIT_CARD', TOTAL]]);
    expect(billedTo()).toMatchObject({ first_name: 'Ada', city: 'Portland' });
  });

  test('as billing address is billed by whichever card is chosen, and a security code is its own card’s', async () => {
    await renderPaymentStep({ member: true });
    await fillIn({ CVV: '737' });
    toggleBilling();
    await fillBilling();
    // The decline keeps the shopper at the payment step with an address and a code already typed,
    // so both can be followed over to another card.
    sandbox().breakRequest(/POST .*\/orders/, { status: 400, body: { fault: { type: 'PaymentDeclined' } } });
    await placeOrder();

    pressButton('Edit payment');
    expect(screen.getByLabelText('City')).toHaveDisplayValue('Portland');
    jest
      .spyOn(modals, 'showModal')
      .mockImplementation(
        async (_modal, props) => ({ savedPayment: Object(props).savedPayments[1] }) as never,
      );
    await act(async () => pressButton('Saved payments'));
    // The code belongs to the card it was typed for, so it must be gone after the change, while
    // the billing address stays.
    await waitFor(() => expect(screen.getByLabelText('CVV')).toHaveDisplayValue(''));
    await fillIn({ CVV: '7373' });
    await placeOrder();

    expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
    expect(billedTo()).toMatchObject({ first_name: 'Ada', city: 'Portland' });
  });
});

describe('no other payment pays what a gift card can', () => {
  // The amounts that the shop's basket sets aside for each payment, before an order turns them
  // into charges.
  const payments = () =>
    sandbox()
      .shop.readBasket()
      ?.payments.map(({ amount }) => amount.toFixed(2));

  async function addAnother(card: { number: string; pin: string }) {
    fireEvent.press(await screen.findByRole('button', { name: 'Add another gift card' }));
    await applyGiftCard(card);
    await screen.findByText(`Gift Card ${card.number.slice(-4)}`);
  }

  test('also when the one before it is removed', async () => {
    await renderPaymentStep({ member: true });
    await fillIn({ CVV: '737' });
    await applyGiftCard(giftCards.small);
    await addAnother(giftCards.large);
    fireEvent.press(screen.getAllByRole('button', { name: 'Remove gift card' })[0] ?? screen.root);
    // With 25.00 on the small card, 94.76 was left for the large one. Once the small card is
    // removed, the large one has to be raised to the whole 119.76.
    await waitFor(() => expect(payments()).toEqual([MEMBER_TOTAL]));
    await placeOrder();

    expect(charges()).toEqual([['GIFT_CERTIFICATE', MEMBER_TOTAL]]);
  });

  test('also when what it is to pay could not be written, which the shopper sees before they pay', async () => {
    const { store } = await renderPaymentStep();
    await fillCard();
    await applyGiftCard(giftCards.large);
    await screen.findByText('Gift Card 5000');
    // Changing an amount takes a PATCH. With that failing, the gift card can't follow the doubled
    // quantity, and the order must be refused rather than the difference asked of a credit card.
    const outage = sandbox().breakRequest(
      /PATCH .*payment_instruments/,
      { status: 500 },
      { times: Infinity },
    );
    const [line] = getCartItems(store.getState());
    await act(() => updateCartItem(store.dispatch, line?.itemId ?? '', { quantity: 2 }));
    await placeOrder();
    expect(screen.getByText(/could not be submitted/)).toBeOnTheScreen();
    expect(screen.queryByLabelText('Card Number')).not.toBeOnTheScreen();

    outage.mend();
    // Two presses, as the new amount may have to be shown before it is paid. The test leaves open
    // which of them pays, but only one charge may result.
    await placeOrder();
    await placeOrder();
    expect(charges()).toEqual([['GIFT_CERTIFICATE', '239.53']]);
  });

  test('also when another device has put it towards the order before', async () => {
    await renderPaymentStep();
    const { shop } = sandbox();
    // Put straight into the shop's basket, so the app knows nothing of it. Entering the same card
    // must end in one payment of 100.00, not in a second one beside the 60.00.
    shop.baskets.get(shop.readBasket()?.id ?? '')?.payments.push({
      method: 'GIFT_CERTIFICATE',
      giftCardNumber: giftCards.medium.number,
      id: newId(),
      amount: new Decimal(60),
    });
    await applyGiftCard(giftCards.medium);
    await screen.findByText('REDEEM GIFT CARD ($100.00)');
    expect(payments()).toEqual(['100.00']);
  });

  test('unless the basket has lost it and does not take it back, which is said', async () => {
    await renderPaymentStep();
    await fillCard();
    await applyGiftCard(giftCards.small);
    await screen.findByText('Gift Card 0025');
    const { shop } = sandbox();
    // Empties the basket's payments behind the app, which still shows the gift card. Nothing may
    // be charged until the shopper has read that it was taken off; the next press then puts the
    // full 127.76 on the credit card.
    shop.baskets.get(shop.readBasket()?.id ?? '')?.payments.splice(0);
    sandbox().breakRequest(/POST .*payment_instruments/, { status: 400, body: { fault: {} } }, { skip: 1 });
    await placeOrder();
    expect(charges()).toEqual([]);
    expect(await screen.findByText(/gift card has been taken off/)).toBeOnTheScreen();

    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', TOTAL]]);
  });

  test('and what the shop takes of one is all that it holds', async () => {
    await renderPaymentStep();
    await fillCard();
    const { shop } = sandbox();
    const card = shop.giftCards.get(giftCards.medium.number);
    // The balance is read as 100.00, but its answer is held while 60.00 is spent elsewhere. What
    // counts is the 40.00 the card holds when it is applied, which leaves 87.76 for the credit
    // card.
    const balance = sandbox().breakRequest('GCBalance', 'late-answer');
    await applyGiftCard(giftCards.medium);
    await balance.reached;
    if (card) card.balance = card.balance.minus(60);
    balance.mend();
    await screen.findByText('REDEEM GIFT CARD ($40.00)');
    await placeOrder();

    expect(charges()).toEqual([
      ['GIFT_CERTIFICATE', '40.00'],
      ['CREDIT_CARD', '87.76'],
    ]);
  });

  // Run once with the order's answer arriving and once with it lost: the shopper must learn of the
  // smaller balance either way.
  test.each(['answered', 'lost'])(
    'and one that was spent elsewhere since is named, and pays what it still holds (%s)',
    async (answer) => {
      await renderPaymentStep();
      if (answer === 'lost') sandbox().breakRequest(/POST .*\/orders/, 'lose-answer');
      await applyGiftCard(giftCards.medium);
      await screen.findByText('Gift Card 0100');
      await fillCard();
      const card = sandbox().shop.giftCards.get(giftCards.medium.number);
      if (card) card.balance = card.balance.minus(60);
      pressButton('Place Order');
      await screen.findByText(/Gift Card 0100 has \$40.00 left/);
      // This press comes before the reduced amount has been awaited on the screen, and it must not
      // charge anything. Only the press after $40.00 is shown pays.
      pressButton('Place Order');
      await untilQuiet();
      expect(charges()).toEqual([]);

      await screen.findByText('REDEEM GIFT CARD ($40.00)');
      await placeOrder();
      expect(charges()).toEqual([
        ['GIFT_CERTIFICATE', '40.00'],
        ['CREDIT_CARD', '87.76'],
      ]);
    },
  );
});

test('the order of a member who signs out before its answer is shown to nobody', async () => {
  const { navigator, store } = await renderPaymentStep({ member: true });
  // Bound before the spy is set, since the replacement calls it: looked up later, the method would
  // be the replacement itself and never end.
  const submitOrder = commerceDataSource.submitOrder.bind(commerceDataSource);
  jest.spyOn(commerceDataSource, 'submitOrder').mockImplementation(async (basketId) => {
    const order = await submitOrder(basketId);
    // Signs out between the shop's taking the order and the app's getting the answer. The charge
    // therefore stands, but no screen may open with the order.
    await logout(store.dispatch);
    return order;
  });
  await fillIn({ CVV: '737' });
  await placeOrder();

  expect(charges()).toEqual([['CREDIT_CARD', MEMBER_TOTAL]]);
  expect(navigator.open).not.toHaveBeenCalled();
});

describe('one bag gives one order and one charge', () => {
  test.each([
    ['the card', /POST .*payment_instruments/],
    ['the order', /POST .*\/orders/],
  ])('when the answer to %s is lost and the shopper tries again', async (_, request) => {
    const { navigator } = await renderPaymentStep();
    await fillCard();
    // The shop has done its part and only the answer is missing, so a plain repetition would pay
    // or order twice.
    sandbox().breakRequest(request, 'lose-answer', { times: 1 });
    await placeOrder();
    await placeOrder();

    expect(charges()).toEqual([['CREDIT_CARD', TOTAL]]);
    const order = expect.objectContaining({ orderId: sandbox().shop.orders[0]?.number });
    // However often the confirmation is opened, it has to carry the shop's one order.
    for (const call of navigator.open.mock.calls)
      expect(call).toEqual(['/cart/order-review', expect.objectContaining({ order })]);
  });

  test('for the total shown, and none when the total has changed behind it', async () => {
    await renderPaymentStep();
    await fillCard();
    // Added in the shop alone, so the app still shows the old total. The first press must send no
    // order and bring up the new total; the second agrees to it.
    sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.polo.largeVariantId);
    await placeOrder();
    expect(screen.getByText(/items, order total/)).toBeOnTheScreen();
    expect(requestsTo('/orders')).toEqual([]);
    expect(screen.getByTestId('order-total')).toHaveTextContent('$239.52');

    await placeOrder();
    expect(charges()).toEqual([['CREDIT_CARD', '239.52']]);
    expect(screen.queryByText(/items, order total/)).not.toBeOnTheScreen();
  });

  test('for the total that gift cards were to pay, and none when another device has changed it', async () => {
    await renderPaymentStep();
    await applyGiftCard(giftCards.large);
    await screen.findByText('Gift Card 5000');
    // The large card could pay the higher total without trouble, yet the shopper has to see the
    // change first, just as with a credit card.
    sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.polo.largeVariantId);
    await placeOrder();
    expect(screen.getByText(/items, order total/)).toBeOnTheScreen();
    expect(requestsTo('/orders')).toEqual([]);

    await placeOrder();
    expect(charges()).toEqual([['GIFT_CERTIFICATE', '239.52']]);
  });

  test('when a cancelled PayPal payment is still in the basket', async () => {
    await renderPaymentStep({
      // Added before the step is drawn, as a visit to PayPal that came to nothing would leave it.
      // It must take no share: 127.76 less 25.00 is 102.76 for the card.
      prepare: (id) => commerceDataSource.addPayment(id, { paymentMethodId: 'PayPal' }),
    });
    await applyGiftCard(giftCards.small);
    await screen.findByText('Gift Card 0025');
    await fillCard();
    await placeOrder();

    expect(charges()).toEqual([
      ['GIFT_CERTIFICATE', '25.00'],
      ['CREDIT_CARD', '102.76'],
    ]);
  });

  test('as the other ways to pay wait for a running order, and an order for the network', async () => {
    const { store } = await renderPaymentStep({ member: true });
    await fillIn({ CVV: '737' });
    const order = sandbox().breakRequest(/POST .*\/orders/, 'stall');
    pressButton('Place Order');
    // Waits until the order is truly on its way; before that, the buttons could be disabled for
    // another reason.
    await act(() => order.reached);
    for (const name of ['PayPal', 'Klarna', 'Place Order']) {
      expect(screen.getByRole('button', { name })).toBeDisabled();
    }

    order.mend();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Place Order' })).toBeEnabled());
    act(() => setNetworkStatus(store.dispatch, false));
    expect(screen.getByRole('button', { name: 'Place Order' })).toBeDisabled();
  });
});

test('an item that has sold out leads to its own screen and a fresh bag', async () => {
  const { navigator, store } = await renderPaymentStep();
  await fillCard();
  // Sold out only after the card is filled in, so it comes to light when the order is placed.
  sandbox().shop.sellOut(samples.polo.variantId);
  await placeOrder();

  expect(navigator.open).toHaveBeenCalledWith('/cart/checkout/order-not-placed', {
    isItemNotAvailable: true,
  });
  expect(getUncheckedLines(store.getState())).not.toBe('');
});

describe('a pick-up order', () => {
  const storeId = sampleStores.stocked;

  test('paid by gift cards alone is billed to the store, and says so when that fails', async () => {
    await renderPaymentStep({ storeId });
    await applyGiftCard(giftCards.large);
    await screen.findByText('Gift Card 5000');
    // Fails only once. The first press must say so instead of ordering without a billing address,
    // and the second one writes the address, whose last name is the store's id.
    sandbox().breakRequest(/PUT .*billing_address/, { status: 500 }, { times: 1 });
    await placeOrder();
    expect(screen.getByText(/Your order could not be submitted/)).toBeOnTheScreen();

    await placeOrder();
    expect(billedTo()).toMatchObject({ last_name: storeId });
  });

  test('paid partly by card is billed to the card holder', async () => {
    await renderPaymentStep({ storeId });
    // There is no switch to turn here, and the billing fields can be filled straight away. The
    // holder's name then takes the place that the store's id has when gift cards pay for
    // everything.
    expect(screen.queryByRole('switch')).not.toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'PayPal' })).not.toBeOnTheScreen();
    await applyGiftCard(giftCards.small);
    await screen.findByText('Gift Card 0025');
    await fillCard();
    await fillBilling();
    await placeOrder();

    expect(billedTo()).toMatchObject({ last_name: 'Okafor' });
  });
});
