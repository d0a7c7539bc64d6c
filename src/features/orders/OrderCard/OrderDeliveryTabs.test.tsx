/** @brand tamsel */
import { render, screen } from '@testing-library/react-native';
import { OrderDeliveryMethod } from '@/features/orders/deliveryMethods';
import { OrderDeliveryTabs } from './OrderDeliveryTabs';

/**
 * Two methods, one of them not shipping, so the row is drawn and neither choice is disabled.
 */
const tabs = {
  deliveries: [OrderDeliveryMethod.SDD, OrderDeliveryMethod.SHIP],
  selectedDelivery: OrderDeliveryMethod.SDD,
  handleSelectDeliveryMethod: jest.fn(),
};

test('the second brand’s chips name the ways of delivery, where its tabs choose one', () => {
  render(<OrderDeliveryTabs {...tabs} />);
  expect(screen.getAllByRole('radio')).toHaveLength(2);

  // Only the flag differs from the first render, so the loss of the radio role comes from the
  // other chip component.
  screen.rerender(<OrderDeliveryTabs {...tabs} useBrandOrderChips />);
  expect(screen.getByText('Same Day Delivery')).toBeOnTheScreen();
  expect(screen.queryByRole('radio')).toBeNull();
});
