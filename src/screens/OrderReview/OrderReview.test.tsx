/*
 * Runs the whole app against a sandbox shop and checks the confirmation page from the outside:
 * what it shows, what it reports to the vendors, and when it leaves the navigation stack. The
 * tests reach the page through one helper, which puts it above the discover page and returns the
 * navigator and store for the steps that follow. Sign-in, storage and the back key are played by a
 * fake device. Where a test expects that nothing happens, it sleeps for a moment before it looks,
 * as there is no event to wait for.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { PlacedOrder } from '@/commerce/records/order';
import { openOrderReview } from '@/features/payment/openOrderReview';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { toSignIn } from '@/foundation/destinations/signIn';
import { sleep } from '@/foundation/utils/sleep';
import type { Navigator } from '@/framework/navigator/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { logout } from '@/state/account/logout';
import { addToCart } from '@/state/cart/addToCart';
import { getCustomerId, getIsOrdersLoading } from '@/state/selectors/account';
import { getCartId } from '@/state/selectors/cart';
import { signInAs } from '@/testing/commerce';
import { signInMember } from '@/testing/createTestStore';
import { fakeDevice, pressBack } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { acceptSignIn } from '@/testing/providerPages';
import { anAccount, anOrder, anOrderLine } from '@/testing/records';
import { sandbox } from '@/testing/sandbox';
import { startWholeApp } from '@/testing/startWholeApp';
import { adobeHits, sentTo } from '@/testing/vendors';

/**
 * A shipment by standard delivery. The tests place it in orders by default, and the pick-up test
 * derives its own shipment from it.
 */
const home = {
  id: 'me',
  gift: false,
  shippingMethod: { id: 'Standard', name: 'Standard', shippingPromotions: [] },
};

/**
 * Opens the confirmation as a checkout would, with an order and a navigator in the route data. The
 * cart id is awaited first, so the start of the app has got that far before the page opens. Fields
 * in data are spread last and can replace the defaults, and shipments given in order replace the
 * home delivery.
 */
async function confirm(order: Partial<PlacedOrder> = {}, data?: Partial<OrderReviewRouteData>) {
  const { navigator, store } = await startWholeApp();
  await waitFor(() => expect(getCartId(store.getState())).toBeTruthy());
  await act(() => navigator.open('/discover'));
  await act(() =>
    navigator.open('/cart/order-review', {
      order: anOrder({ shipments: [home], ...order }),
      open: navigator.open,
      customerIdFromProps: getCustomerId(store.getState()),
      ...data,
    }),
  );
  await screen.findByTestId('order-number');
  return { navigator, store };
}

// Puts back spied methods even when a test fails before its own restore, so a failing store
// reading cannot leak into the next test.
afterEach(() => jest.restoreAllMocks());

test('one order is one purchase, however often its confirmation is asked for and shown', async () => {
  // The page is shown here, asked for again with an order from the same builder, then covered by
  // the inbox and uncovered. That makes several chances to count the purchase twice.
  const { navigator } = await confirm();
  await act(() => openOrderReview(navigator, { order: anOrder(), productDetails: [] }));
  await act(() => navigator.open('/inbox'));
  await act(() => navigator.pop());

  await waitFor(() => expect(adobeHits('Confirmation')).toHaveLength(2));
  // Object() turns missing data into an empty object, as Reflect.get throws on anything that is
  // not one. A hit without events then reads as an empty text.
  const events = adobeHits('Confirmation').map(({ data }) => Reflect.get(Object(data), '&&events') ?? '');
  // The order of the two matchers matters: the first hit carries the purchase, and the second is a
  // plain page view.
  expect(events).toEqual([expect.stringContaining('purchase'), expect.not.stringContaining('purchase')]);
  expect(sentTo('appsFlyer', 'logEvent').filter(([name]) => name === 'af_purchase')).toHaveLength(1);
  expect(
    sentTo('dynatrace', 'enterAutoAction').filter(([name]) => name === 'order confirmation'),
  ).toHaveLength(1);
});

// The patterns end in $, so "Ada Byron" must be cut to "Ada" to pass. The empty name splits into
// an empty first name, which is falsy, and so the fallback "Customer" is used.
test.each([
  ['Ada Byron', /Thank You,\s+Ada$/],
  ['', /Thank You,\s+Customer$/],
])('a guest named "%s" is thanked', async (customerName, name) => {
  await confirm({ customerName });
  expect(screen.getByRole('heading', { name })).toBeOnTheScreen();
});

