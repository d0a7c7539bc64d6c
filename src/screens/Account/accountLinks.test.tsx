/*
 * Runs the whole app to check that redirects tied to the account tab happen once, and only while
 * the shopper is there. Each test moves away, changes the session and then reads the path.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { FLAG_RAISED } from '@/foundation/links/linkFlags';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { logout } from '@/state/account/logout';
import { signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { startWholeApp } from '@/testing/startWholeApp';

const ACCOUNT_TAB = 4;
/**
 * Leaves time for an unwanted navigation to happen, since its absence cannot be waited for.
 */
const settle = () => act(() => sleep(200));

test('the FAQ that a support link asks for waits for a member who has gone on, and opens once', async () => {
  const { navigator, store } = await startWholeApp();
  // Raised before the support page opens, as a link would leave it.
  fakeDevice.storage.set(AsyncStorageKeys.DeeplinkedAccountFaq, FLAG_RAISED);
  await act(() => navigator.open('/account/support'));
  await act(() => navigator.open('/shop'));
  // The account arrives.
  await act(() => signInMember(store));
  await settle();
  // The shopper has moved on, so the account's arrival must not pull them to the FAQ.
  expect(navigator.location.pathname).toBe('/shop');

  await act(() => Navigation.selectTab(ACCOUNT_TAB));
  await waitFor(() => expect(navigator.location.pathname).toBe('/faq'));
  await act(() => navigator.pop());
  await settle();
  // Back in view, the support page stays put because the request is spent.
  expect(navigator.location.pathname).toBe('/account/support');
  await act(() => navigator.pop());
  expect(await screen.findByRole('button', { name: 'Settings', selected: true })).toBeOnTheScreen();
});

test('the page to which the account tab has led on is not opened again by a sign-out elsewhere', async () => {
  const { navigator, store } = await startWholeApp();
  await act(() => signInMember(store));
  await act(() => navigator.open('/account', { redirectPath: '/account/about' }));
  await waitFor(() => expect(navigator.location.pathname).toBe('/account/about'));
  await act(() => navigator.open('/shop'));
  // Signing out restarts the account page with the same route data, so its redirect must be
  // remembered outside the component.
  await act(() => logout(store.dispatch));
  await settle();
  expect(navigator.location.pathname).toBe('/shop');
});
