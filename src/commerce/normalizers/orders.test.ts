/*
 * Checks how order lines are matched to parcels, and how orders are joined with their details.
 * Both cases start from the one order below, which the second copies under other numbers.
 */
import type { HistoryOrderDocument } from '@/commerce/wire/orderHistory';
import { normalizeOrder, normalizeOrders, normalizeSelectedOrder } from './orderHistory';

/**
 * The parcels stand in the opposite order to the tracking numbers of line `a`, so that a match by
 * position would show. Line `b` has an empty tracking list.
 */
const order: HistoryOrderDocument = {
  OrderNo: '1',
  OrderDate: '2024-03-05',
  OrderStatus: 'Shipped',
  TotalAmount: '98.00',
  OrderLines: {
    OrderLine: [
      {
        ItemID: 'a',
        ExtnImageLocation: '/images',
        ExtnImageID: 'a_lifestyle',
        TrackingDetails: { TrackingDetail: [{ TrackingNo: 'T0' }, { TrackingNo: 'T1', TrackingURL: '/t1' }] },
      },
      {
        ItemID: 'b',
        ExtnImageLocation: '/images',
        ExtnImageID: 'b',
        TrackingDetails: { TrackingDetail: [] },
      },
    ],
  },
  Containers: { Container: [{ TrackingNo: 'T1' }, { TrackingNo: 'T0' }] },
};

it('puts each line in the parcel of its latest tracking number', () => {
  expect(normalizeOrder(order)).toMatchObject({
    items: [
      { image: { uri: '/images/a_lifestyle?$qmapp$' }, tracking: { trackingId: 'T1', trackingUrl: '/t1' } },
      { image: { uri: '/images/b?$qm_df_rv_sq_lif$' }, tracking: { trackingId: '', trackingUrl: '' } },
    ],
    orderTrackingDetails: [{ orderItemIds: ['a'] }, { orderItemIds: [] }],
  });
});

it('joins each order with its own detail, line by line', () => {
  const pickedUp = { deliveryMethod: 'PICK', edd: 'March 06, 2024' };
  const shipped = { deliveryMethod: 'SHP', edd: 'March 09, 2024' };
  // The details are deliberately out of step with the orders: an empty document first, then order
  // 2 before order 1, and none for order 3.
  const details = [
    {},
    { orderNo: '2', shipments: [pickedUp] },
    { orderNo: '1', shipments: [pickedUp, shipped], lines: [{ shipType: 'SHP' }] },
  ].map(normalizeSelectedOrder);
  const orders = normalizeOrders(
    ['1', '2', '3'].map((OrderNo) => ({ ...order, OrderNo })),
    details,
  );

  expect(details[0]).toBeUndefined();
  // Order 1 takes the date of its shipment and not the earlier pick-up. Order 2 is only picked up
  // and has no estimate, and order 3 keeps its order date for want of a detail.
  expect(orders.map(({ estimateDate }) => estimateDate)).toEqual(['March 09, 2024', undefined, '2024-03-05']);
  // The detail has one line for the order's two items, so the second has no ship type.
  expect(orders[0]?.items?.map(({ shipType }) => shipType)).toEqual(['SHP', undefined]);
});
