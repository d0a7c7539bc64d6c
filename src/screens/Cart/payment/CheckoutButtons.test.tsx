/*
 * Drives the bag's checkout bar against a sandbox shop and staged vendor answers, and checks what
 * the shopper sees, where the navigator goes and what the shop ends up holding. Tests usually
 * start in openChoices, which fills the basket, loads the bag and the payment methods and opens
 * the sheet, and then press one way to pay. The wallet's sheet is replaced by a mock that answers
 * by itself and records its phases. That record and the hook that runs before authorising are
 * shared by the tests, so both are emptied after each one.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { debounce } from 'es-toolkit/function/debounce';
import { AccessibilityInfo } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { PaymentMethods } from '@/commerce/payments/types';
import { PaymentInstruments } from '@/commerce/records/payment';
import { useSettledOnLeave } from '@/foundation/hooks/useSettledOnLeave';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import type { AppStore } from '@/framework/app/types';
import * as modals from '@/framework/modals/showModal';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { stageVendorAnswer } from '@/platform/vendors/recording';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { readBagAtRest } from '@/state/cart/changeBasket';
import { checkBag } from '@/state/cart/checkBag';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { getCart, getGiftCards } from '@/state/selectors/cart';
import { addPayment } from '@/testing/addPayment';
import { newYorkAddress, requestsTo } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice, setAppState } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { addressRefusal, answerProviderPage } from '@/testing/providerPages';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { CheckoutButtons } from './CheckoutButtons';
import { usePaymentSheet } from './usePaymentSheet';

/** What the wallet's sheet has shown. */
const mockSheetPhases: string[] = [];
/**
 * Runs inside the mocked sheet just before it authorises, so a test can change the shop between
 * what the sheet showed and the payment. Jest hoists the factory below over the imports and lets
 * it refer to outer variables whose names begin with "mock".
 */
const mockBeforePaying = jest.fn();

// The shopper authorises as soon as the wallet's sheet lets them, and cancels when it refuses the address.
jest.mock('@/platform/vendors/wallet/sandboxSheet/presentSheet', () => ({
  // The promise resolves in the closed phase and in no other, so a session that never closes
  // leaves its caller waiting.
  presentSheet: (session: import('@/platform/vendors/wallet/sandboxSheet/types').SheetSession) =>
    new Promise<void>((resolve) => {
      const answer = () => {
        const { phase } = session.getState();
        // Recorded before the reaction to it: authorising or cancelling may change the phase at
        // once and call answer again, and a later push would then put the phases in the wrong
        // order.
        mockSheetPhases.push(phase);
        if (phase === 'ready') {
          mockBeforePaying();
          session.authorize();
        }
        if (phase === 'refused') session.cancel();
        if (phase === 'closed') resolve();
      };
      session.subscribe(answer);
      // Reads the phase that the session already has, whether or not subscribing reports it.
      answer();
    }),
}));

const { ApplePay, PayPal, Klarna, Checkout } = PaymentMethods;
const { paymentAvailable, addressIncorrect } = keys.errors;
const { orderYetToPlace } = keys.cart;

afterEach(() => {
  jest.restoreAllMocks();
  // Emptied in place, because the mocked sheet keeps pushing to this same array.
  mockSheetPhases.length = 0;
  // Reset, not just cleared: a clear would keep the implementation that one test gives it, and
  // later payments would run it too.
  mockBeforePaying.mockReset();
});

/**
 * Asks the sandbox shop, not the app's store, so the checks see what has really been saved there.
 */
const basket = () => sandbox().shop.readBasket();

interface Choices {
  fromStoreId?: string;
  email?: string;
  store?: AppStore;
}

/**
 * With false the bag stays mounted but counts as out of view, as when another screen lies over it.
 */
const bag = (isInView = true) => (
  <InViewContext value={isInView}>
    <CheckoutButtons buttons={[ApplePay, PayPal, Klarna, Checkout]} />
  </InViewContext>
);

