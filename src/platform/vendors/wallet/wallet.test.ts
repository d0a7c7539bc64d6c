/*
 * Runs a payment request through the launched app, from a refused address to the shopper's cancel.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { launchApp } from '@/testing/launchApp';
import type { PaymentDetails } from './types';
import { wallet } from './wallet';

const details: PaymentDetails = {
  id: 'order',
  displayItems: [],
  total: { label: 'Shop', amount: { value: '12.5', currency: 'USD' } },
};
const options = {
  requestPayerEmail: true,
  requestBilling: true,
  requestPayerPhone: true,
  requestShipping: true,
};

it('takes no payment on a phone while the address is refused, and tells of its dismissal', async () => {
  await launchApp();
  const request = wallet.createPaymentRequest([], details, options);
  // The rejection puts the sheet into "refused", from where cancelling is possible but authorising
  // is not.
  request.addEventListener('shippingaddresschange', () => Promise.reject(new Error('Not served')));
  const dismissal = new Promise<void>((resolve) => request.onDismiss(resolve));
  // Caught at once, so that the rejection has a handler before the cancel and leaves the error's
  // name to compare.
  const outcome = request.show().catch((error: Error) => error.name);

  await screen.findByText('Check your shipping details');
  expect(screen.getByText('$12.50')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^Pay/ })).not.toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  // The dismissal comes after the overlay is gone, later than the rejection, so the last check has
  // to wait for it.
  await act(() => dismissal);
  expect(await outcome).toBe('AbortError');
  expect(screen.queryByText('$12.50')).not.toBeOnTheScreen();
});
