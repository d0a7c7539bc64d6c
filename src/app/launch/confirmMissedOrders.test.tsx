/*
 * Follows an order whose answer was lost until the shopper learns what became of it. Most tests
 * start from losePoloOrder, which leaves an order in the sandbox, an empty bag and an outage that
 * hides the order until mend is called. They then change the situation, by another bag, a stalled
 * search, a failed order or a sign-in, and bring the app back to have it ask again. Checked are
 * the page shown, the bag, and the list of sent orders, from which an order goes once the shopper
 * has been told.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getSentOrders } from '@/commerce/orders/sentOrders';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { getLoggedInUserData } from '@/state/account/getLoggedInUserData';
import { addToCart } from '@/state/cart/addToCart';
import { takeTurn } from '@/state/cart/changeBasket';
import { setCustomerInfo, updateShippingAddress } from '@/state/cart/shipping';
import { getCartItems } from '@/state/selectors/cart';
import { newYorkAddress, storedToken } from '@/testing/commerce';
import { setAppState } from '@/testing/device';
import {
  deliveryOption,
  GUEST_EMAIL,
  paymentStep,
  placeOrder,
  press,
  reachPayment,
} from '@/testing/openCheckout';
import { fillCard } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, sentTo } from '@/testing/vendors';
import { confirmMissedOrders } from './confirmMissedOrders';

const { singleVariant: cap } = samples;
const { member } = shopSamples;

/**
 * The place is the order's index in the sandbox: 0 is the polo order, 1 the one placed after it.
 * The number is read on each try, as the order may not exist at first.
 */
const expectConfirmed = (place: number) =>
  waitFor(() =>
    expect(screen.getByTestId('order-number')).toHaveTextContent(
      String(sandbox().shop.orders[place]?.number),
    ),
  );

async function returnToApp() {
  await act(async () => {
    setAppState('background');
    setAppState('active');
  });
  await act(() => takeTurn(async () => undefined));
}

/** Gives the way to end the outage that keeps it from being found. */
async function losePoloOrder() {
  const app = await reachPayment();
  // Set to work before the order is sent, so it also hears of the changes that the order itself
  // brings about.
  confirmMissedOrders(app.store, { history: app.navigator });
  await fillCard();
  // The sandbox takes the order, but the app never gets the answer.
  sandbox().breakRequest(/POST .*\/orders/, 'lose-answer');
  // Reading orders fails as well, or the lost order would be found at once.
  const { mend } = sandbox().breakRequest(/GET .*orders/, { status: 503 }, { times: Infinity });
  await placeOrder();
  await screen.findByText(/may have been placed/);
  await press('Return to Bag');
  await screen.findByText('Your Shopping Bag is Empty');
  return { ...app, mend };
}

test('is confirmed once another bag has been ordered, whose checkout it leaves alone', async () => {
  const { dispatch, openCheckout, mend } = await losePoloOrder();
  await act(async () => {
    await addToCart(dispatch, cap.variantId);
    await updateShippingAddress(dispatch, { shipmentId: 'me', address: newYorkAddress });
    await setCustomerInfo(dispatch, { email: GUEST_EMAIL });
  });
  await openCheckout();
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');
  await paymentStep();
  // The lost order can be found from here on, but the shopper is at the checkout with another bag,
  // so its confirmation has to wait.
  mend();
  await returnToApp();
  await fillCard();
  await placeOrder();
  // The newer order comes first. While its confirmation is open, the older one is held back so as
  // not to replace it.
  await expectConfirmed(1);
  expect(sandbox().shop.orders[1]?.basket.lines).toMatchObject([{ variantId: cap.variantId }]);

  // Leaving for another tab ends the reading, and the change of layout has the app ask again.
  await act(() => Navigation.selectTab(1));
  await expectConfirmed(0);
});

test('holds up and empties no later bag, and is kept until the shopper is there to see it', async () => {
  const { store, dispatch, mend } = await losePoloOrder();
  mend();
  // The search hangs instead of failing, so the shopper can fill a new bag while it is under way.
  const list = sandbox().breakRequest(/GET .*orders/, 'stall', { times: Infinity });
  await returnToApp();
  await act(() => addToCart(dispatch, cap.variantId));
  // The answer now arrives in the background: the confirmation opens, but nobody has seen it, so
  // the order must stay on the list.
  await act(async () => setAppState('background'));
  list.mend();
  await expectConfirmed(0);
  expect(getCartItems(store.getState())).toMatchObject([{ productId: cap.variantId }]);
  expect(await getSentOrders()).toHaveLength(1);

  await returnToApp();
  await waitFor(async () => expect(await getSentOrders()).toEqual([]));
});

test('shows again where a tap has taken it away before it could be read, as one purchase', async () => {
  const { store, navigator } = await reachPayment();
  confirmMissedOrders(store, { history: navigator });
  await fillCard();
  await placeOrder();
  await expectConfirmed(0);
  // Opened as soon as the confirmation appears, when the order still counts as unseen. The
  // confirmation therefore comes back in place of the bag.
  await act(() => navigator.open('/cart'));
  await waitFor(() => expect(navigator.location.pathname).toBe('/cart/order-review'));
  await expectConfirmed(0);
  await waitFor(async () => expect(await getSentOrders()).toEqual([]));

  // By now the order is off the list, so the same tap stays at the bag. The short sleep gives a
  // wrong confirmation time to open.
  await act(() => navigator.open('/cart'));
  await act(() => sleep(100));
  expect(navigator.location.pathname).toBe('/cart');
  const events = adobeHits('Confirmation').map(({ data }) => Reflect.get(Object(data), '&&events') ?? '');
  // Two showings are reported, but only the first as a purchase, or the sale would be counted
  // twice.
  expect(events).toEqual([expect.stringContaining('purchase'), expect.not.stringContaining('purchase')]);
  expect(sentTo('appsFlyer', 'logEvent').filter(([name]) => name === 'af_purchase')).toHaveLength(1);
  const reports = sentTo('dynatrace', 'enterAutoAction').filter(([name]) => name === 'order confirmation');
  expect(reports).toHaveLength(1);
});

test('is told to have failed, although the bag has gone with it', async () => {
  const { mend } = await losePoloOrder();
  // Turns the order that was taken into a failed one, so the search does find it, but with bad
  // news.
  sandbox().shop.failOrder();
  mend();
  await returnToApp();

  await screen.findByText(/your order could not be placed/);
  expect(screen.getByText(/add your items again/)).toBeOnTheScreen();
  // Forgotten once told, so the message does not return each time the app does.
  expect(await getSentOrders()).toEqual([]);
  await press('Return to Bag');
  await screen.findByText('Your Shopping Bag is Empty');
});

test('of a guest is confirmed when they have signed in', async () => {
  const { store, dispatch, mend } = await losePoloOrder();
  mend();
  await act(async () => {
    // The guest's stored token goes along with the sign-in, which happens after the order was
    // placed as a guest.
    const userToken = await SLASLogin(member.email, member.password, await storedToken());
    await getLoggedInUserData(dispatch, { userToken, credentials: member });
  });
  await expectConfirmed(0);
  expect(getCartItems(store.getState())).toEqual([]);
});
