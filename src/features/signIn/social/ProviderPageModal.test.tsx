/**
 * @os android
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { env } from '@/framework/env/env';
import { WebView } from '@/platform/webView/WebView';
import { ProviderPage } from './ProviderPageModal';

const redirect = env.app.socialLogin.deeplink_url;
const granted = `${redirect}?usid=1&code=2`;

test.each([
  ['the app’s redirect is redeemed, once', granted, [[granted]]],
  ['a redirect without a code ends the sign-in', `${redirect}?error=access_denied`, [[undefined]]],
  ['another site’s address is not redeemed', 'https://other.example/?usid=1&code=2', []],
  ['nor one that quotes the redirect', `https://other.example/?to=${granted}`, []],
])('%s', (_case, url, closings) => {
  const resolve = jest.fn();
  render(
    <ProviderPage
      uri="https://login.example/authorize"
      componentId="page"
      resolve={resolve}
      reject={jest.fn()}
    />,
  );

  for (const event of ['shouldStartLoadWithRequest', 'navigationStateChange']) {
    fireEvent(screen.UNSAFE_getByType(WebView), event, { url });
  }

  expect(resolve.mock.calls).toEqual(closings);
});
