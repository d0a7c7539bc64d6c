/*
 * Runs the dormant selectors against states built in two ways. Most cases load a cart, or nothing,
 * into a test store through the real reducers, then map the selectors over several states so that
 * each expected array reads in the same order as the carts. The last-step check instead gets a
 * hand-made state with an account slice only.
 */
import type { NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from '@/state/cart/cartActions';
import type { AppState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';
import { aCart, aCartLine, anAccount, usd } from '@/testing/records';
import {
  filtersStoreSelector,
  getCartErrorMessages,
  getCurrentStoreEvents,
  getDiscoverFetchLoading,
  getDonationProduct,
  getFreeShipping,
  getIsAccountLoading,
  getIsApplePayEnabled,
  getIsDonationProductOnlyCart,
  getIsGiftCardEnabled,
  getIsGiftCardOnlyPaymentMethod,
  getIsPayPalEnabled,
  getIsVirtualGiftCardOnlyCart,
  getOrder,
  getPaymentCreditCard,
  getPaymentInstrumentsSelector,
  getPermissionStatus,
  getSubtotal,
  getVirtualGiftCard,
  isRedirectedToLastStep,
  storesSelector,
} from './selectors';
import { setStoreFilters } from './setStoreFilters';

/**
 * Without `fields` no cart is dispatched, which differs from `storeWith({ items: [] })`, where a
 * cart is loaded but empty.
 */
function storeWith(fields?: Partial<NormalizedCart>) {
  const store = createTestStore();
  if (fields) store.dispatch({ type: cartActions.get.done, value: aCart(fields) });
  return store;
}

const giftCard = (amount: number) => ({
  id: `G${amount}`,
  paymentMethodId: 'GIFT_CERTIFICATE',
  amount: usd(amount),
});
const card = { id: 'C', paymentMethodId: 'CREDIT_CARD', amount: usd(5) };

it('tells e-gift cards and donations from other lines', () => {
  const eGift = aCartLine({ c_isVirtualGiftCard: true });
  const donation = aCartLine({ c_isDonationProduct: true });
  // The empty bag guards against `every` being true of an empty list, and the mixed bag must fail
  // both "only" selectors while each line is still found.
  const bags = [[], [eGift], [donation], [eGift, donation]].map((items) => storeWith({ items }).getState());

  expect(bags.map(getVirtualGiftCard)).toEqual([undefined, eGift, undefined, eGift]);
  expect(bags.map(getDonationProduct)).toEqual([undefined, undefined, donation, donation]);
  expect(bags.map(getIsVirtualGiftCardOnlyCart)).toEqual([false, true, false, false]);
  expect(bags.map(getIsDonationProductOnlyCart)).toEqual([false, false, true, false]);
});

it('tells a credit card from gift cards', () => {
  // With the gift card first, the last case shows that the credit card is found by its method and
  // not by its place.
  const states = [[], [giftCard(10)], [giftCard(10), card]].map((payments) =>
    storeWith({ payments }).getState(),
  );

  expect(states.map(getPaymentCreditCard)).toEqual([undefined, undefined, card]);
  expect(states.map(getIsGiftCardOnlyPaymentMethod)).toEqual([false, true, false]);
});

it.each([
  ['a default address and a valid card', true, false, true],
  ['no default address', false, false, false],
  ['only an expired card', true, true, false],
])(
  'says whether a member with %s may start at the last step',
  (_what, preferred, creditCardExpired, expected) => {
    // The account is spread first so that the addresses and cards of the case replace its own.
    const value = {
      ...anAccount(),
      addresses: [{ id: 'Home', preferred }],
      paymentInstruments: [{ paymentCard: { creditCardExpired } }],
    };
    // Other slices are absent, so a selector that began to read one would find it undefined here.
    expect(isRedirectedToLastStep({ account: { data: { loading: false, value } } } as AppState)).toBe(
      expected,
    );
  },
);

// Screens may read these before any load, so lists come out empty and flags false.
it.each<[(state: AppState) => unknown, unknown]>([
  [getIsAccountLoading, false],
  [getOrder, undefined],
  [getSubtotal, undefined],
  [getFreeShipping, undefined],
  [getIsApplePayEnabled, false],
  [getIsPayPalEnabled, false],
  [getIsGiftCardEnabled, false],
  [getCartErrorMessages, {}],
  [getPaymentInstrumentsSelector, []],
  [getDiscoverFetchLoading, false],
  [getPermissionStatus, undefined],
  [getCurrentStoreEvents, []],
  [storesSelector, []],
])('%p gives %j before anything has loaded', (select, expected) => {
  expect(select(storeWith().getState())).toEqual(expected);
});

it('keeps the fields of the last store search', () => {
  const store = storeWith();
  setStoreFilters(store.dispatch, { radius: '50', address: '10021' });
  expect(filtersStoreSelector(store.getState())).toEqual({ radius: '50', address: '10021' });
});
