/*
 * Checks the rows as text, label and value together, so that order, wording and amounts are
 * compared at once. The first test covers the complete list and the empty source, and the table
 * covers the cases that change single rows.
 */
import { Decimal } from 'decimal.js';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { usd } from '@/testing/records';
import { type TotalsSource, totals } from './totalRows';

/**
 * Values that are already text stay as they are, and money is formatted, so both kinds of row
 * compare alike.
 */
const shown = (...args: Parameters<typeof totals>) =>
  totals(...args).map(
    ({ keyName, value }) => `${keyName} ${typeof value === 'string' ? value : getStringPrice(value)}`,
  );

/**
 * The subtotal includes the box: 105 less 5 gives the $100.00 expected below.
 */
const boxed = { subtotal: usd(105), items: [{ isGiftWrapProduct: true, totalPrice: usd(5) }] };
const freeBox = { code: '', valid: true, isGiftBoxPromo: true, value: usd(-5) };
const coupon = { code: 'TEN', valid: true, value: usd(-10.1) };

test('the rows keep their order, and the last one says whether it is final', () => {
  // The total is handed in, not summed by the code, but the figures agree: 100 + 5 - 10.10 + 8 +
  // 9.13 = 112.03.
  const source = { ...boxed, promos: [coupon], shipping: usd(8), tax: usd(9.13), total: usd(112.03) };
  expect(shown(source, true)).toEqual([
    'Subtotal: $100.00',
    'Gift Box(es): $5.00',
    'Discounts: -$10.10',
    'Shipping: $8.00',
    'Tax: $9.13',
    'ORDER TOTAL: $112.03',
  ]);
  expect(shown({})).toEqual(['Subtotal: $0.00', 'Shipping: $0.00', 'Tax: $0.00', 'Estimated Total $0.00']);
});

test.each<[string, TotalsSource, boolean, string[]]>([
  [
    'a free box',
    { ...boxed, promos: [freeBox] },
    true,
    ['Subtotal: $105.00', 'Gift Box(es): FREE', 'Shipping: $0.00'],
  ],
  [
    'a box promotion without the entitlement',
    { ...boxed, promos: [freeBox] },
    false,
    ['Subtotal: $105.00', 'Gift Box(es): $5.00', 'Discounts: -$5.00'],
  ],
  [
    "an order's own figures",
    { ...boxed, promos: [coupon], customSubtotal: usd(90), totalDiscounts: new Decimal(0) },
    false,
    ['Subtotal: $90.00', 'Gift Box(es): $5.00', 'Discounts: $0.00'],
  ],
  ['shipping at no cost', { shipping: usd(0) }, false, ['Subtotal: $0.00', 'Shipping: FREE']],
  ['earned free shipping', { freeShipping: { isFree: true } }, false, ['Subtotal: $0.00', 'Shipping: FREE']],
])('%s', (_name, source, isFreeGiftBoxing, firstRows) => {
  // Each case lists just the rows up to the one it is about, so the rest are cut off before
  // comparing.
  expect(shown(source, false, false, isFreeGiftBoxing).slice(0, firstRows.length)).toEqual(firstRows);
});