/**
 * The order matters: the basket is filled before checkBag reads it, and both loads finish before
 * the render, since the bar draws nothing until the bag can be checked out. A test that passes its
 * own store can dispatch to the one the bar uses.
 */
async function openChoices({ fromStoreId, email, store = createTestStore() }: Choices = {}) {
  await commerceDataSource.addLines([{ productId: samples.polo.variantId, fromStoreId }]);
  if (email) await commerceDataSource.setCustomerInfo({ email });
  await Promise.all([checkBag(store), fetchAvailablePayments(store.dispatch)]);
  const { navigator } = renderWithApp(bag(), { store });
  await pressWhenShown('Checkout');
  return navigator;
}

it('takes off the gift card of another checkout once the shopper begins to pay here, and says so once', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  const store = createTestStore();
  const { id } = await commerceDataSource.addLines([{ productId: samples.polo.variantId }]);
  const { number, pin } = shopSamples.giftCards.large;
  const payment = { giftCertificateCode: number, giftCertificatePin: pin };
  await addPayment(store.dispatch, id, { paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE, ...payment });
  await Promise.all([checkBag(store), fetchAvailablePayments(store.dispatch)]);
  renderWithApp(bag(), { store });
  await act(() => readBagAtRest(store));
  // Showing the bag must not take the card off by itself. The bar waits until its sheet is
  // visible, because the other checkout may still be under way.
  expect(getGiftCards(store.getState())).toHaveLength(1);

  // The shop fails once.
  sandbox().breakRequest(/DELETE .*payment_instruments/, { status: 500 });
  await pressWhenShown('Checkout');
  await waitFor(() => expect(getGiftCards(store.getState())).toEqual([]));
  // Comparing the whole list of calls catches a second notice, although the first DELETE fails and
  // the card is gone only after a further try.
  expect(toast.mock.calls).toEqual([[string(keys.giftCardCheckout.enterAgain)]]);
});

describe('PayPal', () => {
  beforeEach(() => {
    // Takes the page's address from the first prop, whatever its name, and answers it in the
    // provider's place. Resolving with an object counts as an answer, unlike the undefined with
    // which another test gives a payment up.
    jest.spyOn(modals, 'showModal').mockImplementation(async (_modal, props) => {
      await answerProviderPage(String(Object.values(props)[0]));
      return {};
    });
  });

  it.each([
    [/shipping_methods/, { status: 500 }, paymentAvailable],
    [/PATCH .*payment_instruments/, addressRefusal, addressIncorrect],
  ])('tells of a failed %s until the sheet is closed', async (request, failure, message) => {
    const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
    const navigator = await openChoices();
    // Broken only after openChoices, so the bag loads as usual and the failure meets the PayPal
    // attempt.
    sandbox().breakRequest(request, failure);
    await pressWhenShown('PayPal');
    await screen.findByText(string(message));
    expect(announce).toHaveBeenCalledWith(string(message), expect.anything());
    expect(navigator.open).not.toHaveBeenCalled();

    await pressWhenShown('Close modal');
    expect(screen.queryByText(string(message))).not.toBeOnTheScreen();
  });

  it('says that nothing is ordered yet where a link has led on under the page of an approved payment', async () => {
    const navigator = await openChoices();
    // Replaces the answer set in beforeEach. The page is approved first and the bag goes out of
    // view before the modal resolves, so the approval comes back under another screen.
    jest.spyOn(modals, 'showModal').mockImplementation(async (_modal, props) => {
      await answerProviderPage(String(Object.values(props)[0]));
      screen.rerender(bag(false));
      return {};
    });
    // An open `act` would be cut short by the drawing in it.
    fireEvent.press(await screen.findByRole('button', { name: 'PayPal' }));
    await waitFor(() => expect(fakeDevice.alerts).toMatchObject([{ message: string(orderYetToPlace) }]));
    expect(navigator.open).not.toHaveBeenCalled();
  });

  it('tells of a payment that comes without an approval page', async () => {
    await openChoices();
    // Answers with the cart as it stands instead of adding the payment, so the attempt finds no
    // page to open.
    jest.spyOn(commerceDataSource, 'addPayment').mockImplementation(() => commerceDataSource.fetchCart());
    await pressWhenShown('PayPal');
    expect(await screen.findByText(string(paymentAvailable))).toBeOnTheScreen();
  });
});

