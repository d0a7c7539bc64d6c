/*
 * Checks which orders count as recent, by age, status, readable date and place in the list. Each
 * sample's id is its age in hours, so the expected id names the order.
 */
import { subHours } from 'date-fns/subHours';
import { findRecentOrder } from './findRecentOrder';

/**
 * Months count from 0, so this is noon on 20 October. A fixed time keeps the ages exact.
 */
const NOW = Date.UTC(2026, 9, 20, 12);

const placed = (hoursAgo: number, orderStatus = 'Released') => ({
  orderId: String(hoursAgo),
  orderOn: subHours(NOW, hoursAgo).toISOString(),
  orderTotal: 1,
  orderStatus,
});

test.each([
  ['an hour short of eight days', [placed(191)], '191'],
  ['eight days old', [placed(192)], undefined],
  ['dated ahead', [placed(-191)], '-191'],
  ['shipped or cancelled', [placed(1, 'Shipped'), placed(2, 'Cancelled')], undefined],
  ['of no readable date', [{ ...placed(1), orderOn: 'soon' }], undefined],
  ['listed before a newer one', [placed(100), placed(1)], '100'],
])('an order that is %s', (_case, orders, orderId) => {
  expect(findRecentOrder(orders, NOW)?.orderId).toBe(orderId);
});
