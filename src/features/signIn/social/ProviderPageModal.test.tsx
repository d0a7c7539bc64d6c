/**
 * @os android
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Fragment } from 'react';
import { env } from '@/framework/env/env';
import { createModals } from '@/framework/modals/useModals';
import { recentFailures } from '@/platform/failures/recordFailure';
import { WebView } from '@/platform/webView/WebView';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { launchApp } from '@/testing/launchApp';
import { launchAt } from '@/testing/signInForms';
import { ProviderPageModal } from './ProviderPageModal';

/**
 * The same setting that the page compares addresses with, so the cases hold whatever its value is.
 */
const redirect = env.app.socialLogin.deeplink_url;
const granted = `${redirect}?usid=1&code=2`;

// The last column lists the calls expected of `settled`: `[[granted]]` is one call with the
// redirect, `[[undefined]]` one call with nothing, and `[]` means that the page is still open.
test.each([
  ['the app’s redirect is redeemed, once', granted, [[granted]]],
  ['a redirect without a code ends the sign-in', `${redirect}?error=access_denied`, [[undefined]]],
  ['another site’s address is not redeemed', 'https://other.example/?usid=1&code=2', []],
  ['nor one that quotes the redirect', `https://other.example/?to=${granted}`, []],
])('%s', async (_case, url, closings) => {
  const settled = jest.fn();
  // A copy taken before the launch, to show at the end that no failure was recorded on the way.
  const failures = [...recentFailures()];
  await launchApp();
  await act(async () => {
    const uri = 'https://login.example/authorize';
    void createModals(Fragment)
      .showModal(ProviderPageModal, { uri, hasFormClosed: () => false })
      .then(settled);
  });

  const page = screen.UNSAFE_getByType(WebView).props;
  // Both callbacks get the same address, as when a redirect is reported twice; the modal must
  // still settle once.
  await act(async () => {
    page.onShouldStartLoadWithRequest({ url });
    page.onNavigationStateChange({ url });
  });

  expect(settled.mock.calls).toEqual(closings);
  expect(recentFailures()).toEqual(failures);
});

test('the page closes with the form that it was opened from', async () => {
  fakeDevice.storage.set('enableGoogleLogin', 'true');
  const { navigator } = await launchAt('/sign-in');
  await pressWhenShown('Google');
  await waitFor(() => expect(screen.UNSAFE_queryByType(WebView)).toBeTruthy());

  // Opening the shop leaves the form in place, so the page has to stay. Opening the account closes
  // the form, and the page goes with it.
  await act(() => navigator.open('/shop'));
  expect(screen.UNSAFE_queryByType(WebView)).toBeTruthy();
  await act(() => navigator.open('/account'));
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
});
