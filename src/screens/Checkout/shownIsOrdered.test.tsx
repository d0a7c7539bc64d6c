/*
 * Drives the checkout against a sandbox shop and checks that what the shopper sees is what gets
 * ordered, even if the bag changes elsewhere or an answer is lost. Another tab is played by
 * dispatching to the app's own store, another device by writing to the shop's basket behind the
 * store's back. Requests are broken or stalled with breakRequest, which has to be set up before
 * the press that sends them. Whether something was ordered is read from the shop and not from the
 * store, as the store may be what is wrong.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { PaymentInstruments } from '@/commerce/records/payment';
import * as timing from '@/foundation/constants/timing';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import type { Basket } from '@/sandbox/shop/types';
import { updateAccountAddress } from '@/state/account/addresses';
import { addToCart } from '@/state/cart/addToCart';
import { cartActions } from '@/state/cart/cartActions';
import { takeTurn } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { applyPromo } from '@/state/cart/promos';
import { addShippingMethod, updateShippingAddress } from '@/state/cart/shipping';
import { getCart } from '@/state/selectors/cart';
import { addPayment } from '@/testing/addPayment';
import { signInMember } from '@/testing/createTestStore';
import {
  deliveryOption,
  fillBag,
  GUEST_EMAIL,
  paymentStep,
  placeOrder,
  press,
  reachPayment,
  startCheckout,
  tapPlaceOrder,
} from '@/testing/openCheckout';
import { applyGiftCard, fillCard } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';

const { addresses, coupons, giftCards, member } = shopSamples;

/**
 * The form in which the app sends an address. It is the same place as the sample addresses.boston,
 * which is what the orders are compared with.
 */
const boston = {
  firstName: 'Ingrid',
  lastName: 'Lindqvist',
  address1: '88 Chestnut St',
  city: 'Boston',
  stateCode: 'MA',
  postalCode: '02108',
  countryCode: 'US',
  phone: '6175550163',
};

/**
 * The baskets as they were ordered, so an empty list means that no order reached the shop.
 */
const orders = () => sandbox().shop.orders.map(({ basket }) => basket);
/**
 * Uses queryAll, which gives an empty list where nothing matches; a count of 0 can thus be
 * asserted.
 */
const countShown = (text: string | RegExp) => screen.queryAllByText(text).length;
/**
 * Gives null when the button is absent, so tests can tell a step that is not on show from a button
 * that is merely disabled.
 */
const placeOrderButton = () => screen.queryByRole('button', { name: 'Place Order' });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

/** Changes the newest basket as another device would: the app hears nothing of it. */
function changeElsewhere(changes: Partial<Basket>, customerId?: string) {
  // The basket is changed in place, with nothing dispatched: the app finds out at its next read or
  // write. Without a customer it is the basket that readBasket gives by default, and a missing one
  // throws, so that a test cannot pass on a change that was not made.
  const { shop } = sandbox();
  const basket = shop.baskets.get(shop.readBasket(customerId)?.id ?? '');
  if (!basket) throw new Error('There is no basket.');
  Object.assign(basket, changes);
}

/**
 * A payment as the basket takes it, added past the gift card form. The checkout therefore has no
 * entry of its own for the card and has to show it from the basket alone.
 */
const giftCard = ({ number, pin }: { number: string; pin: string }, amount: number) => ({
  paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE,
  amount: makeCurrency({ value: amount }),
  paymentCard: {},
  giftCertificateCode: number,
  giftCertificatePin: pin,
});

