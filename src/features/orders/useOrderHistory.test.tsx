/*
 * Checks that useOrderHistory holds back new orders while its page is out of view and hands them
 * over on return. The orders are loaded into the store directly, and a small component shows their
 * count.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { fetchOrders } from '@/state/account/orders';
import { getCustomerNumber, getOrders } from '@/state/selectors/account';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { useOrderHistory } from './useOrderHistory';

const Count = () => <Text>{`${useOrderHistory().data?.length ?? 0} orders`}</Text>;

test('an order that is placed on another tab is drawn here when the shopper is back', async () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Count />
    </InViewContext>
  );
  const store = createTestStore();
  await signInMember(store);
  renderWithApp(page(false), { store });
  await act(() => fetchOrders(store.dispatch, getCustomerNumber(store.getState())));
  // The store has the orders by now, but the page still draws what it had.
  expect(screen.getByText('0 orders')).toBeOnTheScreen();

  screen.rerender(page(true));
  const { length } = getOrders(store.getState());
  // Without this, an empty history would show "0 orders" both times and prove nothing.
  expect(length).toBeGreaterThan(0);
  expect(screen.getByText(`${length} orders`)).toBeOnTheScreen();
});
