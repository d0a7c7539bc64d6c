/*
 * Checks the code's content on the component alone, then launches the app at the route to see a
 * sign-in turn the guest's page into the member's.
 */
import { act, screen } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { pressWhenShown } from '@/testing/interactions';
import { anAccount } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { launchAt, submitCredentials } from '@/testing/signInForms';
import { CheckInQRCodeComponent } from './CheckInQRCodeComponent';

test('the code holds the customer id and nothing else', () => {
  renderWithApp(<CheckInQRCodeComponent account={anAccount({ customerId: 'abc' })} />);
  // Compares the whole string, so an added field fails the test as well as a wrong id.
  expect(screen.UNSAFE_getByProps({ label: 'Personal code' }).props.value).toBe('{"userId":"abc"}');
});

test('a guest signs in over the page, which then has the code', async () => {
  const { store } = await launchAt('/check-in-qr-code');
  act(() => setAccountLoadingDuringAppLaunch(store.dispatch, false));
  await pressWhenShown('Sign In');
  await submitCredentials(shopSamples.member);
  // The name is rendered only in the branch with an account.
  expect(await screen.findByText('Maya Lindqvist')).toBeOnTheScreen();
});