it('shows and orders the address and the delivery that another tab has saved', async () => {
  const { dispatch } = await reachPayment();
  await act(async () => {
    // With useAsBilling the address goes to the billing as well, so it may be on screen more than
    // once; hence the findAll below.
    await updateShippingAddress(dispatch, { shipmentId: 'me', useAsBilling: true, address: boston });
    await addShippingMethod(dispatch, undefined, 'me', '2DAY');
  });

  await screen.findAllByText(/88 Chestnut St/);
  expect(countShown(/245 W 17th St/)).toBe(0);
  // The delivery is saved by a second request after the address, so its text may come later and is
  // waited for.
  await waitFor(() => expect(countShown('2 Business Days')).toBe(1));
  await fillCard();
  await placeOrder();
  expect(orders()).toMatchObject([{ shippingAddress: addresses.boston, shippingMethodId: '2DAY' }]);
});

it('has the delivery chosen by now in an open edit, where the shopper has pressed none', async () => {
  const { dispatch } = await reachPayment();
  await press('Edit delivery options');
  await act(() => addShippingMethod(dispatch, undefined, 'me', '2DAY'));
  // The open edit follows the basket as long as the shopper has chosen nothing in it. As the
  // choice equals what is saved, there is nothing to save and no button for it.
  expect(await deliveryOption('2 Business Days')).toBeChecked();
  expect(screen.queryByRole('button', { name: 'Save' })).not.toBeOnTheScreen();
});

describe('a change whose answer was lost', () => {
  it('of the address leads on to the delivery, with the new one on show', async () => {
    await reachPayment();
    await press('Edit shipping address');
    type('Street Address', '9 Elm St');
    // The shop carries out the change and the answer is dropped, so the app has to find out by
    // itself that 9 Elm St was saved. Set up after the typing, right before the press that sends
    // it.
    sandbox().breakRequest('shipping_address', 'lose-answer');
    await press('Save & Continue');

    await screen.findByText(/9 Elm St/);
    expect(await deliveryOption('Standard')).toBeOnTheScreen();
    expect(countShown(/245 W 17th St/)).toBe(0);
  });

  it('of the delivery counts', async () => {
    await startCheckout({ addressed: true });
    fireEvent.press(await deliveryOption('2 Business Days'));
    // The pattern names the method too, so that requests which merely read the shipping methods
    // still get their answers.
    sandbox().breakRequest(/PUT .*shipping_method/, 'lose-answer');
    await press('Save & Continue');

    await paymentStep();
    expect(countShown('2 Business Days')).toBe(1);
  });
});

describe('a guest who signs in on another tab', () => {
  it.each([
    [
      'sees where the member’s earlier bag goes',
      { shippingAddress: addresses.boston, email: member.email },
      /88 Chestnut St/,
    ],
    ['is asked for what the member’s earlier bag lacks', {}, 'Add New Address'],
  ])('%s', async (_, earlier, shown) => {
    // The guest is at the payment with a complete order, so whatever is asked for after the
    // sign-in comes from the member's bag. That bag is filled first, since changeElsewhere throws
    // without one.
    const { store } = await reachPayment();
    sandbox().shop.putInBasket(member.id, samples.singleVariant.variantId);
    changeElsewhere(earlier, member.id);
    await act(() => signInMember(store));

    await screen.findAllByText(shown);
    expect(placeOrderButton()).not.toBeOnTheScreen();
  });
});

