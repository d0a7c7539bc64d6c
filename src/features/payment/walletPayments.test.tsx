/*
 * Drives the PayPal and Klarna hooks against the sandbox backend and checks what the shopper is
 * told, which page opens, and what is ordered and charged. `atPaymentStep` fills a basket, loads
 * it into a store and renders `Step`, whose ref hands the hooks' functions to `run`. The
 * provider's page is a mocked `showModal` that approves at once unless a test replaces it. Tests
 * break requests or change the sandbox's basket directly, and do so before the press or while the
 * page is open, because the outcome depends on that moment.
 */
import { act, waitFor } from '@testing-library/react-native';
import { Decimal } from 'decimal.js';
import { createRef, type Ref, useImperativeHandle } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { orderParts } from '@/commerce/orders/orderParts';
import type { AddressRequest } from '@/commerce/records/address';
import { PaymentInstruments } from '@/commerce/records/payment';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { getUrlQueryParam } from '@/foundation/utils/url';
import * as modals from '@/framework/modals/showModal';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { samples } from '@/sandbox/catalogue/samples';
import { newId } from '@/sandbox/shop/newId';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { takeTurn } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { addWalletPayment } from '@/state/cart/payments';
import { getCart, getTotal } from '@/state/selectors/cart';
import { addPayment } from '@/testing/addPayment';
import { newYorkAddress } from '@/testing/commerce';
import { createTestStore } from '@/testing/createTestStore';
import { addressRefusal, answerProviderPage } from '@/testing/providerPages';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { describeOrderChanges } from './describeOrderChanges';
import { useKlarna } from './klarna/useKlarna';
import { usePayPal } from './payPal/usePayPal';
import type { SetPaymentError } from './types';
import { useOpenOrderReview } from './useOpenOrderReview';
import { usePurchase } from './usePurchase';

type Handlers = ReturnType<typeof usePayPal> & ReturnType<typeof useKlarna>;

interface StepProps {
  ref: Ref<Handlers>;
  setPaymentError: SetPaymentError;
  addNotice: (notice: string) => void;
}

/**
 * Hooks run only inside a component, so this one renders nothing and hands their functions out
 * through its ref.
 */
function Step({ ref, setPaymentError, addNotice }: StepProps) {
  const purchases = usePurchase({
    openOrderReview: useOpenOrderReview(),
    setPaymentError,
    addNotice,
    // Changes to the order end up in the same spy as plain notices, so `notices()` shows both as
    // text.
    addChanges: (changes) => addNotice(describeOrderChanges(changes)),
  });
  const payPal = usePayPal(purchases);
  const klarna = useKlarna({ ...purchases, setPaymentError });
  // Without a dependency list the ref is renewed after every render, so `run` doesn't call
  // functions that still hold an earlier render's state.
  useImperativeHandle(ref, () => ({ ...payPal, ...klarna }));
  return null;
}

// Takes the spies off `showModal` and `calculateBasket`, which would otherwise reach into the next
// test.
afterEach(() => jest.restoreAllMocks());

/**
 * Stands in for `showModal`: it takes the value of the modal's first prop as the page's address,
 * whatever that prop is called, and so serves both providers. The address must therefore stay the
 * first prop. The answer has the shape of Klarna's result, with the redirect result read from the
 * address that the page returned to.
 */
const approve: typeof modals.showModal = async (_modal, props) => {
  const returnedTo = await answerProviderPage(String(Object.values(Object(props))[0]));
  return Object({ klarnaRedirectResult: getUrlQueryParam('redirectResult', returnedTo) });
};

/** The total once another device has added a second polo. */
const TWO_POLOS = '254.53';

/**
 * Writes to the sandbox's basket past the store, which keeps showing one polo until it fetches
 * again.
 */
const addPoloElsewhere = () =>
  sandbox().shop.putInBasket(sandbox().shop.readBasket()?.customerId ?? '', samples.polo.variantId);