it('puts no provider’s page in front of a shopper who has gone to another tab, and tells a failure there', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  // The hook is enough without the bar: the context says from the start that the bag is out of
  // view.
  const { result } = renderHook(usePaymentSheet, {
    wrapper: ({ children }) => <InViewContext value={false}>{children}</InViewContext>,
  });
  const showPage = jest.fn();
  await act(() => result.current.makeWayFor(showPage));
  expect(showPage).not.toHaveBeenCalled();

  act(() => result.current.showError('Declined'));
  // Out of view, the message goes to a toast and the sheet stays shut, so nothing opens over the
  // other tab.
  expect(toast).toHaveBeenCalledWith('Declined', { type: 'error' });
  expect(result.current.isVisible).toBe(false);
});

it("makes Klarna's address the billing address of a pick-up bag", async () => {
  const addressData = { ...newYorkAddress, emailAddress: 'ida@example.com' };
  jest.spyOn(modals, 'showModal').mockResolvedValue({ addressData });
  const navigator = await openChoices({ fromStoreId: sampleStores.stocked });
  await pressWhenShown('Klarna');

  await waitFor(() =>
    expect(navigator.open).toHaveBeenCalledWith('/cart/checkout', {
      comesFromBag: true,
      isFromExpressKlarna: true,
    }),
  );
  // Klarna's e-mail and address both reach the basket, but the address as the billing one alone,
  // since a bag that is picked up ships nothing.
  expect(basket()).toMatchObject({ email: 'ida@example.com', billingAddress: { city: 'New York' } });
  expect(basket()?.shippingAddress).toBeUndefined();
});

it.each([
  ['the pick-ups', false],
  ['the pick-ups, and brings their shipment,', true],
])(
  'leaves %s at the store to which another device moves them while Klarna asks who buys',
  async (_, leavesShipment) => {
    const navigator = await openChoices({ fromStoreId: sampleStores.stocked });
    jest.spyOn(modals, 'showModal').mockImplementation(async () => {
      // Moves the pick-ups while Klarna's modal is still open. The app's copy of the bag is out of
      // date from here on, and a write built on it would carry the lines back to the first store.
      sandbox().shop.movePickUps(sampleStores.alsoStocked, { leavesShipment });
      return { addressData: { ...newYorkAddress, emailAddress: 'ida@example.com' } };
    });
    await pressWhenShown('Klarna');
    await waitFor(() => expect(navigator.open).toHaveBeenCalled());
    // The basket's store and the line's store are checked separately, because one could be moved
    // back without the other.
    expect(basket()).toMatchObject({
      pickUpStoreId: sampleStores.alsoStocked,
      lines: [{ storeId: sampleStores.alsoStocked }],
    });
  },
);

