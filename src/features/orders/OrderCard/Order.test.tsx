/*
 * Checks that the order card shows the parts of a mixed order by their own statuses. The first
 * tests build an order by hand and vary the status of the picked-up or the shipped item. The last
 * one fetches a sample order while the details service fails, so that the card has to read the
 * details itself.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import { pastOrders } from '@/sandbox/shop/orders/samplePastOrders';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { Order } from './Order';

/** A dress that is on its way, and a polo that the shop could not have sent to the store. */
const order = (pickUpStatus: string, shippedStatus = 'Shipped'): OrderSummary => ({
  orderId: '1',
  orderOn: '2024-03-05T04:30:00Z',
  orderTotal: 80,
  orderStatus: 'Partially Shipped',
  items: [
    { itemId: 'polo', shipType: 'PICK', serviceCode: '', statuses: [{ status: pickUpStatus }] },
    { itemId: 'dress', shipType: 'SHP', serviceCode: '5C', statuses: [{ status: shippedStatus }] },
  ].map((item) => ({ ...item, image: { uri: '' } })),
  selectedOrder: { shipments: [{ deliveryMode: '5C', edd: 'March 09, 2024', status: shippedStatus }] },
});

// The card opens on the shipped dress, hence 100. Pressing the Pick Up chip switches to the polo,
// whose status must bring the bar down to 20.
test.each(['Backordered', 'Cancelled'])('a pick-up that is %s is not shown as ready', (status) => {
  renderWithApp(<Order order={order(status)} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 100 });
  expect(screen.getByRole('button', { name: 'View order' })).toHaveProp('accessibilityHint', 'Order #1');

  fireEvent.press(screen.getByRole('radio', { name: 'Pick Up' }));
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 20 });
});

test('what has been cancelled is promised for no day', () => {
  renderWithApp(<Order order={order('Shipped', 'Cancelled')} />);
  expect(screen.queryByText(/March 9/)).toBeNull();

  // The delivery date is the same in both renders, so the status alone makes the difference.
  // Seeing the date here proves that the absence above was not down to a pattern that never
  // matches.
  screen.rerender(<Order order={order('Shipped')} />);
  expect(screen.getByText(/March 9/)).toBeOnTheScreen();
});

test('details that could not be read with the page of orders are read by the card', async () => {
  const { number } = pastOrders.sameDayAndPickUp;
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  // Must come before the fetch, so that the orders arrive without details. It ends after five
  // requests, which lets the card's own read succeed.
  sandbox().breakRequest('OrderDetailsService', { status: 503 }, { times: 5 });
  const { orders } = await commerceDataSource.fetchOrders(customerNumber);
  const order = orders.find(({ orderId }) => orderId === number);
  if (!order) throw new Error('The sample order is missing');
  // The card needs the store in which the member is signed in, not a new one.
  renderWithApp(<Order order={order} />, { store });
  // Waits for the chip, since it appears only after the details have arrived.
  expect(await screen.findByRole('radio', { name: 'Pick Up' })).toBeOnTheScreen();
});