/** A basket at the payment step, whose shopper approves on any provider's page. */
async function atPaymentStep({ isInView = true } = {}) {
  // The backend's basket is completed first, and the one `fetchCart` at the end brings it into the
  // store. `run` reads the bag from there and throws when there is none.
  const store = createTestStore();
  const { id } = await commerceDataSource.addLines([{ productId: samples.polo.variantId }]);
  await commerceDataSource.setCustomerInfo({ email: 'shopper@example.com' });
  await commerceDataSource.setShipmentAddress({
    shipmentId: 'me',
    useAsBilling: true,
    address: newYorkAddress,
  });
  await commerceDataSource.addShippingMethod(id, 'me', '2DAY');
  await fetchCart(store.dispatch);

  // The default for all pages. A test's `mockImplementationOnce` replaces it for the next page
  // only, after which pages are approved again.
  const showPage = jest.spyOn(modals, 'showModal').mockImplementation(approve);
  const setPaymentError = jest.fn();
  const addNotice = jest.fn();
  const handlers = createRef<Handlers>();
  const { navigator } = renderWithApp(
    <InViewContext value={isInView}>
      <Step ref={handlers} setPaymentError={setPaymentError} addNotice={addNotice} />
    </InViewContext>,
    { store },
  );

  return {
    store,
    showPage,
    navigator,
    // Passes what the shopper sees at the moment of the press: the parts of the order come from
    // the store's bag, not from the backend's. This is how a test lets the two differ.
    run(name: Exclude<keyof Handlers, 'handleUseKlarnaPayment'>, ...billing: AddressRequest[]) {
      const cart = getCart(store.getState());
      if (!cart) throw new Error('There is no bag.');
      return act(async () => handlers.current?.[name](orderParts(cart), ...billing));
    },
    // An error that is cleared would appear here as an empty text, so an empty list means that
    // `setPaymentError` was not called at all.
    errors: () => setPaymentError.mock.calls.map(([{ error }]) => error),
    notices: () => addNotice.mock.calls.map(([notice]) => notice),
  };
}

const { paymentAvailable, paymentProcess, addressIncorrect, orderSubmit } = keys.errors;
const outage = { status: 500 };

// The same provider, request and body can lead to different messages: PayPal's address refusal
// counts as one with its own status, but with status 500 it becomes the general payment message.
// `as const` keeps the handler names literal, which `run` asks for.
it.each([
  ['handlePlaceWithPayPal', /POST .*payment_instruments/, outage, paymentAvailable],
  ['handlePlaceWithPayPal', /PATCH .*payment_instruments/, addressRefusal, addressIncorrect],
  [
    'handlePlaceWithPayPal',
    /PATCH .*payment_instruments/,
    { ...addressRefusal, status: 500 },
    paymentProcess,
  ],
  ['handlePlaceWithKlarna', /POST .*payment_instruments/, outage, paymentAvailable],
  ['handlePlaceWithKlarna', /shippingMethodPricesInclude/, outage, paymentProcess],
  ['handlePlaceWithKlarna', /POST .*\/orders/, addressRefusal, addressIncorrect],
  ['handlePlaceWithKlarna', /POST .*\/orders/, outage, orderSubmit],
] as const)('%s tells of a failed %s', async (handler, request, failure, message) => {
  // The request fails however often it is sent, so a repeat within the handler can't rescue the
  // payment.
  const step = await atPaymentStep();
  sandbox().breakRequest(request, failure, { times: Infinity });
  await step.run(handler);

  expect(step.errors()).toEqual([string(message)]);
  expect(sandbox().shop.orders).toHaveLength(0);
});

describe.each(['handlePlaceWithPayPal', 'handlePlaceWithKlarna'] as const)(
  '%s, when the order’s answer is lost,',
  (handler) => {
    // `times` says how often reading the orders fails. With 0 the order can be found despite its
    // lost answer and is confirmed; with `Infinity` it stays unknown, and the shopper hears that
    // it may have been placed.
    it.each([
      ['confirms the order', 0, ['/cart/order-review', expect.anything()]],
      [
        'says that an order it cannot read may have been placed',
        Infinity,
        ['/cart/checkout/order-not-placed', { mayBePlaced: true }],
      ],
    ])('%s', async (_, times, destination) => {
      const step = await atPaymentStep();
      sandbox().breakRequest(/POST .*\/orders/, 'lose-answer');
      sandbox().breakRequest(/GET .*\/orders/, outage, { times });
      await step.run(handler);

      expect(step.navigator.open.mock.calls).toEqual([destination]);
      expect(step.errors()).toEqual([]);
    });
  },
);

it.each(['handlePlaceWithPayPal', 'handlePlaceWithKlarna'] as const)(
  '%s explains an order whose item has sold out',
  async (handler) => {
    // `whyNotPlaced` has a reason for this failure, so `tell` opens the screen for it and never
    // asks for a message in the payment step. Hence the empty list of errors.
    const step = await atPaymentStep();
    sandbox().shop.sellOut(samples.polo.variantId);
    await step.run(handler);

    expect(step.navigator.open.mock.calls).toEqual([
      ['/cart/checkout/order-not-placed', { isItemNotAvailable: true }],
    ]);
    expect(step.errors()).toEqual([]);
  },
);

