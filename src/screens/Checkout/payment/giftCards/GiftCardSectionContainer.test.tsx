/*
 * Runs the gift card section inside the whole payment step, against a sandbox shop that keeps a
 * real basket. Most tests apply a card through the form, then compare what the screen says with
 * the payments the shop holds, since either could be right without the other. Outages and refusals
 * are staged with `breakRequest`, and changes of the basket are made through the store's own
 * actions. Because applying, removing and sharing out are asynchronous, a test first waits for a
 * visible sign that a step has ended before it asserts that something is absent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { Notification } from '@/foundation/toast/Notification';
import { recentFailures } from '@/platform/failures/recordFailure';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { calculateBasket } from '@/state/cart/calculateBasket';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { noteBagIsSeen } from '@/state/cart/noteBagIsSeen';
import { applyPromo } from '@/state/cart/promos';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { pressButton } from '@/testing/interactions';
import { applyGiftCard, renderPaymentStep } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';

const { coupons, giftCards } = shopSamples;
const { small, medium, large, empty } = giftCards;
const REFUSED = 'Invalid gift card code or Pin.';
/**
 * Reads the shop's basket, not the store, in the order of its payments. Fixed to two decimals, so
 * shares compare as plain text.
 */
const amounts = () =>
  sandbox()
    .shop.readBasket()
    ?.payments.map(({ amount }) => amount.toFixed(2));

/**
 * What remains of the current total for the next card: with a total of 127.76, `rest(100)` is
 * "27.76". Call it inside `waitFor`, as the total is read anew on each call.
 */
const rest = (paid: number) => (Number(sandbox().shop.readBasket()?.total) - paid).toFixed(2);

/**
 * The button is there only once the previous card is in the basket and the form has closed, so
 * finding it also waits for that card.
 */
async function addAnother(card: { number: string; pin: string }) {
  fireEvent.press(await screen.findByRole('button', { name: 'Add another gift card' }));
  await applyGiftCard(card);
}

test('three cards together pay no more than the total, and then nothing else is asked for', async () => {
  await renderPaymentStep();
  await applyGiftCard(small);
  await addAnother(medium);
  await addAnother(large);

  expect(await screen.findByText('REDEEM GIFT CARD ($127.76)')).toBeOnTheScreen();
  // 25.00 and 100.00 leave 127.76 - 125.00 = 2.76, and the last card pays just that, although its
  // balance is larger.
  expect(amounts()).toEqual(['25.00', '100.00', '2.76']);
  expect(screen.queryByRole('button', { name: 'Add another gift card' })).not.toBeOnTheScreen();
  expect(screen.queryByLabelText('Card Number')).not.toBeOnTheScreen();
});

test('a card waits, and says so, while a message that has just come up is being read', async () => {
  const { store } = await renderPaymentStep();
  fireEvent.press(screen.getByRole('button', { name: 'Redeem gift card' }));
  const apply = () => screen.getByRole('button', { name: 'Apply gift card' });
  expect(apply()).toBeEnabled();

  act(() => noteBagIsSeen(store.dispatch));
  const { shop } = sandbox();
  // The item goes straight into the shop's basket, past the store, so the catch-up finds a
  // difference to tell the shopper about.
  shop.putInBasket(shop.readBasket()?.customerId ?? '', samples.sale.variantId);
  await act(() => catchUpWithBasket(store.dispatch));
  expect(screen.getByText(/has changed/)).toBeOnTheScreen();
  expect(apply()).toBeDisabled();
  // Nothing is pressed in between: the lock ends by itself.
  await waitFor(() => expect(apply()).toBeEnabled());
  await applyGiftCard(small);
  expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
});

test('a number is taken as it is printed, in groups, and no longer than it can be', async () => {
  await renderPaymentStep();
  // Without space and hyphens this has 17 digits. Cut off at 16, it ends in 0025, the card that is
  // then found.
  await applyGiftCard({ number: ' 6006 4900-0000 0025 9', pin: `${small.pin} ` });

  expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
});

test('a card is not added when nothing is left to pay', async () => {
  await renderPaymentStep();
  await applyGiftCard(large);
  await addAnother(small);

  // The emptied PIN shows that the attempt is over. Checked sooner, the unchanged basket would
  // prove nothing.
  await waitFor(() => expect(screen.getByLabelText('PIN')).toHaveDisplayValue(''));
  expect(amounts()).toEqual(['127.76']);
});

test.each([
  ['a wrong PIN', { ...small, pin: '0000' }],
  ['no balance', empty],
])('a card with %s is refused and stays in the form', async (_, card) => {
  await renderPaymentStep();
  await applyGiftCard(card);

  expect(await screen.findByText(REFUSED)).toBeOnTheScreen();
  expect(screen.getByLabelText('GIFT CARD NUMBER')).toHaveDisplayValue(card.number);
  // The refusal comes from the balance check, before anything is sent to the basket.
  expect(requestsTo('payment_instruments')).toEqual([]);
});

