/*
 * Exercises the way from the bag to the checkout while the basket is still changing, on a
 * sandboxed shop. Most cases stall one request, start a change, go on to the checkout and let the
 * request finish, then look at which screen is open and whether the shopper reads that something
 * "has changed". Changes made through the app must pass without such news, while changes written
 * straight into the sandbox's basket must be told or used. The order within a case matters: the
 * stall is set before the change, and the request must have been reached before it is mended.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { takeTurn } from '@/state/cart/changeBasket';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { pressWhenShown, wordsOf } from '@/testing/interactions';
import { bagLine, bagSettles } from '@/testing/openBag';
import { type Bag, fillBag, placeOrder, reachPayment } from '@/testing/openCheckout';
import { fillCard } from '@/testing/paymentStep';
import { sandbox } from '@/testing/sandbox';

const { polo, sale, singleVariant: cap } = samples;
/**
 * Matches the change or removal of one existing line, whose path goes on after "/items/". A POST
 * that adds a line does not match, so it would not be stalled.
 */
const LINE = /(PATCH|DELETE) .*\/items\//;

/**
 * Reads what the shop holds, not the app's store, so a check against it proves that the change has
 * arrived there.
 */
const basket = () => sandbox().shop.readBasket();
/**
 * Relies on the polo being the first line of the bag, as it is in the lines that the cases fill
 * in.
 */
const pressOnPolo = (name: string) => fireEvent.press(bagLine(0).getByRole('button', { name }));
/**
 * Goes past the app, which can therefore learn of the new line only from a later answer of the
 * shop.
 */
const addElsewhere = () => sandbox().shop.putInBasket(basket()?.customerId ?? '', sale.variantId);
/**
 * A query that gives null when the text is absent, so that one helper serves for both the open and
 * the unopened checkout.
 */
const steps = () => screen.queryByText('1. Shipping Address');
const news = () => wordsOf(screen.queryAllByText(/has changed/));

/**
 * Starts with one polo to ship and one cap to pick up at a store. Whatever a case passes in
 * replaces the defaults, so `lines: [polo]` leaves the cap out.
 */
async function openBag(bag: Bag = {}) {
  const app = await fillBag({ lines: [polo, { ...cap, storeId: sampleStores.stocked }], ...bag });
  await act(() => app.navigator.open('/cart'));
  await bagSettles();
  return app;
}

/** The bag's own, and then the sheet's. */
const checkoutButton = () => screen.getAllByRole('button', { name: 'Checkout' }).at(-1) ?? screen.root;

/**
 * Checkout is pressed twice: the first press opens the sheet with the payment options, and the
 * second, on the sheet's own button, asks for the steps. The wait between them is needed, because
 * until the sheet is there the last such button is still the bag's.
 */
async function checkOut() {
  await pressWhenShown('Checkout');
  await screen.findByText(/^Payment options at/);
  await act(async () => fireEvent.press(checkoutButton()));
}