test('someone who has joined with another e-mail, and no name, still sees the order’s', async () => {
  await signInAs();
  // The member's first name is emptied before confirm starts the app, so the account has an e-mail
  // but no name. The name then has to come from the order, and the order's e-mail has to win over
  // the member's.
  Object.assign(sandbox().shop.members.get(shopSamples.member.id) ?? {}, { firstName: '' });
  await confirm({ customerInfo: anAccount({ email: 'guest@example.com' }), customerName: 'Ada Byron' });
  expect(screen.getByRole('heading', { name: /Thank You,\s+Ada$/ })).toBeOnTheScreen();
  expect(screen.getAllByText('guest@example.com')[0]).toBeOnTheScreen();
  expect(screen.queryByText(shopSamples.member.email)).not.toBeOnTheScreen();
});

test('a guest who signs in with Google stays with the confirmation', async () => {
  // Both switches and the answer of the sign-in page are set before the app starts, so they are in
  // place whenever it reads them.
  fakeDevice.storage.set('enableGoogleLogin', 'true').set('enableAppleLogin', 'true');
  fakeDevice.signIn = acceptSignIn;
  const { navigator, store } = await confirm();
  await pressWhenShown('Google');

  // The customer id shows that the sign-in has arrived, and the end of the orders' loading that
  // its follow-up is done. A look at the path before that could pass too early.
  await waitFor(() => expect(getCustomerId(store.getState())).toBeTruthy());
  await waitFor(() => expect(getIsOrdersLoading(store.getState())).toBe(false));
  expect(navigator.location.pathname).toBe('/cart/order-review');
  expect(screen.getByTestId('order-number')).toBeOnTheScreen();
});

test('after a sign-out on another tab, the confirmation gives way when its tab is next shown', async () => {
  await signInAs();
  const { navigator, store } = await confirm();
  await act(() => navigator.open('/account'));
  await act(() => logout(store.dispatch));
  // The sign-out must not move the shopper off the tab they are on. The confirmation lies in the
  // stack of another tab and is dealt with when that tab is selected.
  expect(navigator.location.pathname).toBe('/account');

  await act(() => Navigation.selectTab(2));
  await waitFor(() => expect(navigator.location.pathname).toBe('/discover'));
});

describe('a guest who signs in', () => {
  // The paths in the stack of the tab at index 2, from the bottom up. The confirmation is opened
  // in this tab.
  const paths = (navigator: Navigator) => navigator.stacks[2]?.children.map(({ pathname }) => pathname);

  it.each([
    ['a product', []],
    ['the next bag', ['/cart']],
  ])('over %s stays there, and finds the confirmation gone on coming back to it', async (_, onwards) => {
    const { navigator, store } = await confirm();
    await act(() => addToCart(store.dispatch, samples.polo.variantId));
    // For "the next bag" this is the product and then the cart, so the stack holds four paths and
    // two pops are needed to come back. For "a product" it holds three, and one pop is enough.
    const shownOn = [`/product/${samples.polo.id}`, ...onwards];
    for (const path of shownOn) await act(() => navigator.open(path));
    await act(() => signInMember(store));
    // Gives a wrong removal time to happen. The stack is expected to stay as it was, and an
    // immediate check would prove little.
    await act(() => sleep(100));
    expect(paths(navigator)).toEqual(['/discover', '/cart/order-review', ...shownOn]);

    for (const _path of shownOn) await act(() => navigator.pop());
    // The last pop uncovers the confirmation, which then closes itself, so the discover page is
    // left alone in the stack.
    await waitFor(() => expect(paths(navigator)).toEqual(['/discover']));
  });

  it('in a modal over a listing keeps the listing', async () => {
    const { navigator, store } = await confirm();
    await act(() => navigator.open('/inbox'));
    // The member signs in while the modal is up, so the listing is not the top view at that
    // moment. Closing the modal shows the listing again, which must not be taken for a return to
    // the confirmation.
    await act(() => Navigation.showModal({ component: { id: 'filter', name: 'noop' } }));
    await act(() => signInMember(store));
    await act(() => Navigation.dismissModal('filter'));
    await act(() => sleep(100));
    expect(paths(navigator)).toEqual(['/discover', '/cart/order-review', '/inbox']);
  });

  it('on a page over the confirmation is led home, and not back', async () => {
    const { navigator } = await confirm();
    await act(() => navigator.open(...toSignIn()));
    fireEvent.changeText(await screen.findByLabelText('Email Address'), shopSamples.member.email);
    fireEvent.changeText(screen.getByLabelText('Password'), shopSamples.member.password);
    await pressWhenShown('Sign In');
    await waitFor(() => expect(navigator.location.pathname).toBe('/for-you'));
    // The path is checked twice, before and after a pause, since a late step of the confirmation
    // below could still lead away from the page just reached.
    await act(() => sleep(100));
    expect(navigator.location.pathname).toBe('/for-you');
  });
});

