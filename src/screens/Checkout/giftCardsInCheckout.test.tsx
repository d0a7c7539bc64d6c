/*
 * Follows gift cards through the whole checkout, from the payment step back to address, delivery
 * or sign-in and on to the order. The tests act on the screen but judge by the sandbox shop: its
 * basket, its orders and above all its charges. The amounts expected are mostly worked out from
 * the order's own total, so they hold for whatever delivery, state or member is chosen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { deliveryOption, paymentStep, placeOrder, press, reachPayment } from '@/testing/openCheckout';
import { applyGiftCard, fillCard, fillIn } from '@/testing/paymentStep';
import { acceptSignIn } from '@/testing/providerPages';
import { sandbox } from '@/testing/sandbox';
import { submitCredentials } from '@/testing/signInForms';

const { small, large } = shopSamples.giftCards;
const TAKEN_OFF = /gift card has been taken off/;

/**
 * Charges come as pairs of method and amount, in the order in which the shop made them, so a
 * comparison also catches one charge too many.
 */
const charges = () => sandbox().shop.charges.map(({ method, amount }) => [method, amount]);
/**
 * Without an order this gives 'none', which matches no amount, so a test can't pass by comparing
 * two missing values.
 */
const total = () => sandbox().shop.orders[0]?.pricing.total.toFixed(2) ?? 'none';

/** The gift cards are shown to pay the order's total. */
const shownToPay = () =>
  waitFor(() =>
    expect(screen.getByText(`REDEEM GIFT CARD ($${sandbox().shop.readBasket()?.total})`)).toBeOnTheScreen(),
  );

async function chooseDelivery(name: string, save = 'Save & Continue') {
  fireEvent.press(await deliveryOption(name));
  await press(save);
}

describe('a gift card that covers all still does', () => {
  it('with a dearer delivery', async () => {
    await reachPayment();
    await applyGiftCard(large);
    await screen.findByText('Gift Card 5000');
    await press('Edit delivery options');
    await chooseDelivery('Next Day', 'Save');
    // The basket must have the dearer delivery before the gift card is compared with its total;
    // otherwise the old total could satisfy the check.
    await waitFor(() => expect(sandbox().shop.readBasket()).toMatchObject({ shippingMethodId: 'NextDay' }));
    await shownToPay();
    expect(screen.queryByLabelText('Card Number')).not.toBeOnTheScreen();
    await placeOrder();

    expect(charges()).toEqual([['GIFT_CERTIFICATE', total()]]);
  });

  it('in a dearer state', async () => {
    await reachPayment();
    await applyGiftCard(large);
    await screen.findByText('Gift Card 5000');
    await press('Edit shipping address');
    for (const [label, text] of Object.entries({
      City: 'Seattle',
      'State Abbreviation': 'WA',
      'ZIP Code': '98101',
    }))
      fireEvent.changeText(screen.getByLabelText(label), text);
    await press('Save & Continue');
    await screen.findByText(/Seattle/);
    // A new address leads through the delivery step again, so a delivery is chosen before the
    // payment step returns.
    await chooseDelivery('Standard');
    await paymentStep();
    await shownToPay();
    expect(screen.queryByLabelText('Card Number')).not.toBeOnTheScreen();
    await placeOrder();

    expect(charges()).toEqual([['GIFT_CERTIFICATE', total()]]);
  });
});

it('takes part in what another device adds, once the shopper has seen that', async () => {
  await reachPayment();
  await fillCard();
  await applyGiftCard(large);
  await screen.findByText('Gift Card 5000');
  sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.singleVariant.variantId);
  await placeOrder();
  expect(screen.getByText(/has changed: items, order total/)).toBeOnTheScreen();
  // The first press only brings up the notice. The second one pays, once the gift card is shown
  // with the new total.
  expect(charges()).toEqual([]);
  await shownToPay();
  await placeOrder();

  expect(charges()).toEqual([['GIFT_CERTIFICATE', total()]]);
});

describe('a guest’s gift card pays for the member who', () => {
  const ADDRESS = {
    'First Name': 'Gia',
    'Last Name': 'Romano',
    'Phone Number': '2125550142',
    'Street Address': '245 W 17th St',
    City: 'New York',
    'State Abbreviation': 'NY',
    'ZIP Code': '10011',
  };

  it.each<[string, () => Promise<unknown>]>([
    [
      'signs in',
      async () => {
        await press('Sign in');
        await submitCredentials(shopSamples.member);
        // This member has saved addresses, so the wait is for their list and no address is typed.
        // The other two ways in need the form filled.
        await screen.findByRole('button', { name: 'Add New Address' });
      },
    ],
    [
      'joins',
      async () => {
        await press('Create Account');
        await fillIn({ Name: 'Noor' });
        await submitCredentials({ email: 'noor@example.com', password: 'Ab1(Ab1)Ab1^' }, 'Create Account');
        // The new account's e-mail in the form shows that the sign-in has come through; only then
        // is the address typed.
        await waitFor(() => expect(screen.getByLabelText('Email')).toHaveDisplayValue('noor@example.com'));
        await fillIn(ADDRESS);
      },
    ],
    [
      'continues with Google',
      async () => {
        await press('Sign in');
        await press('Google');
        await waitFor(() => expect(screen.getByLabelText('Email')).toHaveDisplayValue(/google/));
        await fillIn(ADDRESS);
      },
    ],
  ])('%s at the payment step', async (_, signIn) => {
    fakeDevice.storage.set('enableGoogleLogin', 'true').set('enableAppleLogin', 'true');
    fakeDevice.signIn = acceptSignIn;
    await reachPayment();
    await fillCard();
    await applyGiftCard(small);
    await screen.findByText('Gift Card 0025');
    await signIn();
    await press('Save & Continue');
    await chooseDelivery('Standard');
    await paymentStep();
    await screen.findByText('REDEEM GIFT CARD ($25.00)');
    await placeOrder();

    // The gift card gives its 25.00 and the credit card the rest. No card is typed after the
    // sign-in: the one filled in before it still pays.
    expect(charges()).toEqual([
      ['GIFT_CERTIFICATE', '25.00'],
      ['CREDIT_CARD', (Number(total()) - 25).toFixed(2)],
    ]);
  });
});

it('is taken off when the shopper has gone to another tab while it was being entered', async () => {
  await reachPayment();
  // Held open, the request is certain to be under way when the tab changes. It is answered only
  // after that.
  const adding = sandbox().breakRequest(/POST .*payment_instruments/, 'stall');
  await applyGiftCard(small);
  await act(() => adding.reached);
  const { selectedIndex } = Navigation.getTabs();
  await act(() => Navigation.selectTab(4));
  adding.mend();
  // Awaited while the other tab is still open: the removal must not depend on the shopper's
  // return.
  await waitFor(() => expect(requestsTo(/DELETE .*payment_instruments/)).toHaveLength(1));
  await act(() => Navigation.selectTab(selectedIndex));

  expect(await screen.findByText(TAKEN_OFF)).toBeOnTheScreen();
  expect(sandbox().shop.readBasket()?.payments).toEqual([]);
});