it.each([
  ['was refused', () => sandbox().breakRequest(/POST .*\/orders/, outage)],
  ['had an item that has sold out', () => sandbox().shop.sellOut(samples.polo.variantId)],
  ['has changed since the approval', addPoloElsewhere],
])('takes the PayPal payment out of the basket after an order that %s', async (_, happen) => {
  // The trouble starts after the approval and before the order, when the basket already holds a
  // PayPal payment that has lost its use.
  const step = await atPaymentStep();
  step.showPage.mockImplementationOnce(async (...page) => {
    const result = await approve(...page);
    happen();
    return result;
  });
  await step.run('handlePlaceWithPayPal');

  // `tell` starts the withdrawal without awaiting it, so the payment may still be there when the
  // handler has ended.
  await waitFor(() => expect(sandbox().shop.readBasket()?.payments).toEqual([]));
});

// With `mayBePlaced`, `tell` skips the withdrawal: the payment may belong to an order that exists.
it('leaves the PayPal payment of an order that may still be placed', async () => {
  const step = await atPaymentStep();
  sandbox().breakRequest(/POST .*\/orders/, { status: 504 });
  await step.run('handlePlaceWithPayPal');

  // An empty turn lets basket changes that are already waiting go first, so a withdrawal would
  // show in the next check.
  await act(() => takeTurn(async () => undefined));
  expect(sandbox().shop.readBasket()?.payments).toHaveLength(1);
});

// The first page closes without an approval. The express handler must then open a page of its own,
// which makes two, rather than order with the payment left by the first attempt.
it('places no express PayPal order that the shopper has not approved', async () => {
  const step = await atPaymentStep();
  step.showPage.mockResolvedValue(undefined);
  await step.run('handlePlaceWithPayPal');
  await step.run('handlePlaceWithExpressPayPal');

  expect(step.showPage).toHaveBeenCalledTimes(2);
  expect(step.errors()).toEqual([]);
  expect(sandbox().shop.orders).toEqual([]);
});

it.each([
  ['places the order that the shopper approved in the bag', '134.76', 0],
  ['has PayPal ask again when the bag costs something else by now', TWO_POLOS, 1],
])('%s', async (_, charged, pages) => {
  // `pages` is both the expected number of pages and the switch for the second polo. The payment
  // is approved for 134.76; with the polo the bag costs 254.53, so PayPal has to ask once more.
  // Fetching the cart before the press lets the store know the new total, which leaves the
  // approval as the only thing out of date.
  const step = await atPaymentStep();
  const { dispatch } = step.store;
  const { payments } = await addWalletPayment(dispatch, PaymentInstruments.PAYPAL, { isFromCart: true });
  await answerProviderPage(payments[0]?.payPalMerchantURL ?? '');
  await commerceDataSource.updatePayment(undefined, payments[0]?.id ?? '', { paymentMethodId: 'PayPal' });
  if (pages) addPoloElsewhere();
  await fetchCart(dispatch);
  await step.run('handlePlaceWithExpressPayPal');

  expect(step.showPage).toHaveBeenCalledTimes(pages);
  expect(sandbox().shop.charges).toMatchObject([{ method: 'PayPal', amount: charged }]);
});

// The bag costs 134.76 and the gift card pays 10.00 of it, which leaves 124.76 for Klarna. The
// charges are compared in order, the gift card first.
it('charges Klarna only what a gift card leaves', async () => {
  const step = await atPaymentStep();
  const { number, pin } = shopSamples.giftCards.small;
  const amount = makeCurrency({ value: 10 });
  const giftCard = {
    paymentMethodId: 'GIFT_CERTIFICATE',
    giftCertificateCode: number,
    giftCertificatePin: pin,
    amount,
  };
  await act(() => addPayment(step.store.dispatch, undefined, giftCard));
  await step.run('handlePlaceWithKlarna');

  expect(sandbox().shop.charges.map((charge) => charge.amount)).toEqual(['10.00', '124.76']);
});

it.each([
  ['before the press', false],
  ['while they were on its page', true],
])('has Klarna bill whom the shopper saw, though another device has changed that %s', async (_, isLate) => {
  // The basket's billing address is changed in place in the sandbox, so the store doesn't hear of
  // it. The order must still carry the New York address that `run` passes on.
  const step = await atPaymentStep();
  const { shop } = sandbox();
  const billElsewhere = () =>
    Object.assign(shop.baskets.get(shop.readBasket()?.id ?? '') ?? {}, {
      billingAddress: shopSamples.addresses.boston,
    });
  if (!isLate) billElsewhere();
  step.showPage.mockImplementationOnce(async (...page) => {
    if (isLate) billElsewhere();
    return approve(...page);
  });
  await step.run('handlePlaceWithKlarna', newYorkAddress);

  expect(shop.orders).toMatchObject([{ basket: { billingAddress: { city: newYorkAddress.city } } }]);
});

