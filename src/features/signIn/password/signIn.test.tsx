/*
 * Runs the full-screen sign-in through the launched app against the sandbox shop, with a password,
 * with biometrics and as an employee. Each test fills the form or turns the switch on, then
 * compares the store, the device storage, the navigation stacks and the vendor calls. Stalled
 * requests fix the order of events wherever a sign-in overlaps with typing, navigation or another
 * sign-in. Negative checks mostly follow a wait for some visible ending, so that they don't pass
 * just because nothing has happened yet.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import {
  getBiometricsEmailPassword,
  getEmailPassword,
  getToken,
  setBiometricsEmailPassword,
} from '@/commerce/storage/credentials';
import { FaceIdDeniedMessage } from '@/platform/biometrics/FaceIdDeniedMessage';
import { Navigation } from '@/platform/navigation/Navigation';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { login } from '@/state/account/login';
import { addToCart } from '@/state/cart/addToCart';
import { fetchCart } from '@/state/cart/fetchCart';
import { getAccount } from '@/state/selectors/account';
import type { AppState } from '@/state/types';
import { quantitiesOf, requestsTo } from '@/testing/commerce';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { launchAt, submitCredentials, type } from '@/testing/signInForms';
import { adobeHits, sentTo } from '@/testing/vendors';

const { member, employee } = shopSamples;
const polo = samples.polo.variantId;
const credentials = { email: member.email, password: member.password };

/**
 * Each recorded call is a list of arguments, and the event name is the first of them.
 */
const engagementLogins = () => sentTo('braze', 'logCustomEvent').filter(([name]) => name === 'Account Login');

/**
 * The switch appears only after the form's device check has settled, so it has to be waited for.
 */
async function turnSwitchOn() {
  const toggle = await screen.findByLabelText('Use Face ID');
  await act(async () => fireEvent(toggle, 'valueChange', true));
}