describe('Apple Pay', () => {
  const postalAddress = {
    street: '1 Main St',
    city: 'Boston',
    state: 'MA',
    postalCode: '02108',
    ISOCountryCode: 'US',
  };
  const name = { givenName: 'Ida', familyName: 'Berg' };
  const contact = { name, postalAddress, emailAddress: 'ida@example.com', phoneNumber: '617 555 0100' };

  it('opens the Wallet app without a card, and asks again when the app comes back', async () => {
    // Staged before openChoices renders the bar, so its first question already finds no card.
    stageVendorAnswer('wallet', 'canMakePaymentsUsingNetworks', false);
    await openChoices();
    await pressWhenShown('Set up Apple Pay');
    expect(fakeDevice.openedLinks).toEqual(['wallet://']);

    stageVendorAnswer('wallet', 'canMakePaymentsUsingNetworks', true);
    // Two separate act calls let the app be seen leaving before it returns. In one call the two
    // states could be handled as a single update.
    act(() => setAppState('background'));
    act(() => setAppState('active'));
    expect(await screen.findByRole('button', { name: 'Apple Pay' })).toBeOnTheScreen();
  });

  it('takes out what a PayPal payment has left that was given up', async () => {
    const navigator = await openChoices();
    // Resolves with undefined, as a modal closed without an answer. The payment has been added to
    // the basket by then and stays on it.
    jest.spyOn(modals, 'showModal').mockResolvedValue(undefined);
    await pressWhenShown('PayPal');
    // Waits until the leftover exists; otherwise Apple Pay could succeed with nothing to take out
    // and the test would prove little.
    await waitFor(() => expect(basket()?.payments).toMatchObject([{ method: 'PayPal' }]));
    await pressWhenShown('Apple Pay');

    await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/cart/order-review', expect.anything()));
    expect(sandbox().shop.charges).toMatchObject([{ method: 'DW_APPLE_PAY' }]);
  });

  it('orders for pick-up without a shipping address', async () => {
    const navigator = await openChoices({ fromStoreId: sampleStores.stocked });
    await pressWhenShown('Apple Pay');

    await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/cart/order-review', expect.anything()));
    // Mapping the orders checks two things at once: there is exactly one, and it has no shipping
    // address.
    expect(sandbox().shop.orders.map((order) => order.basket.shippingAddress)).toEqual([undefined]);
  });

  it.each([
    ['fails the check', { ...contact, phoneNumber: '555' }, /Please enter a valid phone number/],
    [
      'the shop refuses',
      { ...contact, postalAddress: { ...postalAddress, postalCode: '00000' } },
      /review the shipping address/,
    ],
  ])('tells of an address that %s, after the choices have closed', async (_case, staged, message) => {
    // The first contact fails on its phone number, the second on a postal code that the shop turns
    // down, so both sources of a refusal are covered.
    stageVendorAnswer('wallet', 'contacts', [staged]);
    await openChoices();
    await pressWhenShown('Apple Pay');

    await screen.findByText(message);
    // The message is on screen while the choices are gone, so it has to be drawn outside their
    // sheet.
    expect(screen.queryByRole('button', { name: 'PayPal' })).not.toBeOnTheScreen();
    expect(sandbox().shop.orders).toHaveLength(0);
  });

  // Both rows place the order at the shop and lose the answer to it. They differ in whether the
  // app can read the order afterwards.
  it.each([
    ['confirms an order', 0, ['/cart/order-review', expect.anything()], ['success', 'closed']],
    [
      'calls an order that it cannot read neither paid nor failed',
      Infinity,
      ['/cart/checkout/order-not-placed', { mayBePlaced: true }],
      ['processing', 'closed'],
    ],
  ])('%s whose answer was lost', async (_case, times, destination, lastPhases) => {
    const navigator = await openChoices();
    sandbox().breakRequest(/POST .*\/orders/, 'lose-answer');
    // With times 0 no read is broken, so the order is found and the sheet ends in success. With
    // Infinity every read gets a 503, so the sheet closes straight from processing and the shopper
    // is told that the order may have been placed.
    sandbox().breakRequest(/GET .*\/orders/, { status: 503 }, { times });
    await pressWhenShown('Apple Pay');

    await waitFor(() => expect(navigator.open.mock.calls).toEqual([destination]));
    expect(mockSheetPhases.slice(-2)).toEqual(lastPhases);
    // One order in both rows: a lost answer must not make the app order a second time.
    expect(sandbox().shop.orders).toHaveLength(1);
  });

  it('counts in the "+" that was pressed just before', async () => {
    const store = createTestStore();
    // The delay of a minute outlasts the test, so the new quantity reaches the order only if
    // paying settles the pending call first.
    const plus = debounce(() => {
      // Looked up when the delayed call runs, not when it is made, because the store holds no item
      // yet at this point.
      const { itemId = '' } = getCart(store.getState())?.items[0] ?? {};
      void updateCartItem(store.dispatch, itemId, { quantity: 2 });
    }, 60_000);
    renderHook(() => useSettledOnLeave(plus));
    const navigator = await openChoices({ store });
    plus();
    await pressWhenShown('Apple Pay');

    await waitFor(() => expect(navigator.open).toHaveBeenCalledWith('/cart/order-review', expect.anything()));
    expect(sandbox().shop.orders[0]?.basket.lines).toMatchObject([{ quantity: 2 }]);
  });

  it('orders nothing when the bag has come to cost more than the sheet showed', async () => {
    await openChoices();
    // The sheet has shown the price of one polo. The second goes in through the shop itself, so
    // the app has not heard of it when the shopper authorises.
    mockBeforePaying.mockImplementation(() =>
      sandbox().shop.putInBasket(basket()?.customerId ?? '', samples.polo.variantId),
    );
    await pressWhenShown('Apple Pay');

    await screen.findByText(/has changed: .*order total/);
    expect(sandbox().shop.orders).toEqual([]);
  });

  it('puts the shopper’s e-mail back after a declined order, also on a bag without an address', async () => {
    await openChoices({ email: 'member@example.com' });
    // A 400 is a plain refusal, unlike a lost answer: no order exists, so the basket lives on and
    // needs its old e-mail.
    sandbox().breakRequest(/POST .*\/orders/, { status: 400, body: { fault: {} } });
    await pressWhenShown('Apple Pay');
    // The test's, the wallet's and the one that puts it back.
    await waitFor(() => expect(requestsTo(/\/baskets\/[^/]+\/customer$/)).toHaveLength(3));
    // The count above comes first for a reason: before the wallet's write the basket still has
    // this e-mail from openChoices, and the check would pass at once.
    await waitFor(() => expect(basket()?.email).toBe('member@example.com'));
  });

  it('explains an order whose item has sold out', async () => {
    const navigator = await openChoices();
    // Sold out after the bag was loaded, so the choices still stand open and the order is what
    // fails.
    sandbox().shop.sellOut(samples.polo.variantId);
    await pressWhenShown('Apple Pay');

    const destination = ['/cart/checkout/order-not-placed', { isItemNotAvailable: true }];
    await waitFor(() => expect(navigator.open.mock.calls).toEqual([destination]));
  });

  it('puts no sheet in front of a shopper who has left the bag', async () => {
    await openChoices();
    const button = await screen.findByRole('button', { name: 'Apple Pay' });
    // Holds the request that adds the payment, which the wallet's sheet has to wait for.
    const preparation = sandbox().breakRequest(/POST .*payment_instruments/, 'stall');
    // Waits until the stalled request has arrived, so the shopper leaves in the middle of the
    // preparation and not before it.
    await act(async () => {
      fireEvent.press(button);
      await preparation.reached;
    });
    screen.unmount();
    const bagReads = () => requestsTo(/GET .*baskets$/).length;
    // Counted while the attempt is still stalled, so a higher count later shows that it has run to
    // its end.
    const earlierReads = bagReads();
    preparation.mend();

    // An attempt without an order ends with a look at the bag.
    await waitFor(() => expect(bagReads()).toBeGreaterThan(earlierReads));
    // Checked only after that read. Any earlier, an empty record would prove nothing, as the sheet
    // might still come.
    expect(mockSheetPhases).toEqual([]);
  });

  it('tells when the sheet cannot even be shown', async () => {
    await openChoices();
    // The payment is added at the shop before the wallet's sheet is presented, so this failure has
    // to be told in the bag's own sheet.
    sandbox().breakRequest(/POST .*payment_instruments/, { status: 500 });
    await pressWhenShown('Apple Pay');
    expect(await screen.findByText(string(paymentAvailable))).toBeOnTheScreen();
  });
});