// The second case answers with status 200, so an outage has to be recognised by the body as well
// as by a failed request.
test.each<[string, Failure]>([
  ['GCBalance', 'drop'],
  ['GCBalance', { status: 200, body: { Status: 'unavailable' } }],
  ['payment_instruments', 'drop'],
])('a good card is not blamed for an outage at %s, answered with %j', async (request, failure) => {
  await renderPaymentStep();
  // Broken until `mend`, so that no repeated request can slip through.
  const outage = sandbox().breakRequest(request, failure, { times: Infinity });
  await applyGiftCard(small);
  expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
  expect(screen.queryByText(REFUSED)).not.toBeOnTheScreen();

  outage.mend();
  // Only the button is pressed again, so this passes only if the form kept number and PIN through
  // the outage.
  pressButton('Apply gift card');
  expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
});

test('what a card says stays out of the store and the list of failures, also when it is refused', async () => {
  const { store } = await renderPaymentStep();
  // The second press succeeds, so this failure is spent on the first.
  sandbox().breakRequest(/POST .*payment_instruments/, { status: 400, body: { fault: { type: 'Refused' } } });
  await applyGiftCard(small);
  await screen.findByText(REFUSED);
  pressButton('Apply gift card');
  await screen.findByText('Gift Card 0025');

  const kept = JSON.stringify([store.getState(), recentFailures(), [...fakeDevice.storage]]);
  // Proves that the failure was recorded at all; without it, the next line would also pass on an
  // empty list.
  expect(kept).toContain('payment_instruments');
  expect(kept).not.toContain(small.number);
});

test('the form for another card outlasts a failed add and a reload of the basket', async () => {
  const { store } = await renderPaymentStep();
  await applyGiftCard(small);
  await addAnother({ ...medium, pin: '0000' });
  await screen.findByText(REFUSED);
  // The ids of the cards stay the same through the reload, which keeps the form open. The error
  // outlives it because the section calls the form's controller, not the form.
  await act(() => calculateBasket(store.dispatch));

  expect(screen.getByText(REFUSED)).toBeOnTheScreen();
});

test('an applied card stays in sight, and removable, while another is entered', async () => {
  await renderPaymentStep();
  await applyGiftCard(small);
  fireEvent.press(await screen.findByRole('button', { name: 'Add another gift card' }));
  expect(screen.getByLabelText('GIFT CARD NUMBER')).toBeOnTheScreen();

  pressButton('Remove gift card');
  await waitFor(() => expect(screen.queryByText('Gift Card 0025')).not.toBeOnTheScreen());
  expect(amounts()).toEqual([]);
});

test('removing a card brings back the other ways to pay', async () => {
  await renderPaymentStep();
  await applyGiftCard(small);
  await screen.findByText('Gift Card 0025');
  // A gift card takes all other ways to pay off the step, even when it covers only part of the
  // total.
  expect(screen.queryByRole('button', { name: 'PayPal' })).not.toBeOnTheScreen();

  pressButton('Remove gift card');
  expect(await screen.findByRole('button', { name: 'PayPal' })).toBeOnTheScreen();
  expect(amounts()).toEqual([]);
});

test('a card that cannot be removed stays, and the shopper is told', async () => {
  // Replaced by an empty function, so the message is counted but not shown.
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await renderPaymentStep();
  await applyGiftCard(small);
  await screen.findByText('Gift Card 0025');
  sandbox().breakRequest(/DELETE .*payment_instruments/, { status: 500 });

  pressButton('Remove gift card');
  // The card is on the screen before the request fails too, so the message has to come first for
  // the next line to mean anything.
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
});

test('the cards pay what they can of each new total, and one with nothing left to pay waits outside the basket', async () => {
  const { store } = await renderPaymentStep();
  await applyGiftCard(medium);
  await addAnother(large);
  await screen.findByText('Gift Card 5000');
  await act(() => applyPromo(store.dispatch, coupons.tenPercentOff));
  // Ten percent off brings the total to 115.79: the first card still pays its full 100.00 and the
  // second falls from 27.76 to 15.79.
  await waitFor(() => expect(amounts()).toEqual(['100.00', '15.79']));

  await act(() => applyPromo(store.dispatch, coupons.twentyFiveOffHundred));
  // The first card now covers the total alone. A single payment is left, and the second card waits
  // for a larger total.
  await waitFor(() => expect(amounts()).toEqual([sandbox().shop.readBasket()?.total]));
  const [line] = getCartItems(store.getState());
  // Three pieces lift the total above 100 again, and the waiting card returns without being typed
  // in a second time.
  await act(() => updateCartItem(store.dispatch, line?.itemId ?? '', { quantity: 3 }));
  await waitFor(() => expect(amounts()).toEqual(['100.00', rest(100)]));
});

test('the cards of an earlier visit are taken out', async () => {
  const card = {
    paymentMethodId: 'GIFT_CERTIFICATE',
    giftCertificateCode: large.number,
    giftCertificatePin: large.pin,
  };
  // Added through the data source, not the form, so the step meets a payment it did not make
  // itself.
  await renderPaymentStep({ prepare: (id) => commerceDataSource.addPayment(id, card) });

  // This card could cover the whole total, and then no card number would be asked for. The field
  // shows that the payment no longer counts.
  expect(await screen.findByLabelText('Card Number')).toBeOnTheScreen();
  expect(amounts()).toEqual([]);
});
