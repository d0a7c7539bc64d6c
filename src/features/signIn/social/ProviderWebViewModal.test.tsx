/**
 * @os android
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { env } from '@/framework/env/env';
import { WebView } from '@/platform/webView/WebView';
import { ProviderWebViewModal } from './ProviderWebViewModal';

const redirect = env.app.socialLogin.deeplink_url;
const granted = `${redirect}?usid=1&code=2`;

// The last case carries the whole redirect inside a query, so a check that merely searched the
// address for it would wrongly accept it.
test.each([
  ['the app’s redirect is redeemed, once', granted, [[granted]]],
  ['a redirect without a code ends the sign-in', `${redirect}?error=access_denied`, [[undefined]]],
  ['another site’s address is not redeemed', 'https://other.example/?usid=1&code=2', []],
  ['nor one that quotes the redirect', `https://other.example/?to=${granted}`, []],
])('%s', (_case, url, closings) => {
  const onClose = jest.fn();
  render(<ProviderWebViewModal uri="https://login.example/authorize" onClose={onClose} />);

  // Reports the address through both of the page's callbacks. `onClose` is a plain function, so a
  // second call would show up in the count.
  for (const event of ['shouldStartLoadWithRequest', 'navigationStateChange']) {
    fireEvent(screen.UNSAFE_getByType(WebView), event, { url });
  }

  expect(onClose.mock.calls).toEqual(closings);
});
