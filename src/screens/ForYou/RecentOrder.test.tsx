import { screen } from '@testing-library/react-native';
import { renderWithApp } from '@/testing/renderWithApp';
import { RecentOrder } from './RecentOrder';

test('the recent order tells of the piece in front, each step with its capitals', () => {
  const item = { itemId: 'polo', image: { uri: '' }, shipType: 'PICK', serviceCode: '' };
  const order = {
    orderId: '1',
    orderOn: '',
    orderTotal: 1,
    orderStatus: 'Partially Shipped',
    items: [{ ...item, statuses: [{ status: 'Backordered' }] }],
  };
  renderWithApp(<RecentOrder order={order} />);

  expect(screen.getByText('Ready For Pick Up')).toBeOnTheScreen();
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 20 });
});
