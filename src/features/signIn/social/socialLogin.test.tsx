/*
 * Covers the social sign-in from the stored flags to the account, with `fakeDevice.signIn` playing
 * the provider's page. The tests vary what that page answers: a code, a cancellation, an error, a
 * forged code or nothing at all. Most go through the launched sign-in page; one renders the
 * section alone to put it out of view.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { SignInRouteData } from '@/foundation/destinations/signIn';
import { sleep } from '@/foundation/utils/sleep';
import { inAppBrowser } from '@/platform/inAppBrowser/inAppBrowser';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { getAccount } from '@/state/selectors/account';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { pressButton, pressWhenShown } from '@/testing/interactions';
import { acceptSignIn } from '@/testing/providerPages';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { launchAt } from '@/testing/signInForms';
import { SocialLoginSection } from './SocialLoginSection';

async function openWithFlags(google: string, apple: string, data?: SignInRouteData) {
  // The flags must be in storage before the launch, since the section reads them when it is
  // rendered.
  fakeDevice.storage.set('enableGoogleLogin', google).set('enableAppleLogin', apple);
  const app = await launchAt('/sign-in', data);
  await screen.findByText('Forgot Password');
  return app;
}

// "TRUE" does not count as on, so Google is missing in the second case. In the third, Google's
// flag is on but Apple's is off, and the whole section disappears with its "Or".
test.each([
  ['true', 'true', ['Google', 'Apple']],
  ['TRUE', 'true', ['Apple']],
  ['true', 'false', []],
])('with Google "%s" and Apple "%s" an iPhone offers %j', async (google, apple, offered) => {
  await openWithFlags(google, apple);

  expect(['Google', 'Apple'].filter((name) => screen.queryByRole('button', { name }))).toEqual(offered);
  expect(Boolean(screen.queryByText('Or'))).toBe(offered.length > 0);
});

test.each(['Google', 'Apple'])('a sign-in with %s does what the shopper signed in for', async (provider) => {
  fakeDevice.signIn = acceptSignIn;
  // Travels as route data, as the action that the shopper was signing in for.
  const successfulEvent = jest.fn(async () => undefined);
  const { navigator, store } = await openWithFlags('true', 'true', { successfulEvent });
  await pressWhenShown(provider);

  await waitFor(() => expect(navigator.location.pathname).toBe('/for-you'));
  expect(getAccount(store.getState())).toBeTruthy();
  expect(successfulEvent).toHaveBeenCalledTimes(1);
});

test('who cancels on the provider’s page is told of no failure', async () => {
  // The browser reports success because the redirect came back; the missing code is what marks the
  // cancellation.
  fakeDevice.signIn = async (_url, redirectUrl) => ({
    type: 'success',
    url: `${redirectUrl}?error=access_denied`,
  });
  await openWithFlags('true', 'true');
  await pressWhenShown('Apple');

  // The button's return shows that the attempt is over, so an alert would have had its chance to
  // appear.
  await screen.findByRole('button', { name: 'Apple' });
  expect(screen.queryByRole('alert')).toBeNull();
});

test('no provider’s page opens once the shopper has gone to another tab', async () => {
  fakeDevice.storage.set('enableAppleLogin', 'true');
  fakeDevice.signIn = jest.fn(acceptSignIn);
  renderWithApp(
    <InViewContext value={false}>
      <SocialLoginSection />
    </InViewContext>,
  );
  await pressWhenShown('Apple');
  // The login page's address needs a guest's token.
  await waitFor(() => expect(requestsTo('/oauth2/token')).toHaveLength(1));
  // Leaves time after the token request for a page to open, since the absence of a call proves
  // nothing straight away.
  await act(() => sleep(500));
  expect(fakeDevice.signIn).not.toHaveBeenCalled();
});

test('the provider’s sheet closes with the form that a link has closed under it', async () => {
  const closeAuth = jest.spyOn(inAppBrowser, 'closeAuth');
  // Never settles, which keeps the sheet open while the shopper navigates.
  fakeDevice.signIn = jest.fn(() => new Promise<never>(() => undefined));
  const { navigator } = await openWithFlags('true', 'true');
  pressButton('Apple');
  await waitFor(() => expect(fakeDevice.signIn).toHaveBeenCalled());

  await act(() => navigator.open('/shop'));
  // The shop leaves the form open, so the sheet must stay; only the move to the account closes
  // both.
  expect(closeAuth).not.toHaveBeenCalled();
  await act(() => navigator.open('/account'));
  expect(closeAuth).toHaveBeenCalled();
});

test('a sheet that fails is reported', async () => {
  fakeDevice.signIn = () => Promise.reject(new Error('No session'));
  await openWithFlags('true', 'true');
  await pressWhenShown('Apple');

  await screen.findByText('A network error has occurred. Please try again.');
});

test('a code that the login service refuses is told of, and leaves a guest with the buttons', async () => {
  fakeDevice.signIn = async (_url, redirectUrl) => ({
    type: 'success',
    url: `${redirectUrl}?usid=a&code=forged`,
  });
  const { store } = await openWithFlags('true', 'true');
  await pressWhenShown('Apple');

  // The refused code is expected in two requests before the failure is shown.
  await waitFor(() =>
    expect(sandbox().requests.filter(({ url }) => url.includes('code=forged'))).toHaveLength(2),
  );
  await screen.findByText(/Something went wrong/);
  await screen.findByRole('button', { name: 'Apple' });
  expect(getAccount(store.getState())).toBeFalsy();
  // Neither an account nor a stored social user may remain after the refusal.
  expect(fakeDevice.storage.has('socialLoginUser')).toBe(false);
});