/** As a card does that was declined, or whose request came late. */
function leaveCardPayment() {
  // The payment covers the whole price of one polo, 134.76, and goes straight into the sandbox's
  // basket. If it stayed there, it would show up next to the provider's own charge.
  const { shop } = sandbox();
  const [card] = shop.members.get(shopSamples.member.id)?.cards ?? [];
  if (!card) throw new Error('The member has no card.');
  shop.baskets
    .get(shop.readBasket()?.id ?? '')
    ?.payments.push({ method: 'CREDIT_CARD', card, id: newId(), amount: new Decimal(134.76) });
}

describe.each(['handlePlaceWithPayPal', 'handlePlaceWithKlarna'] as const)('%s', (handler) => {
  // The basket holds a card payment and an abandoned Klarna attempt before the press, and gets
  // another card payment while the page is open. One removal also loses its answer, which must not
  // surface as an error. The list of charges has to match in length too, so a single entry shows
  // that nothing left behind was charged.
  it('takes out what other attempts have left, also while the shopper was on its page', async () => {
    const step = await atPaymentStep();
    leaveCardPayment();
    step.showPage.mockResolvedValueOnce(undefined);
    await step.run('handlePlaceWithKlarna');
    step.showPage.mockImplementationOnce(async (...page) => {
      leaveCardPayment();
      return approve(...page);
    });
    sandbox().breakRequest(/DELETE .*payment_instruments/, 'lose-answer');
    await step.run(handler);

    expect(step.errors()).toEqual([]);
    expect(sandbox().shop.charges).toMatchObject([{ amount: '134.76' }]);
  });

  // The first press sends the parts of a one-polo bag, which no longer fit the backend's. It ends
  // in a notice before any page opens, and the store has the new bag by then. The second press
  // therefore sends two polos and is charged 254.53.
  it('asks nobody to approve what another device has added to the bag, but tells of it', async () => {
    const step = await atPaymentStep();
    addPoloElsewhere();
    await step.run(handler);
    expect(step.showPage).not.toHaveBeenCalled();
    expect(step.notices()).toEqual([expect.stringContaining('items, order total')]);

    await step.run(handler);
    expect(sandbox().shop.charges).toMatchObject([{ amount: TWO_POLOS }]);
  });

  // Here the bag still fits at the press and changes only between approval and order, so the page
  // has been shown by the time the change is noticed. The store must hold the new total
  // afterwards, or the second press would be turned back as well.
  it('orders nothing when the total changes after the approval, and then for the new total', async () => {
    const step = await atPaymentStep();
    step.showPage.mockImplementationOnce(async (...page) => {
      const result = await approve(...page);
      addPoloElsewhere();
      return result;
    });
    await step.run(handler);
    expect(step.notices()).toHaveLength(1);
    expect(sandbox().shop.orders).toEqual([]);
    expect(getTotal(step.store.getState())?.value.toFixed(2)).toBe(TWO_POLOS);

    await step.run(handler);
    expect(sandbox().shop.charges).toMatchObject([{ amount: TWO_POLOS }]);
  });

  /** From now on, the backend's baskets come without these members of their payments. */
  function dropFromPayments(...members: string[]) {
    // Bound before the spy takes the method's place; calling it by name inside the mock would call
    // the mock again.
    const calculate = commerceDataSource.calculateBasket.bind(commerceDataSource);
    // The members are set to undefined and spread last, so they overwrite the payment's own
    // values.
    const blanks = Object.fromEntries(members.map((member) => [member, undefined]));
    jest.spyOn(commerceDataSource, 'calculateBasket').mockImplementation(async (...args) => {
      const cart = await calculate(...args);
      return { ...cart, payments: cart.payments.map((payment) => ({ ...payment, ...blanks })) };
    });
  }

  // Both page addresses are dropped in one case, so that it serves either provider. The message
  // for a missing order number depends on the `handler` of the surrounding block.
  it.each([
    [['payPalMerchantURL', 'klarnaPaymentURL'], paymentAvailable],
    [['sfccOrderNumber'], handler === 'handlePlaceWithKlarna' ? orderSubmit : paymentProcess],
  ])('tells of a payment without %j', async (members, message) => {
    const step = await atPaymentStep();
    dropFromPayments(...members);
    await step.run(handler);

    expect(step.errors()).toEqual([string(message)]);
    expect(sandbox().shop.orders).toHaveLength(0);
  });

  // The payment is already in the basket when the hook finds the step out of view. It then stops
  // silently, with neither a page nor an error.
  it('opens no page once the shopper has gone to another tab', async () => {
    const step = await atPaymentStep({ isInView: false });
    await step.run(handler);

    expect(sandbox().shop.readBasket()?.payments).toHaveLength(1);
    expect(step.showPage).not.toHaveBeenCalled();
    expect(step.errors()).toEqual([]);
  });
});
