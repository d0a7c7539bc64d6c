/*
 * Checks how a total is split over gift cards already in the cart and those entered by the
 * shopper, and when they cover it in full. Each share is flattened to the payment's id, or "new",
 * and its amount, so one array shows matching, order and amounts together.
 */
import { Decimal } from 'decimal.js';
import { aCart, usd } from '@/testing/records';
import { giftCardShares, isPaidByGiftCards } from './giftCardShares';

const card = (number: string, balance: number) => ({ number, pin: '1', balance: new Decimal(balance) });
const payment = (id: string, lastFour: string, amount: number) => ({
  id,
  paymentMethodId: 'GIFT_CERTIFICATE',
  maskedGiftCertificateCode: `************${lastFour}`,
  amount: usd(amount),
});
/**
 * The first and third numbers both end in 0025, so one masked payment code fits either of them.
 */
const [first, second, third, fourth] = [
  card('10025', 25),
  card('20100', 100),
  card('30025', 30),
  card('4', 9),
];

// With 9 already paid by "a", the first card claims that payment and rises to its balance of 25;
// the third finds none left and pays 30 as new.
it.each([
  ['the total in the order of entry', 110, [], [first, second], ['new 25', 'new 85']],
  ['nothing once others cover it', 20, [payment('a', '0025', 25)], [first, second], ['a 20', 'new 0']],
  [
    'what they hold, two with the same last digits',
    200,
    [payment('a', '0025', 9)],
    [first, third],
    ['a 25', 'new 30'],
  ],
  [
    'no more than is known of one entered elsewhere',
    90,
    [payment('a', '7777', 40)],
    [second],
    ['a 40', 'new 50'],
  ],
  ['less, also elsewhere, of a lower total', 30, [payment('a', '7777', 40)], [second], ['a 30', 'new 0']],
  [
    'as three cards at most',
    500,
    [],
    [first, second, third, fourth],
    ['new 25', 'new 100', 'new 30', 'new 0'],
  ],
])('gift cards pay %s', (_, total, payments, entered, expected) => {
  const shares = giftCardShares(aCart({ total: usd(total), payments }), entered);
  expect(shares.map(({ payment: paid, amount }) => `${paid?.id ?? 'new'} ${amount}`)).toEqual(expected);
});

// A balance of 100 covers 100 but not a cent more. A zero total needs no card, while a missing
// total does not count as paid.
it.each([
  [100, [second], true],
  [100.01, [second], false],
  [0, [], true],
  [undefined, [second], false],
])('a total of %p is paid by gift cards %j: %p', (total, entered, isPaid) => {
  expect(isPaidByGiftCards(aCart({ total: total === undefined ? undefined : usd(total) }), entered)).toBe(
    isPaid,
  );
});
