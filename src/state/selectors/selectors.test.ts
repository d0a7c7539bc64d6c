/*
 * Runs the selectors against a real test store, filled by dispatching a finished bag load. It
 * checks that results keep their references, and that gift card sums, remaining balances and
 * pick-up-only bags come out right.
 */
import type { NormalizedCart } from '@/commerce/records/cart';
import { cartActions } from '@/state/cart/cartActions';
import { setNetworkStatus } from '@/state/global/setters';
import type { AppState } from '@/state/types';
import { createTestStore } from '@/testing/createTestStore';
import { aCart, aCartLine, usd } from '@/testing/records';
import * as account from './account';
import * as bopis from './bopis';
import * as cart from './cart';
import { getWishlistData, getWishlistProductIds } from './wishlist';

/**
 * Without fields the bag is never loaded, so the selectors have to use their fallbacks.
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

// A selector that builds a new array or object on each call would redraw its components after
// every action. Both cases are needed: one exercises the fallbacks, the other the derived lists.
it.each([
  ['no bag', undefined],
  ['a bag', { payments: [giftCard(10), card] }],
])('gives the same references after an unrelated change, with %s', (_what, fields) => {
  const store = storeWith(fields);
  // Spreading the modules covers each of their exports, so a selector added there is tested too
  // and must work with the state alone.
  const selectors: [string, (state: AppState) => unknown][] = Object.entries({
    ...account,
    ...bopis,
    ...cart,
    getWishlistData,
    getWishlistProductIds,
  });
  const before = selectors.map(([, select]) => select(store.getState()));

  // Changes only the global slice, which gives a new state object but leaves bag, account and
  // lists untouched.
  setNetworkStatus(store.dispatch, false);

  const changed = selectors.filter(([, select], index) => select(store.getState()) !== before[index]);
  expect(changed.map(([name]) => name)).toEqual([]);
});

// Adding 10.1 and 20.2 as plain numbers gives 30.299999999999997. The last case shows that a
// credit card is left out of the sum.
it.each([
  [[], '0'],
  [[giftCard(10.1), giftCard(20.2)], '30.3'],
  [[giftCard(10.1), card], '10.1'],
])('sums the gift cards among %j exactly', (payments, total) => {
  const state = storeWith({ payments }).getState();
  expect(cart.getGiftCardsTotal(state).toString()).toBe(total);
});

// A balance of 0 is falsy, so the selector passes over that notice and must still arrive at zero
// dollars.
it.each([
  [12.5, usd(12.5)],
  [0, usd(0)],
])('reads a remaining balance of %d', (remainingBalance, expected) => {
  const flash = [{ type: 'PaymentMethodRequired', message: '', details: { remainingBalance } }];
  expect(cart.getRemainingBalance(storeWith({ flash }).getState())).toEqual(expected);
});

// The gift box is not marked as a pick-up itself, yet must not make the bag count as delivered.
it.each([
  ['an empty bag', [], true],
  ['a pick-up line and its gift box', [{ bopis: true }, { isGiftWrapProduct: true }], true],
  ['a pick-up line and a delivered one', [{ bopis: true }, { bopis: false }], false],
])('says whether %s is pick-up only', (_what, lines, expected) => {
  expect(cart.getIsCartBopisOnly(storeWith({ items: lines.map((line) => aCartLine(line)) }).getState())).toBe(
    expected,
  );
});
