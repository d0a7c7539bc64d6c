/*
 * Checks how lines are split into shipments, how a shipping method gets its name and when an order
 * can be returned. The first two tables share one history record, in which lines a and c travel in
 * parcel 9 and line b in parcel 1; the last table builds its groups from bare items.
 */
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { getOrderItemsGroups } from '@/features/orders/deliveryGroups';
import { getShipmentMethod, isReturnable, splitByTracking } from './summaryRules';

const history: OrderSummary = {
  orderId: '1',
  orderOn: '',
  orderTotal: 0,
  orderStatus: '',
  items: [{ itemId: 'a', image: { uri: '' }, serviceCode: '', shippingMethodDescription: 'Ground' }],
  orderTrackingDetails: [
    { trackingId: '9', orderItemIds: ['a', 'c'] },
    { trackingId: '1', orderItemIds: ['b'] },
    { trackingId: '', trackingUrl: 'https://carrier.example', orderItemIds: ['x'] },
  ],
};

// In 'abc', parcel 9 is number 1 because line a comes before line b; the ids themselves are not
// sorted. In 'bay', line y belongs to no parcel and moves to the front, although it was given
// last.
test.each([
  ['axc', ['- - x', '- 9 ac']],
  ['abc', ['1 9 ac', '2 1 b']],
  ['bay', ['1 - y', '2 1 b', '3 9 a']],
])('the lines %s fall into the shipments %j', (ids, expected) => {
  const shipments = splitByTracking(
    [...ids].map((itemId) => ({ itemId })),
    history,
  );
  // Defaults in destructuring replace only undefined, so a dash stands for a field that was not
  // set.
  const described = shipments.map(
    ({ number = '-', trackingId = '-', lines }) =>
      `${number} ${trackingId} ${lines.map(({ itemId }) => itemId).join('')}`,
  );
  expect(described).toEqual(expected);
  expect(shipments.filter(({ trackingUrl }) => trackingUrl)).toEqual([]);
});

// Line a has a description in the history, which wins over its delivery mode. Line b has none
// there, so the mode is translated, and an unknown mode gives an empty name.
test.each([
  ['a', '2DAY', 'Ground'],
  ['b', '2DAY', '2-BUSINESS-DAY SHIPPING'],
  ['b', 'OTHER', ''],
])('line %s sent by %s has the method "%s"', (itemId, deliveryMode, name) => {
  expect(getShipmentMethod([{ itemId, deliveryMode }], history)).toBe(name);
});

// The last two rows mix pick-up with shipping, and the order's own status no longer decides:
// 'Created' can be returned while 'Shipped' cannot.
test.each([
  ['Shipped', [{ shipType: 'PICK' }], true],
  ['Released', [{ shipType: 'PICK', status: 'Released' }], false],
  ['Created', [{ shipType: 'PICK' }, { shipType: 'SHP', status: 'Released' }], true],
  ['Shipped', [{ shipType: 'PICK' }, { shipType: 'SHP', status: 'Cancelled' }], false],
])('whether a %s order of %j can be returned: %s', (status, items, expected) => {
  expect(isReturnable(getOrderItemsGroups({ items }), status)).toBe(expected);
});