describe('with a password', () => {
  test('a refused sign-in writes, deletes and reports nothing', async () => {
    fakeDevice.storage.set('signInEmail', 'earlier@example.com').set('useBiometrics', 'biometrics');
    await setBiometricsEmailPassword('earlier@example.com', 'Earlier#123');
    // Runs before the snapshot, so anything that a first cart fetch stores is already part of it.
    await commerceDataSource.fetchCart();
    await launchAt('/sign-in');
    // The map is copied because fakeDevice.secureStorage is a live object: without the copy both
    // sides would be the same map and the comparison would pass whatever was written.
    const kept = () => [
      new Map(fakeDevice.secureStorage),
      ...['signInEmail', 'useBiometrics'].map((key) => fakeDevice.storage.get(key)),
    ];
    const before = kept();

    await submitCredentials({ ...member, password: 'Wrong#1234' });

    await screen.findByText(/does not match our records/);
    expect(kept()).toEqual(before);
    expect(engagementLogins()).toEqual([]);
    expect(adobeHits('Successful Login')).toEqual([]);
  });

  test('a refusal speaks of the password that was sent, and not of one that has been typed since', async () => {
    const message = /does not match our records/;
    await launchAt('/sign-in');
    await submitCredentials({ ...member, password: 'Wrong#1234' });
    await screen.findByText(message);
    // One more character is enough to take the message down, since the error belongs to the values
    // that were sent.
    await type('Password', 'Wrong#12345');
    expect(screen.queryByText(message)).toBeNull();

    const late = sandbox().breakRequest('/oauth2/login', 'stall');
    await pressWhenShown('Sign In');
    // The password is changed only once the second attempt is under way, so the refusal arrives
    // for a value that is no longer in the field.
    await late.reached;
    await type('Password', member.password);
    late.mend();
    // The button is enabled again when the attempt has ended; before that, the missing message
    // would prove nothing.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Sign In' })).toBeEnabled());
    expect(screen.queryByText(message)).toBeNull();
  });

  // The first row fails at the credentials. The second fails at the account read, later in the
  // flow, where the guest's token must still be the one in use afterwards.
  test.each(['/oauth2/login', `/customers/${member.id}`])(
    'an outage of %s is told as one, and leaves the same guest with the bag, and Face ID with its account',
    async (request) => {
      // Another account is stored for Face ID because an accepted password sign-in removes such an
      // entry; here the failed one must leave it alone.
      await setBiometricsEmailPassword(employee.email, employee.password);
      const { store } = await launchAt('/sign-in');
      await act(() => addToCart(store.dispatch, polo, 2));
      const guestToken = await getToken();
      // The failure has no limit on times, so repeating the request can't turn it into a success.
      sandbox().breakRequest(request, { status: 500 }, { times: Infinity });

      await submitCredentials(member);

      await screen.findByText(/Something went wrong/);
      expect(await getToken()).toEqual(guestToken);
      expect(await getEmailPassword()).toBeUndefined();
      expect((await getBiometricsEmailPassword())?.email).toBe(employee.email);
      expect(quantitiesOf(await commerceDataSource.fetchCart())).toEqual({ [polo]: 2 });
    },
  );

  test('one whose token comes late undoes no sign-in that was begun after it', async () => {
    const { store } = await launchAt('/sign-in');
    const token = sandbox().breakRequest('/oauth2/token', 'stall');
    await submitCredentials(member);
    await token.reached;
    // Signs the employee in through the store while the member's token is still stalled, which
    // makes the form's sign-in the older of the two.
    await act(() => login(store.dispatch, employee));

    token.mend();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Sign In' })).toBeEnabled());
    // The overtaken attempt ends silently: the shopper is signed in, so an error would mislead.
    expect(screen.queryByText(/Something went wrong/)).toBeNull();
    expect(getAccount(store.getState())?.email).toBe(employee.email);
  });

  test('a slow one closes its own form, and leaves the shopper where they have gone', async () => {
    const { navigator, store } = await launchAt('/sign-in');
    const accountRead = sandbox().breakRequest(`/customers/${member.id}`, 'stall');
    await submitCredentials(member);
    await accountRead.reached;
    await act(() => navigator.open('/discover'));
    await act(() => navigator.open('/inbox'));
    // Taken after two moves away from the form, so a late redirect from the finished sign-in would
    // show up as a changed path.
    const before = navigator.location.pathname;
    accountRead.mend();

    await waitFor(() => expect(getAccount(store.getState())?.email).toBe(member.email));
    // The last stack is the one that held the form. It shrinks to the account screen although the
    // shopper is looking at another one.
    await waitFor(() =>
      expect(navigator.stacks.at(-1)?.children.map(({ pathname }) => pathname)).toEqual(['/account']),
    );
    expect(navigator.location.pathname).toBe(before);
    await waitFor(() => expect(store.getState().account.orders?.value).toHaveLength(5));
  });

  test('an accepted one is remembered and reported, lands on For You, and loads the rest later', async () => {
    await setBiometricsEmailPassword('earlier@example.com', 'Earlier#123');
    // The opener's own callback rejects, and every check below must still hold, so its failure may
    // not stop the sign-in.
    const successfulEvent = jest.fn().mockRejectedValue(new Error('The opener failed'));
    const { navigator, store } = await launchAt('/sign-in', {
      pageLocation: 'account',
      redirectTo: '/shop',
      successfulEvent,
    });
    // Records the state at the moment of landing. Reading the store after the wait could already
    // show the orders that load later.
    const atLanding: AppState[] = [];
    navigator.listen(({ pathname }) => {
      if (pathname === '/for-you') atLanding.push(store.getState());
    });

    await submitCredentials(member);

    // The landing is "/for-you" even though redirectTo was "/shop".
    await waitFor(() => expect(navigator.location.pathname).toBe('/for-you'));
    // The landing comes while signingInProgress is still true and before any orders are there;
    // both change only in the waits at the end.
    expect(atLanding[0]?.global).toMatchObject({ showStyleQuizModal: false, signingInProgress: true });
    expect(atLanding[0]?.account.orders?.value).toBeUndefined();
    expect(successfulEvent).toHaveBeenCalledTimes(1);
    expect(await getEmailPassword()).toEqual(credentials);
    // The switch was off, so the earlier account's Face ID entry is removed and not kept beside
    // the new sign-in.
    expect(await getBiometricsEmailPassword()).toBeUndefined();
    expect(fakeDevice.storage.get('signInEmail')).toBe(member.email);
    expect(engagementLogins()).toHaveLength(1);
    expect(sentTo('dynatrace', 'identifyUser')).toContainEqual([
      sandbox().shop.members.get(member.id)?.number,
    ]);
    expect(adobeHits('Successful Login')).toMatchObject([{ data: { accountsigninlocation: 'account' } }]);

    await waitFor(() => expect(store.getState().account.orders?.value).toHaveLength(5));
    await waitFor(() => expect(store.getState().global.signingInProgress).toBe(false));
  });

  test('an account without style answers is offered the quiz', async () => {
    // Without stored answers the quiz is due for this account, unlike in the test above, which
    // lands with no quiz flag set.
    sandbox().shop.dropStyleAnswers();
    const { store } = await launchAt('/sign-in');

    await submitCredentials(member);

    await screen.findByRole('button', { name: 'START NOW' });
    expect(store.getState().global.showStyleQuizModal).toBe(false);
    await waitFor(() => expect(store.getState().global.signingInProgress).toBe(false));
  });

  test('no sign-in screen is left behind after a password reset', async () => {
    const { navigator } = await launchAt('/sign-in');
    await pressWhenShown('Forgot Password');
    await type('Email', member.email);
    await pressWhenShown('Request');
    await pressWhenShown('Return to Sign In');
    await submitCredentials(member);

    await waitFor(() => expect(navigator.location.pathname).toBe('/for-you'));
    // The way through the reset offers a second route to the sign-in form, so the whole stack is
    // checked and not just the current path.
    expect(navigator.stacks.at(-1)?.children.map(({ pathname }) => pathname)).toEqual(['/account']);
  });
});

