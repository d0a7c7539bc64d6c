/*
 * Checks the way of an amount from raw input through `makeCurrency` to the price on show, and the
 * progress towards free shipping that is worked out from the same record.
 */
import { i18n } from '@/foundation/i18n/i18n';
import { getFreeShippingPriceLimit } from './getFreeShippingPriceLimit';
import { getStringPrice, SHORT_AMOUNT_FORMAT } from './getStringPrice';
import { makeCurrency } from './makeCurrency';

it.each([
  [undefined, '$0.00'],
  [{ value: 'undefined' }, '$0.00'],
  [{ value: null, currencyCode: null }, '$0.00'],
  [{ value: 1234.5 }, '$1,234.50'],
  [{ value: 123.45 }, '$123.45'],
  [{ value: -5 }, '-$5.00'],
  [{ value: '0.10', currencyCode: 'EUR' }, '€0.10'],
])('%j shows as %s', (input, text) => {
  expect(getStringPrice(makeCurrency(input))).toBe(text);
  // The helper also takes the whole record, and must agree with the call that passes value and
  // code apart.
  expect(i18n.currency(makeCurrency(input))).toBe(text);
});

it('drops the cents of an offered amount without changing later prices', () => {
  const amount = makeCurrency({ value: 1000 });
  expect(getStringPrice(amount, SHORT_AMOUNT_FORMAT)).toBe('$1,000');
  expect(getStringPrice(amount)).toBe('$1,000.00');
});

it('refuses what is not an amount', () => {
  expect(() => makeCurrency({ value: 'abc' })).toThrow();
  // `Decimal` accepts NaN, so it is the formatting that has to refuse it.
  expect(() => getStringPrice(makeCurrency({ value: Number.NaN }))).toThrow();
});

it.each([
  [0, false, 0, 150],
  [75, false, 50, 75],
  [149.99, false, 99.9933, 0.01],
  [150, true, 100, 0],
  [200, true, 100, 0],
])('measures the way to free shipping from %d', (subtotal, isFree, percent, value) => {
  // The percentage of 149.99 has no end (99.99333…), hence the tolerance. The missing 0.01 is
  // compared exactly, which holds because the subtraction is done in decimals.
  expect(getFreeShippingPriceLimit(makeCurrency({ value: subtotal }))).toEqual({
    isFree,
    percent: expect.closeTo(percent, 3),
    value,
  });
});