describe('an open edit', () => {
  it.each<[string, string, () => unknown]>([
    ['shipping address', 'Edit shipping address', () => type('Street Address', '9 Elm St')],
    [
      'delivery method',
      'Edit delivery options',
      async () => fireEvent.press(await deliveryOption('2 Business Days')),
    ],
  ])('of the %s holds payment back until it is saved or cancelled', async (step, edit, change) => {
    // The card is filled in before the edit opens, so the open edit is what disables the button
    // and not a missing card.
    await reachPayment();
    await fillCard();
    await press(edit);
    await change();
    expect(placeOrderButton()).toBeDisabled();
    expect(screen.getByRole('button', { name: 'Klarna' })).toBeDisabled();
    expect(screen.getByText(new RegExp(`save or cancel .*${step}`, 'i'))).toBeOnTheScreen();

    // A second press on the same button cancels the edit. What was typed or chosen is dropped, so
    // the order below still goes to New York by Standard.
    await press(edit);
    expect(placeOrderButton()).toBeEnabled();
    await placeOrder();
    expect(orders()).toMatchObject([{ shippingAddress: { city: 'New York' }, shippingMethodId: 'Standard' }]);
  });

  it('of the e-mail does too', async () => {
    // A bag with nothing but a virtual gift card has no address or delivery to ask for, which
    // leaves the e-mail as the step before payment.
    await startCheckout({ lines: [{ ...samples.virtualGiftCard, custom: { c_gcPrice: 50 } }] });
    await screen.findByLabelText('Email');
    type('Email', GUEST_EMAIL);
    await press('Save & Continue');
    await paymentStep();
    await press('Edit email');
    await act(async () => type('Email', 'typo@example.com'));
    expect(placeOrderButton()).toBeDisabled();
    expect(screen.getByText(/save or cancel .*e-?mail/i)).toBeOnTheScreen();
  });
});

it('ships to the saved address as the member has corrected it meanwhile, also when that is saved once more', async () => {
  const { dispatch } = await startCheckout({ member: true });
  await press('Save & Continue');
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');
  await paymentStep();
  // A stalled request stays open until mend is called. Awaiting reached makes sure that it has
  // arrived, so the assertion after it looks at the app in the middle of the save.
  const saving = sandbox().breakRequest('shipping_address', 'stall');
  const changes = { oldId: 'Home', address1: '9 Elm St', phone: '2125550111' };
  const correction = updateAccountAddress(dispatch, changes, member.id);
  await act(() => saving.reached);
  // The correction starts in the account, not in the checkout, yet payment waits for it: otherwise
  // an order could go to the old address.
  expect(placeOrderButton()).toBeDisabled();

  saving.mend();
  await act(() => correction);
  await screen.findAllByText(/9 Elm St/);
  expect(countShown(/245 W 17th St/)).toBe(0);
  // Saving the address again without a change must not bring back the version from before the
  // correction, neither for shipping nor for billing.
  await press('Edit shipping address');
  expect(await screen.findByRole('radio', { name: /9 Elm St/ })).toBeChecked();
  await press('Save & Continue');
  await screen.findByRole('button', { name: 'Edit shipping address' });
  const shippingAddress = { address1: '9 Elm St', phone: '2125550111' };
  expect(sandbox().shop.readBasket()).toMatchObject({ shippingAddress, billingAddress: shippingAddress });
});

it('offers no payment while a new address is being saved', async () => {
  await reachPayment();
  await press('Edit shipping address');
  type('Street Address', '9 Elm St');
  const saving = sandbox().breakRequest('shipping_address', 'stall');
  await press('Save & Continue');
  await act(() => saving.reached);
  // Here the button is gone and not just disabled, unlike during a correction from the account: a
  // new address leads on to the delivery, as the end of the test shows.
  expect(placeOrderButton()).not.toBeOnTheScreen();

  saving.mend();
  expect(await deliveryOption('Standard')).toBeOnTheScreen();
});

