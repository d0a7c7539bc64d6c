/*
 * Tests the order deck in two situations: with a handmade order whose single piece is to be picked
 * up, and with a sample order whose details failed to load along with the list.
 */
import { screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { pastOrders } from '@/sandbox/shop/orders/samplePastOrders';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { RecentOrder } from './RecentOrder';

test('the recent order tells of the piece in front, each step with its capitals', () => {
  // The ship type makes this a pick-up, and the piece has a status of its own that differs from
  // the order's. The expected steps and the value of 20 therefore belong to the piece.
  const item = { itemId: 'polo', image: { uri: '' }, shipType: 'PICK', serviceCode: '' };
  const order = {
    orderId: '1',
    orderOn: '',
    orderTotal: 1,
    orderStatus: 'Partially Shipped',
    items: [{ ...item, statuses: [{ status: 'Backordered' }] }],
    selectedOrder: {},
  };
  renderWithApp(<RecentOrder order={order} />);

  expect(screen.getByText('Ready For Pick Up')).toBeOnTheScreen();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 20 });
});

test('details that could not be read with the page of orders are read by the deck', async () => {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  // The outage covers the details alone, so the list itself still arrives. It ends after five
  // requests, which lets a later one from the component succeed.
  sandbox().breakRequest('OrderDetailsService', { status: 503 }, { times: 5 });
  const { orders } = await commerceDataSource.fetchOrders(customerNumber);
  const order = orders.find(({ orderId }) => orderId === pastOrders.sameDayAndPickUp.number);
  if (!order) throw new Error('The sample order is missing');
  renderWithApp(<RecentOrder order={order} />, { store });
  // A date such as "Tuesday, October 20" is shown only if the order has an estimate, so finding
  // one proves that the details came in.
  expect(await screen.findByText(/^\w+day, \w+ \d+$/)).toBeOnTheScreen();
});