describe('with biometrics', () => {
  // The plain remembered address differs from the Face ID account on purpose, so the address shown
  // in the field tells which source was used.
  beforeEach(async () => {
    fakeDevice.biometry = 'FaceID';
    fakeDevice.storage.set('signInEmail', 'earlier@example.com');
    await setBiometricsEmailPassword(member.email, member.password);
  });

  test('the switch signs the remembered account in', async () => {
    const { store } = await launchAt('/sign-in');
    // The switch signs in only when the field holds the remembered address, so the test waits
    // until it has been filled in.
    await screen.findByDisplayValue(member.email);
    await turnSwitchOn();

    await waitFor(() => expect(getAccount(store.getState())?.email).toBe(member.email));
    // No submit is pressed: turning the switch on leads to a single prompt and then to the
    // sign-in.
    expect(fakeDevice.biometricPrompts).toEqual(['Sign In']);
    expect(fakeDevice.storage.get('useBiometrics')).toBe('biometrics');
  });

  // Either change means that the form no longer stands for the remembered account alone, so the
  // switch asks to enrol and sends no login request.
  test.each([
    ['a password is typed', 'Password', 'typed'],
    ['the address is another', 'Email Address', 'other@example.com'],
  ])('the switch only enrols when %s', async (_case, field, text) => {
    await launchAt('/sign-in');
    await screen.findByDisplayValue(member.email);
    await type(field, text);
    await turnSwitchOn();

    expect(fakeDevice.biometricPrompts).toEqual(['Do you want to allow “Davrin Olvesk” to use Face ID?']);
    expect(screen.getByLabelText('Use Face ID')).toHaveProp('value', true);
    expect(requestsTo('/oauth2/login')).toEqual([]);
  });

  test('a prompt that is declined, fails or is forbidden signs nobody in', async () => {
    await launchAt('/sign-in');
    await screen.findByDisplayValue(member.email);
    const error = () => screen.queryByText(/Something went wrong/);

    // Three answers are tried in turn: false is a plain refusal and shows no error, an unknown
    // error shows one, and the denied message shows none because an alert explains it.
    fakeDevice.biometricAnswer = false;
    await turnSwitchOn();
    expect(error()).toBeNull();

    fakeDevice.biometricAnswer = new Error('lockout');
    await turnSwitchOn();
    expect(error()).toBeVisible();

    fakeDevice.biometricAnswer = new Error(FaceIdDeniedMessage);
    await turnSwitchOn();
    expect(error()).toBeNull();
    await turnSwitchOn();
    // Matching against a one-item array also checks the length, so two denied attempts must leave
    // exactly one alert.
    expect(fakeDevice.alerts).toMatchObject([{ message: expect.stringContaining('Please enable Face ID') }]);
    expect(requestsTo('/oauth2/login')).toEqual([]);
  });

  test('without a sensor the remembered address is offered instead', async () => {
    // The Face ID entry from the setup is still stored, but without a sensor it isn't read, so the
    // field falls back to the plain address.
    fakeDevice.biometry = undefined;
    await launchAt('/sign-in');

    await screen.findByDisplayValue('earlier@example.com');
    expect(screen.queryByLabelText(/^Use /)).toBeNull();
  });
});