test('the back key leads to the bag, and leaves the confirmation behind', async () => {
  const { navigator } = await confirm();
  await act(async () => void pressBack());
  // The whole stack is compared and not just the current path, because a bag opened above the
  // confirmation would have the right path and still allow a way back to it.
  await waitFor(() =>
    expect(navigator.stacks[2]?.children.map(({ pathname }) => pathname)).toEqual(['/discover', '/cart']),
  );
});

test('virtual gift cards show their recipient in place of an address', async () => {
  // The date is written month first, so 03/05/2027 has to appear as March 5 and not as May 3.
  const card = { c_isVGC: true, c_dateEDDFilled: '03/05/2027' };
  const recipients = ['friend@example.com', 'aunt@example.com'];
  // The recipient doubles as the item id, so the two cards are distinct lines of the order.
  await confirm({
    productItems: recipients.map((to) => anOrderLine({ ...card, itemId: to, c_giftRecipientEmail: to })),
  });
  for (const recipient of recipients) expect(screen.getByText(recipient)).toBeOnTheScreen();
  // Two cards share the date, and getByText would throw on more than one match.
  expect(screen.getAllByText('March 5, 2027')).not.toEqual([]);
  expect(screen.queryByText('Estimate Arrival')).not.toBeOnTheScreen();
});

test('a virtual gift card beside other goods shows its recipient, too', async () => {
  const card = { itemId: 'card', c_isVGC: true, c_giftRecipientEmail: 'friend@example.com' };
  // The plain line brings the arrival estimate, which the order of gift cards alone above must not
  // show.
  await confirm({ productItems: [anOrderLine(), anOrderLine(card)] });
  expect(screen.getByText('Estimate Arrival')).toBeOnTheScreen();
  expect(screen.getByText('friend@example.com')).toBeOnTheScreen();
});

test('an order collected whole shows no home delivery, and its instructions stand without the store, which another try brings', async () => {
  // The reading fails from before the app starts, so the pick-up section has to be drawn without
  // the details of the store.
  const reading = jest.spyOn(commerceDataSource, 'getStoreDetails').mockRejectedValue(new Error('down'));
  // Only the shipping method's id and the shipment's id differ from the home delivery. The order
  // keeps both shipments, but its one line belongs to the pick-up, which leaves the home shipment
  // without goods.
  const pickUp = { ...home, id: 'bopis', shippingMethod: { ...home.shippingMethod, id: 'BOPIS_Method' } };
  await confirm({
    shipments: [home, pickUp],
    productItems: [anOrderLine({ bopis: true, shipmentId: 'bopis' })],
    pickup: { storeId: '1001' },
  });
  expect(screen.getByText('Pick Up Summary')).toBeOnTheScreen();
  expect(screen.queryByRole('radio')).not.toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Pick up Information' }));
  expect(screen.getByRole('heading', { name: 'Pick Up Location' })).toBeOnTheScreen();
  // The real reading has to be back before the press, or the second try would fail like the first.
  reading.mockRestore();
  await pressWhenShown('Try again');
  expect(await screen.findByText('710 Madison Avenue')).toBeOnTheScreen();
});

test('a new member is invited to the style quiz until they answer', async () => {
  await signInAs();
  await confirm({}, { showStyleQuiz: true });
  // The press is wrapped in an async act so that the promises it starts can settle before the next
  // check.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'START NOW' })));

  await waitFor(() => expect(screen.queryByText('My Style Preferences')).not.toBeOnTheScreen());
  expect(sentTo('dynatrace', 'enterManualAction')).toContainEqual(['Take My Style']);
});
