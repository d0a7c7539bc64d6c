/*
 * Checks the pick-up promise on both sides of the 14:00 limit, a minute before it and exactly on
 * it.
 */
import { screen } from '@testing-library/react-native';
import { renderWithApp } from '@/testing/renderWithApp';
import { StockStatus } from './StockStatus';

afterEach(() => jest.useRealTimers());

test.each([
  [13, 59, 'Order by 2pm to pick up today'],
  [14, 0, 'Available for pickup tomorrow - FREE'],
])('at %d:%d it promises "%s"', (hour, minute, promise) => {
  // Built from local date parts, which match the component's `getHours`, so the result does not
  // depend on the machine's time zone.
  jest.useFakeTimers({ now: new Date(2030, 0, 7, hour, minute) });
  renderWithApp(<StockStatus available />);
  expect(screen.getByText(promise)).toBeVisible();
});