describe('as an employee', () => {
  // Shared by the tests of this group, so reachTerms clears its recorded calls each time;
  // mockClear keeps the implementation.
  const successfulEvent = jest.fn(async () => undefined);

  async function reachTerms() {
    const app = await launchAt('/sign-in', { successfulEvent: successfulEvent.mockClear() });
    // The guest's bag is filled before the sign-in, so the tests can tell whether it moved to the
    // employee or stayed behind.
    await act(() => addToCart(app.store.dispatch, polo, 2));
    await submitCredentials(employee);
    await screen.findByText('WELCOME, EMPLOYEE');
    return app;
  }

  test('only agreeing stores, reports and loads the sign-in', async () => {
    const { navigator, store } = await reachTerms();
    // With the terms on screen the credentials have been accepted, yet storage, token and reports
    // must still be those of a guest.
    expect(await getEmailPassword()).toBeUndefined();
    expect((await getToken())?.token.auth_type).toBe('guest');
    expect(engagementLogins()).toEqual([]);
    expect(successfulEvent).not.toHaveBeenCalled();

    await pressWhenShown('I agree');

    await waitFor(() => expect(navigator.location.pathname).toBe('/for-you'));
    expect(getAccount(store.getState())?.email).toBe(employee.email);
    expect((await getToken())?.token.customer_id).toBe(employee.id);
    // The guest's two items arrive in the employee's own basket, which happens only after
    // agreeing.
    expect(sandbox().shop.readBasket(employee.id)?.quantities).toEqual({ [polo]: 2 });
    expect(engagementLogins()).toHaveLength(1);
    expect(successfulEvent).toHaveBeenCalledTimes(1);
    expect(navigator.stacks.at(-1)?.children.map(({ pathname }) => pathname)).toEqual(['/account']);
    // An employee is reported under a separate event name, and the ordinary one must not be sent
    // as well.
    expect(adobeHits('Employee Login')).toHaveLength(1);
    expect(adobeHits('Successful Login')).toEqual([]);
  });

  test('the terms wait for an employee who is on another tab, and can be read for as long as it takes', async () => {
    const { navigator, store } = await launchAt('/sign-in');
    const token = sandbox().breakRequest('/oauth2/token', 'stall');
    await submitCredentials(employee);
    await token.reached;
    await act(() => navigator.open('/discover'));
    token.mend();
    // One access token belongs to the guest, so a count above one shows that the employee's has
    // been issued. Only then does it mean something that the terms are not on screen.
    await waitFor(() => expect(sandbox().shop.logins.accessTokens.size).toBeGreaterThan(1));
    expect(screen.queryByText('WELCOME, EMPLOYEE')).toBeNull();

    // Tab indexes start at zero, so the last tab is the count less one: 4 out of 5 tabs.
    await act(() => Navigation.selectTab((navigator.root?.root.bottomTabs.children.length ?? 0) - 1));
    await screen.findByText('WELCOME, EMPLOYEE');
    // Every token issued so far stops working while the terms are being read, so agreeing must
    // succeed without relying on the one obtained earlier.
    sandbox().shop.revokeTokens();
    await pressWhenShown('I agree');
    await waitFor(() => expect(getAccount(store.getState())?.email).toBe(employee.email));
  });

  test.each(['No thanks', 'Back'])(
    '"%s" leaves the guest with the bag, even after an agreement that failed',
    async (button) => {
      const { store } = await reachTerms();
      // Failing the employee's account read makes the agreement itself fail, so the test then
      // leaves the terms from a half-finished sign-in.
      sandbox().breakRequest(`/customers/${employee.id}`, { status: 500, body: {} }, { times: 10 });
      await pressWhenShown('I agree');
      await screen.findByText(/Something went wrong/);

      await pressWhenShown(button);

      await waitFor(() => expect(screen.queryByText('WELCOME, EMPLOYEE')).not.toBeOnTheScreen());
      expect(await getEmailPassword()).toBeUndefined();
      // Fetched again through the store, so the bag comes from the shop under the token now in use
      // and not from a copy kept on screen.
      expect(quantitiesOf(await act(() => fetchCart(store.dispatch)))).toEqual({ [polo]: 2 });
      // No basket exists for the employee, so the failed agreement left none of the guest's items
      // there.
      expect(sandbox().shop.readBasket(employee.id)).toBeUndefined();
    },
  );
});