describe('a gift card in the basket', () => {
  it('is on show in a checkout that Klarna’s express button began', async () => {
    const { dispatch, openCheckout } = await fillBag({ addressed: true });
    // Delivery and gift card are both in the basket before the checkout opens, so it can start at
    // the payment with a card that was not entered there.
    await act(async () => {
      await addShippingMethod(dispatch, undefined, 'me', '2DAY');
      await addPayment(dispatch, undefined, giftCard(giftCards.small, 25));
    });
    // The removal at the section's first showing fails as well.
    sandbox().breakRequest(/DELETE .*payment_instruments/, { status: 500 }, { times: Infinity });
    await openCheckout({ isFromExpressKlarna: true });

    fireEvent.press(await screen.findByRole('button', { name: 'Redeem gift card' }));
    expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
    // Klarna is not offered beside a gift card, even in a checkout that its own button began.
    expect(screen.queryByRole('button', { name: 'Klarna' })).not.toBeOnTheScreen();
  });

  it('leaves it with the checkout, also when that closes under the news of an item out of stock', async () => {
    await reachPayment({ lines: [samples.polo, samples.singleVariant] });
    await applyGiftCard(giftCards.large);
    await screen.findByText('Gift Card 5000');
    // Sold out after the checkout has loaded, so the app learns of it from the order that it
    // sends.
    sandbox().shop.sellOut(samples.polo.variantId);
    await placeOrder();
    await press('Return to Bag');

    // Leaving the checkout starts the removal without waiting for it, so the basket is polled
    // until the payment is gone.
    await waitFor(() => expect(sandbox().shop.readBasket()).toMatchObject({ payments: [] }));
  });

  it('is on show beside a gift card that is being bought', async () => {
    // The checkout takes earlier gift cards out when it opens. With each such request failing, the
    // card stays in the basket and has to be shown.
    sandbox().breakRequest(/DELETE .*payment_instruments/, { status: 500 }, { times: Infinity });
    const virtualCard = { ...samples.virtualGiftCard, custom: { c_gcPrice: 50 } };
    const { dispatch, openCheckout } = await fillBag({ lines: [samples.polo, virtualCard], addressed: true });
    await act(() => addPayment(dispatch, undefined, giftCard(giftCards.small, 25)));
    await openCheckout();
    fireEvent.press(await deliveryOption('Standard'));
    await press('Save & Continue');
    await paymentStep();

    fireEvent.press(await screen.findByRole('button', { name: 'Redeem gift card' }));
    expect(await screen.findByText('Gift Card 0025')).toBeOnTheScreen();
    // The section shows the card in place of the field for entering one, although the bag also
    // holds a gift card as an item.
    expect(screen.queryByLabelText('GIFT CARD NUMBER')).not.toBeOnTheScreen();
  });
});

it('asks for the delivery again, and says why, when the order has outgrown its courier elsewhere', async () => {
  await startCheckout({ addressed: true });
  fireEvent.press(await deliveryOption('Same Day'));
  await press('Save & Continue');
  await paymentStep();
  await fillCard();
  // Twenty more polos go straight into the shop's basket, so the app still believes in Same Day
  // until the press.
  sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.polo.variantId, 20);
  await placeOrder();

  expect(await screen.findByText(/no longer eligible for same day delivery/)).toBeOnTheScreen();
  expect(placeOrderButton()).not.toBeOnTheScreen();
  // The delivery is asked for before anything is sent: the shop has no order, not even a refused
  // one.
  expect(orders()).toEqual([]);
});

