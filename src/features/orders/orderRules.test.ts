/*
 * Checks the rules that sort, rank and write out orders: delivery tabs and groups, progress,
 * returnability and texts. The cases are plain calls with small made-up data, except for one test
 * that signs in and reads the sample member's orders, so that the samples keep covering every
 * status and method.
 */
import { commerceDataSource } from '@/commerce/dataSource';
import { ORDER_STATUSES } from '@/commerce/orders/orderStatuses';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { signInAs } from '@/testing/commerce';
import { GROUP_KEYS, getOrderItemsGroups } from './deliveryGroups';
import { getItemsByDeliveryMethods, getOrderDeliveryMethods, OrderDeliveryMethod } from './deliveryMethods';
import {
  getBopisProgressPercent,
  getOrderProgressPercent,
  getStatusOfLines,
  shipItemsIsReturnable,
} from './orderProgress';
import { formatDeliveryDate, formatOrderDate, formatOrderTotal, formatPurchaseDate } from './orderTexts';

const { SHIP, BOPIS, WG, SDD, NDD } = OrderDeliveryMethod;

/**
 * The delivery rules read only shipType and serviceCode. The itemId is the line's position, by
 * which a test can tell the items apart.
 */
const orderOf = (...lines: [shipType: string | undefined, serviceCode: string][]): OrderSummary => ({
  orderId: '1',
  orderOn: '',
  orderTotal: 0,
  orderStatus: '',
  items: lines.map(([shipType, serviceCode], index) => ({
    itemId: `${index}`,
    image: { uri: '' },
    shipType,
    serviceCode,
  })),
});

// A line's tab and group can differ: SHP with SAMEDAY has the tab SHIP, because shipping is tried
// before same day there, but the group sameDay, because the groups try it the other way round.
test.each([
  ['SHP', '5C', [SHIP], ['ship']],
  ['SHP', 'WG_DELIVERY', [WG], ['wg']],
  ['SHP', 'SAMEDAY', [SHIP], ['sameDay']],
  ['PICK', '', [BOPIS], ['bopis']],
  ['PICK', 'WG_DELIVERY', [BOPIS], ['bopis']],
  ['PICK', 'SAMEDAY', [SDD], ['sameDay']],
  ['PICK', 'NEXTDAY', [NDD], ['nextDay']],
  [undefined, 'NEXTDAY', [NDD], ['nextDay']],
  [undefined, '5C', [], []],
])('a line of type %s and service "%s" has the tab %j and the group %j', (shipType, code, tabs, keys) => {
  const groups = getOrderItemsGroups({ items: [{ shipType, deliveryMode: code }] });
  expect(getOrderDeliveryMethods(orderOf([shipType, code]))).toEqual(tabs);
  expect(GROUP_KEYS.filter((key) => groups[key].length > 0)).toEqual(keys);
});

test('each tab comes once, the fastest first, with its own items', () => {
  const order = orderOf(
    ['SHP', 'WG_DELIVERY'],
    ['SHP', '5C'],
    ['PICK', ''],
    ['PICK', 'SAMEDAY'],
    ['SHP', '2'],
  );
  expect(getOrderDeliveryMethods(order)).toEqual([SDD, SHIP, BOPIS, WG]);
  // Items 1 and 4 are the SHP lines without the WG service. Item 0 has it and so belongs to WG
  // alone.
  expect(getItemsByDeliveryMethods(order, SHIP).map(({ itemId }) => itemId)).toEqual(['1', '4']);
  expect(getItemsByDeliveryMethods(order, undefined)).toEqual([]);
});

test('the sample member has an order of every status, and of every way of delivery', async () => {
  await signInAs();
  const { customerNumber } = await commerceDataSource.fetchAccount();
  const recent = await commerceDataSource.fetchOrders(customerNumber);
  // The last key of the first answer asks for the orders that follow. The sets below are taken
  // over both answers.
  const older = await commerceDataSource.fetchOrders(customerNumber, recent.lastOrderHeaderKey);
  const orders = [...recent.orders, ...older.orders];

  expect(new Set(orders.map(({ orderStatus }) => orderStatus))).toEqual(
    new Set(Object.values(ORDER_STATUSES)),
  );
  expect(new Set(orders.flatMap(getOrderDeliveryMethods))).toEqual(
    new Set(Object.values(OrderDeliveryMethod)),
  );
});

test('the lines of a tab have a progress of their own, in which a pick-up is ready only when all of it is', () => {
  const percentOf = (orderStatus: string, isPickUp: boolean, ...statuses: string[]) => {
    const lines = statuses.map((status) => ({
      itemId: status,
      image: { uri: '' },
      serviceCode: '',
      statuses: [{ status }],
    }));
    const status = getStatusOfLines({ ...orderOf(), orderStatus }, lines, isPickUp);
    return isPickUp ? getBopisProgressPercent(status) : getOrderProgressPercent(status);
  };
  const { SHIPPED, PART_SHIPPED, IN_SHIPMENT, BACKORDERED } = ORDER_STATUSES;

  // With every line cancelled nothing is open, so the first status is used after all. It has no
  // percent of its own and gives 20.
  expect(percentOf(PART_SHIPPED, true, 'Cancelled')).toBe(20);
  expect(percentOf(BACKORDERED, true, BACKORDERED)).toBe(20);
  // A pick-up takes its lowest line: 80 and 20 give 20.
  expect(percentOf(PART_SHIPPED, true, IN_SHIPMENT, BACKORDERED)).toBe(20);
  expect(percentOf(PART_SHIPPED, true, SHIPPED, 'Cancelled')).toBe(100);
  expect(percentOf(PART_SHIPPED, false, IN_SHIPMENT, 'Cancelled')).toBe(80);
  // Two open statuses that differ give way to the order's own, PART_SHIPPED, hence 90 and neither
  // 100 nor 80.
  expect(percentOf(PART_SHIPPED, false, SHIPPED, IN_SHIPMENT)).toBe(90);
});

test('a status that is not known counts as just submitted, and cannot be returned', () => {
  expect(['Partially Included In Shipment', 'Created', undefined].map(getOrderProgressPercent)).toEqual([
    70, 20, 20,
  ]);
  // Neither a cancelled line nor one without a status is in the returnable set. One line that is
  // in it is enough for the whole list.
  expect(shipItemsIsReturnable([{ status: 'Cancelled' }, {}])).toBe(false);
  expect(shipItemsIsReturnable([{ status: 'Cancelled' }, { status: 'Backordered' }])).toBe(true);
});

// The first two moments are an hour apart, on either side of the shop's midnight.
test.each([
  // The shop's day, wherever the phone is.
  [formatOrderDate, '2024-03-05T04:30:00Z', 'Monday, March 4'],
  [formatOrderDate, '2024-03-05T05:30:00Z', 'Tuesday, March 5'],
  [formatPurchaseDate, '03/05/2024', 'Tuesday, March 5'],
  [formatDeliveryDate, 'March 04, 2024', 'Monday, March 4'],
  [formatOrderTotal, '1265.7', '$1,265.70'],
  [formatOrderTotal, '$1,265.70', '$1,265.70'],
])(
  'what the services send is written out, and what cannot be read is left out (%#)',
  (format, sent, shown) => {
    // map also passes an index, which these formatters do not take. An optional second parameter
    // on one of them would receive it.
    expect([sent, 'soon', '', undefined].map(format)).toEqual([shown, undefined, undefined, undefined]);
  },
);
