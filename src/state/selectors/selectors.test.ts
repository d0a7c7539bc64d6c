import type { NormalizedCart } from '@/commerce/records/cart';
import { setStoreFilters } from '@/state/bopis/choices';
import { cartActions } from '@/state/cart/cartActions';
import { setNetworkStatus } from '@/state/global/setters';
import type { AppState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';
import { aCart, aCartLine, anAccount, usd } from '@/testing/records';
import * as account from './account';
import * as bopis from './bopis';
import * as cart from './cart';
import { getCurrentStoreEvents, getPermissionStatus } from './inStore';
import { getIsApplePayEnabled, getIsGiftCardEnabled, getIsPayPalEnabled } from './product';
import { getWishlistData, getWishlistProductIds } from './wishlist';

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

it.each([
  ['no bag', undefined],
  ['a bag', { payments: [giftCard(10), card] }],
])('gives the same references after an unrelated change, with %s', (_what, fields) => {
  const store = storeWith(fields);
  const selectors: [string, (state: AppState) => unknown][] = Object.entries({
    ...account,
    ...bopis,
    ...cart,
    getWishlistData,
    getWishlistProductIds,
  });
  const before = selectors.map(([, select]) => select(store.getState()));

  setNetworkStatus(store.dispatch, false);

  const changed = selectors.filter(([, select], index) => select(store.getState()) !== before[index]);
  expect(changed.map(([name]) => name)).toEqual([]);
});

it.each([
  [[], '0', false],
  [[giftCard(10.1), giftCard(20.2)], '30.3', true],
  [[giftCard(10.1), card], '10.1', false],
])('sums the gift cards among %j exactly', (payments, total, isOnlyMethod) => {
  const state = storeWith({ payments }).getState();
  expect(cart.getGiftCardsTotal(state).toString()).toBe(total);
  expect(cart.getIsGiftCardOnlyPaymentMethod(state)).toBe(isOnlyMethod);
});

it.each([
  [12.5, usd(12.5)],
  [0, usd(0)],
])('reads a remaining balance of %d', (remainingBalance, expected) => {
  const flash = [{ type: 'PaymentMethodRequired', message: '', details: { remainingBalance } }];
  expect(cart.getRemainingBalance(storeWith({ flash }).getState())).toEqual(expected);
});

it.each([
  ['an empty bag', [], true],
  ['a pick-up line and its gift box', [{ bopis: true }, { isGiftWrapProduct: true }], true],
  ['a pick-up line and a delivered one', [{ bopis: true }, { bopis: false }], false],
])('says whether %s is pick-up only', (_what, lines, expected) => {
  expect(cart.getIsCartBopisOnly(storeWith({ items: lines.map((line) => aCartLine(line)) }).getState())).toBe(
    expected,
  );
});

it('tells e-gift cards and donations from other lines', () => {
  const eGift = aCartLine({ c_isVirtualGiftCard: true });
  const donation = aCartLine({ c_isDonationProduct: true });
  const bags = [[], [eGift], [donation], [eGift, donation]].map((items) => storeWith({ items }).getState());

  expect(bags.map(cart.getVirtualGiftCard)).toEqual([undefined, eGift, undefined, eGift]);
  expect(bags.map(cart.getDonationProduct)).toEqual([undefined, undefined, donation, donation]);
  expect(bags.map(cart.getIsVirtualGiftCardOnlyCart)).toEqual([false, true, false, false]);
  expect(bags.map(cart.getIsDonationProductOnlyCart)).toEqual([false, false, true, false]);
});

it('finds the card among the payments', () => {
  expect(cart.getPaymentCreditCard(storeWith({ payments: [giftCard(10), card] }).getState())).toEqual(card);
});

it.each([
  ['a default address and a valid card', true, false, true],
  ['no default address', false, false, false],
  ['only an expired card', true, true, false],
])(
  'says whether a member with %s may start at the last step',
  (_what, preferred, creditCardExpired, expected) => {
    const value = {
      ...anAccount(),
      addresses: [{ id: 'Home', preferred }],
      paymentInstruments: [{ paymentCard: { creditCardExpired } }],
    };
    expect(cart.isRedirectedToLastStep({ account: { data: { loading: false, value } } } as AppState)).toBe(
      expected,
    );
  },
);

it.each<[(state: AppState) => unknown, unknown]>([
  [account.getIsAccountLoading, false],
  [account.getOrder, undefined],
  [cart.getSubtotal, undefined],
  [cart.getFreeShipping, undefined],
  [getIsApplePayEnabled, false],
  [getIsPayPalEnabled, false],
  [getIsGiftCardEnabled, false],
  [getPermissionStatus, undefined],
  [getCurrentStoreEvents, []],
])('%p gives %j before anything has loaded', (select, expected) => {
  expect(select(storeWith().getState())).toEqual(expected);
});

it('keeps the fields of the last store search', () => {
  const store = storeWith();
  setStoreFilters(store.dispatch, { radius: '50', address: '10021' });
  expect(bopis.filtersStoreSelector(store.getState())).toEqual({ radius: '50', address: '10021' });
});