describe('an order that is sent before the shopper goes to another tab', () => {
  const HIDDEN = { includeHiddenElements: true };
  const goToTab = (index: number) => act(() => Navigation.selectTab(index));

  // Leaves for another tab once the order request has reached the shop, so the answer comes while
  // the checkout is covered. The handle is returned for the caller to mend a stalled order.
  async function payAndLeave(answer: Parameters<ReturnType<typeof sandbox>['breakRequest']>[1]) {
    await fillCard();
    const order = sandbox().breakRequest(/POST .*\/orders/, answer);
    await press('Place Order');
    await act(() => order.reached);
    await goToTab(4);
    return order;
  }

  it('leaves no checkout behind, and nothing of its card', async () => {
    const { dispatch } = await reachPayment();
    const order = await payAndLeave('stall');
    // Shows that the covered checkout is still mounted while the order is open. Without this,
    // finding no fields at the end would prove little.
    expect(screen.getAllByLabelText('Card Number', HIDDEN)).toHaveLength(1);
    order.mend();
    await screen.findByText(/order confirmation was sent/);
    // A new bag gives the first tab something to check out again, so an old form that was left
    // behind would have a reason to show.
    await act(() => addToCart(dispatch, samples.polo.variantId));

    await goToTab(0);
    for (const label of ['Card Number', 'Street Address'])
      expect(screen.queryAllByLabelText(label, HIDDEN)).toEqual([]);
  });

  it.each([
    ['declined', { status: 400, body: { fault: { type: 'PaymentDeclined' } } }, /could not be placed/],
    ['left open', { status: 504 }, /may have been placed/],
  ])('is told of in its own checkout when it is %s, and can be sent again', async (_, answer, message) => {
    await reachPayment();
    await applyGiftCard(giftCards.small);
    await screen.findByText('Gift Card 0025');
    await payAndLeave(answer);
    // The message has to exist among the hidden elements first; the next line then proves that it
    // is not visible on the tab where the shopper is now.
    await screen.findByText(message, HIDDEN);
    expect(screen.queryByText(message)).not.toBeOnTheScreen();

    await goToTab(0);
    expect(screen.getByText(message)).toBeOnTheScreen();
    // Several screens can have a Back button, and the last one belongs to the screen on top. The
    // root is a fallback for the type, as at can give undefined.
    fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) ?? screen.root);
    await waitFor(() => expect(placeOrderButton()).toBeEnabled(), { timeout: 5000 });
    await placeOrder();
    // The failed order keeps its gift card: $25.00 and $102.76 make up the $127.76. Had the card
    // been taken out on leaving, a single charge for the full amount would show here.
    expect(sandbox().shop.charges).toMatchObject([{ amount: '25.00' }, { amount: '102.76' }]);
  });
});

it('outlasts a link to the confirmation, which brings no order', async () => {
  const { navigator } = await reachPayment();
  // The address of the confirmation is opened without an order to show. It must end in a 404 above
  // the checkout, whose card field stays mounted with what was typed.
  await act(() => navigator.open('/cart/order-review'));
  await screen.findByText(/404/);
  expect(screen.getAllByLabelText('Card Number', { includeHiddenElements: true })).toHaveLength(1);
});

it('confirms an order whose answers were all lost when the shopper sends it again', async () => {
  await reachPayment();
  await fillCard();
  // With baskets and orders unreadable, the app cannot find out whether its order exists. The
  // order itself is placed by the shop, and just the answer is lost.
  const outage = sandbox().breakRequest(/GET .*(baskets|orders)/, { status: 503 }, { times: Infinity });
  sandbox().breakRequest(/POST .*\/orders/, 'lose-answer');
  const sendInVain = async () => {
    await placeOrder();
    await screen.findByText(/may have been placed/);
    fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) ?? screen.root);
    // The bag has been asked for in vain.
    await act(() => takeTurn(async () => undefined));
    await waitFor(() => expect(placeOrderButton()).toBeEnabled(), { timeout: 5000 });
  };
  // The first round places the order unnoticed; the second shows that another press during the
  // outage ends in the same message and not in a second order.
  await sendInVain();
  await sendInVain();
  outage.mend();
  // With reads working again, this press finds the order that is already there and opens its
  // confirmation, so the shop still has one order.
  await placeOrder();

  expect(await screen.findByText(/order confirmation was sent/)).toBeOnTheScreen();
  expect(screen.queryByText(/has changed/)).not.toBeOnTheScreen();
  expect(orders()).toHaveLength(1);
});

it('still says what the order costs, and whom it bills, when the bag cannot be read again', async () => {
  const { dispatch } = await reachPayment();
  sandbox().breakRequest('baskets', { status: 503 }, { times: Infinity });
  // The failed read is expected and swallowed; what counts is that it does not wipe the cart that
  // was read before.
  await act(() => fetchCart(dispatch).catch(() => undefined));

  expect(screen.getByTestId('order-total')).toHaveTextContent('$127.76');
  expect(screen.getByRole('switch', { name: /Billing Address same as/ })).toBeOnTheScreen();
});