describe('a change of the bag that is under way', () => {
  // Each row gives a name, the request to hold up, the change, and the part of the basket to
  // expect afterwards. For "Pick Up" that is 2, the cap that was a pick-up from the start and the
  // polo that becomes one.
  it.each<[string, RegExp | string, () => unknown, object]>([
    ['"+"', LINE, () => pressOnPolo('Increase'), { [polo.variantId]: 2, [cap.variantId]: 1 }],
    ['"Remove"', LINE, () => pressOnPolo('Remove cart item'), { [cap.variantId]: 1 }],
    ['"Move"', LINE, () => pressOnPolo('Move cart item'), { [cap.variantId]: 1 }],
    ['"Pick Up"', '/products/', () => pressOnPolo('Pick Up'), { pickUps: 2 }],
    [
      'a promo code',
      /POST .*coupons/,
      async () => {
        await pressWhenShown('Apply a Promo Code');
        fireEvent.changeText(await screen.findByLabelText('Promo Code'), shopSamples.coupons.tenPercentOff);
        fireEvent.press(screen.getByText('Apply Promo Code'));
      },
      { codes: 1 },
    ],
    [
      'a gift box',
      LINE,
      async () => {
        await pressWhenShown('Gift Options');
        fireEvent.press((await screen.findAllByLabelText('Add gift box'))[0] ?? screen.root);
      },
      { [samples.giftBox.variantId]: 1 },
    ],
  ])(
    'such as %s, is made before the checkout opens, and is no news there',
    async (_, request, change, outcome) => {
      await openBag();
      const stalled = sandbox().breakRequest(request, 'stall');
      await change();
      await checkOut();
      // From here until the mend the change is certain to be unanswered, which is what gives the
      // two checks below their meaning.
      await act(() => stalled.reached);
      expect(checkoutButton()).toBeBusy();
      expect(steps()).not.toBeOnTheScreen();

      stalled.mend();
      await waitFor(() => expect(steps()).toBeOnTheScreen(), { timeout: 5000 });
      // Quantities are laid out by variant beside the two counts, so that every row can name just
      // the entries it cares about.
      const { quantities, lines = [], coupons } = basket() ?? {};
      const pickUps = lines.filter(({ storeId }) => storeId).length;
      expect({ ...quantities, pickUps, codes: coupons?.length }).toMatchObject(outcome);
      expect(news()).toEqual([]);
    },
  );

  it('leaves the shopper in the bag when it fails', async () => {
    await openBag();
    // The removal gets a 500, and the basket read is held until Checkout has been pressed in the
    // bag and in the sheet. The failure is thus dealt with while the shopper is already waiting
    // for the checkout.
    const read = sandbox().breakRequest(/GET .*baskets/, 'stall');
    sandbox().breakRequest(LINE, { status: 500 });
    pressOnPolo('Remove cart item');
    await checkOut();
    await act(() => read.reached);
    read.mend();

    expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
    await waitFor(() => expect(screen.queryByText(/^Payment options at/)).not.toBeOnTheScreen());
    expect(steps()).not.toBeOnTheScreen();
  });

  it('opens no checkout once the shopper has closed the sheet, nor for an empty bag', async () => {
    await openBag({ lines: [polo] });
    const step = sandbox().breakRequest(LINE, 'stall');
    pressOnPolo('Increase');
    await checkOut();
    await act(() => step.reached);
    // Closing comes before the mend, so the change completes with no sheet left to lead on to the
    // steps. "Qty: 2" then shows that the change itself was kept.
    await pressWhenShown('Close modal');
    step.mend();
    await screen.findByText('Qty: 2');
    await waitFor(() => expect(checkoutButton()).not.toBeBusy());
    expect(steps()).not.toBeOnTheScreen();

    // Needs a stall of its own, since the first has been mended. The polo is the only line here,
    // so its removal empties the bag.
    const removal = sandbox().breakRequest(LINE, 'stall');
    pressOnPolo('Remove cart item');
    await checkOut();
    await act(() => removal.reached);
    removal.mend();
    expect(await screen.findByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
    expect(steps()).not.toBeOnTheScreen();
  });

  it('is waited for by a link to the checkout, too', async () => {
    const { navigator } = await openBag();
    const step = sandbox().breakRequest(LINE, 'stall');
    pressOnPolo('Increase');
    await act(() => navigator.open('/cart/checkout'));
    await act(() => step.reached);
    expect(steps()).not.toBeOnTheScreen();

    step.mend();
    await waitFor(() => expect(steps()).toBeOnTheScreen());
    expect(news()).toEqual([]);
  });
});

describe('what another device has changed', () => {
  it('is told in the checkout, also when it came with the answer to an own change', async () => {
    await openBag();
    const step = sandbox().breakRequest(LINE, 'stall');
    pressOnPolo('Increase');
    await checkOut();
    await act(() => step.reached);
    // Has to happen between the arrival of the request and its answer. The answer to the shopper's
    // own "+" then also carries a line that the shopper did not add.
    addElsewhere();
    step.mend();

    await waitFor(() => expect(steps()).toBeOnTheScreen());
    expect(news()).toEqual([expect.stringContaining('items.')]);
  });

  it('of the address is where the order goes', async () => {
    await openBag({ addressed: true });
    await pressWhenShown('Checkout');
    await screen.findByText(/^Payment options at/);
    await act(() => takeTurn(async () => undefined));
    const { id = '' } = basket() ?? {};
    // Alters the shop's record after the sheet has opened and before its button is pressed. The
    // last check of the case makes sure that the checkout has not written the earlier address
    // back.
    Object.assign(sandbox().shop.baskets.get(id) ?? {}, { shippingAddress: shopSamples.addresses.boston });
    await act(async () => fireEvent.press(checkoutButton()));
    expect(await screen.findByText(/88 Chestnut St/)).toBeOnTheScreen();
    expect(basket()?.shippingAddress?.city).toBe('Boston');
  });

  it('keeps Apple Pay back, whose sheet names no items', async () => {
    await openBag({ lines: [polo] });
    const step = sandbox().breakRequest(LINE, 'stall');
    pressOnPolo('Increase');
    await pressWhenShown('Checkout');
    const applePay = await screen.findByRole('button', { name: 'Apple Pay' });
    await act(async () => void fireEvent.press(applePay));
    await act(() => step.reached);
    addElsewhere();
    step.mend();

    expect(await screen.findByText(/has changed: items\./)).toBeOnTheScreen();
    // The news alone would not be enough: no payment instrument may have been sent for a basket
    // whose items the shopper has not seen.
    expect(requestsTo('payment_instruments')).toEqual([]);
  });
});

it('a change that the shopper makes on another tab is no news in the checkout', async () => {
  const { store } = await reachPayment();
  const [line] = getCartItems(store.getState());
  await act(() => Navigation.selectTab(1));
  // Goes through the app's own store, unlike `addElsewhere`, and so counts as the shopper's doing.
  // The order at the end must carry the new quantity.
  await act(() => updateCartItem(store.dispatch, line?.itemId ?? '', { quantity: 2 }));
  await act(() => Navigation.selectTab(0));
  expect(news()).toEqual([]);

  await fillCard();
  await placeOrder();
  expect(sandbox().shop.orders).toMatchObject([{ basket: { lines: [{ quantity: 2 }] } }]);
});