describe('an order that another device has changed', () => {
  it.each<[string, Partial<Basket>, RegExp]>([
    ['shipping address', { shippingAddress: addresses.boston }, /88 Chestnut St/],
    ['delivery', { shippingMethodId: '2DAY' }, /^2 Business Days$/],
    ['email', { email: 'other@example.com' }, /other@example.com/],
  ])('in its %s is not placed, and says so', async (part, changes, text) => {
    await reachPayment();
    await fillCard();
    changeElsewhere(changes);
    // A busy machine may need more than the usual second between the message and the tap.
    const timings: { READING_TIME: number } = timing;
    // Replaced on the module object, so code that reads the constant through the module gets the
    // longer time. It covers the press that brings up the message, and is restored right after.
    const readingTime = jest.replaceProperty(timings, 'READING_TIME', 2500);
    await placeOrder();
    readingTime.restore();
    expect(orders()).toEqual([]);
    expect(await screen.findByText(new RegExp(`changed.*${part}`, 'i'))).toBeOnTheScreen();
    await screen.findAllByText(text);
    // A tap that follows the message at once must not order: the shopper has not had time to read
    // what changed. The placeOrder after it does go through.
    await tapPlaceOrder();
    expect(orders()).toEqual([]);

    await placeOrder();
    await screen.findByText(/order confirmation was sent/);
    expect(screen.queryByText(/has changed/)).not.toBeOnTheScreen();
    // The order carries the other device's value, which is the one that the screen has shown since
    // the message.
    expect(orders()).toMatchObject([changes]);
  });

  it('in its items, or of which a promo code has run out, says so as soon as the checkout shows it', async () => {
    const { dispatch, openCheckout } = await fillBag({ addressed: true });
    await act(() => applyPromo(dispatch, coupons.tenPercentOff));
    await openCheckout();
    fireEvent.press(await deliveryOption('Standard'));
    await press('Save & Continue');
    await paymentStep();
    // Two changes of different kinds, so the message has to name both. Saving another delivery is
    // what makes the app read the basket again.
    changeElsewhere({ coupons: [] });
    sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.polo.largeVariantId);
    await press('Edit delivery options');
    fireEvent.press(await deliveryOption('2 Business Days'));
    await press('Save');

    expect(await screen.findByText(/has changed: items, promo codes/)).toBeOnTheScreen();
    await fillCard();
    // One press is enough here, unlike in the test above: the change was told when it came on
    // screen, so it does not stop the order a second time.
    await placeOrder();
    expect(orders()).toHaveLength(1);
  });

  it('is none when a promo code takes effect by the delivery that was chosen', async () => {
    const { store, dispatch, openCheckout } = await fillBag({
      lines: [samples.singleVariant],
      addressed: true,
    });
    changeElsewhere({ coupons: [{ id: 'shipping', code: coupons.twentyFiveOffHundred }] });
    await act(() => fetchCart(dispatch));
    const value = getCart(store.getState());
    // Makes sure of the starting point: the code is in the bag but has no effect before a delivery
    // is chosen.
    expect(value?.promos).toMatchObject([{ status: 'no_applicable_promotion' }]);
    await openCheckout();
    await deliveryOption('Standard');
    // The same codes with another status. Dispatched after the checkout has opened, so that it has
    // the earlier status to compare with; a code that starts to work is no change to warn of.
    const promos = value?.promos.map((promo) => ({ ...promo, status: 'applied' }));
    act(() => void dispatch({ type: cartActions.get.done, value: { ...value, promos } }));

    expect(countShown(/has changed/)).toBe(0);
  });

  it('or ordered itself ends in an empty bag, and the shopper hears why', async () => {
    await reachPayment();
    await fillCard();
    // Removes the basket without adding an order, so the app finds neither the bag nor an order
    // made from it.
    sandbox().shop.baskets.clear();
    await press('Place Order');

    expect(await screen.findByText(/^Your bag was ordered or emptied elsewhere/)).toBeOnTheScreen();
    expect(await screen.findByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
  });
});
