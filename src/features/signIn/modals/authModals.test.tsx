/*
 * Drives the modal sign-in and join forms from a host that is itself a modal over the account
 * screen, and checks what the host's callback receives when a form succeeds, is closed early or
 * gives way to the employee terms. The choose helper launches the app, shows the host, presses one
 * of its buttons and waits for the host's prompt to go, so each test begins with the chosen form
 * coming up. Where the moment of closing matters, a sandbox request is stalled to hold the sign-in
 * at a known step and mended afterwards.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';
import { getToken } from '@/commerce/storage/credentials';
import { LoginBarModal, type LoginBarModalHandle } from '@/features/signIn/LoginBarModal';
import type { AuthModalResult } from '@/features/signIn/types';
import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { logError } from '@/foundation/errors/logError';
import { SCREEN_WRAP_TOKEN } from '@/framework/app/tokens';
import { Injector } from '@/framework/di/Injector';
import { makeModal } from '@/framework/modals/makeModal';
import { createModals } from '@/framework/modals/useModals';
import { recentFailures } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { getIsLoggedIn } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { launchAt, submitCredentials } from '@/testing/signInForms';
import { sentTo } from '@/testing/vendors';

/** A host that asks a guest to sign in or join, as a member-only feature does. */
function Host({ onResult }: { onResult: (result: AuthModalResult) => void }) {
  const options = { dismissStyleQuizModal: true, fromCheckout: true };
  // The keys are the values that LoginBarModal passes as choice. Both hooks run on every render,
  // as React requires, and only the opener that was chosen is called.
  const openers = {
    'sign-in': useOpenSignInModal(options, onResult, true),
    join: useOpenJoinNowModal(options, onResult, true),
  };
  const prompt = useRef<LoginBarModalHandle>(null);
  // React fills the ref before effects run, so the prompt can be opened on mount; the empty list
  // keeps later renders from opening it again.
  useEffect(() => prompt.current?.openModal(), []);

  return (
    <LoginBarModal
      ref={prompt}
      title="Members only"
      subTitle="Sign in or join"
      bottomBarHeight={34}
      handlePressLoginBarCta={(choice, action) => openers[choice](action)}
    />
  );
}

async function choose(button: string) {
  const onResult = jest.fn();
  const app = await launchAt('/account');
  await act(async () => {
    // The promise is not awaited, so act does not wait for showModal to settle; a rejection goes
    // to logError.
    createModals(Injector.require(SCREEN_WRAP_TOKEN))
      .showModal(makeModal(() => <Host onResult={onResult} />))
      .catch(logError);
  });
  await pressWhenShown(button);
  // The prompt and the join form both have a button called "Create Account". Waiting for the
  // prompt to go keeps a later submit from pressing the wrong one.
  await waitFor(() => expect(screen.queryByText('Members only')).not.toBeOnTheScreen());
  return { ...app, onResult };
}

test.each([
  ['Sign in', shopSamples.member, 'Sign In', { successSignIn: true }],
  [
    'Create Account',
    { email: 'noor@example.com', password: 'Newcomer#12' },
    'Create Account',
    { successCreateAccount: true },
  ],
])('"%s" settles with the bag loaded, and goes nowhere', async (choice, account, submit, result) => {
  const { navigator, store, onResult } = await choose(choice);
  // The pattern fits both action names in monitoring.ts, "Touch on Sign In" and "Touch on Create
  // Account", so one check serves both rows.
  expect(sentTo('dynatrace', 'leaveAction')).toContainEqual([expect.stringMatching(/^Touch on /)]);

  await submitCredentials(account, submit);

  await waitFor(() => expect(onResult).toHaveBeenCalledWith(result));
  // Read without a wait of its own: once the callback has been seen, the bag has to be in the
  // store already.
  expect(getCart(store.getState())).not.toBeNull();
  expect(store.getState().global.showStyleQuizModal).toBeFalsy();
  expect(navigator.location.pathname).toBe('/account');
});

test('a form that is closed while the bag is slow has signed the member in, and its opener goes on', async () => {
  const { store, onResult } = await choose('Sign in');
  // With no limit on times, repeated basket reads stall as well, until mend is called.
  const bag = sandbox().breakRequest(/GET .*baskets/, 'stall', { times: Infinity });
  await submitCredentials(shopSamples.member);
  await waitFor(() => expect(getIsLoggedIn(store.getState())).toBe(true));

  await pressWhenShown('Close modal');
  // The bag is still stalled here, so the result comes from closing the form and not from the
  // bag's arrival.
  await waitFor(() => expect(onResult).toHaveBeenCalledWith({ successSignIn: true }));
  bag.mend();
  await waitFor(() => expect(getCart(store.getState())).not.toBeNull());
  // Checked after the bag has loaded, because its late arrival must not report a second result.
  expect(onResult).toHaveBeenCalledTimes(1);
});

test.each([
  ['its cross', () => pressWhenShown('Close modal')],
  ['a link', () => act(Navigation.uncover)],
])('a sign-in whose form is closed by %s leaves a guest', async (_, close) => {
  const { store, onResult } = await choose('Sign in');
  // The end of the pattern stalls the account read alone: "/customers/sample-member?x=1" matches,
  // while a longer path such as "/customers/sample-member/orders" goes through.
  const account = sandbox().breakRequest(/GET .*\/customers\/sample-member(\?|$)/, 'stall');
  const [latest] = recentFailures();
  await submitCredentials(shopSamples.member);
  // The form is closed only once the account read is under way, so the sign-in is past its
  // credentials but has no account yet.
  await account.reached;
  await close();
  account.mend();

  // Counts only failures recorded since the snapshot above. If the latest id was 7, entries from 8
  // upwards pass; if there was none, 0 takes its place.
  const endings = () =>
    recentFailures().flatMap(({ id, error }) => (id > (latest?.id ?? 0) ? String(error) : []));
  // Waiting for this failure shows that the abandoned flow has ended, so the negative checks below
  // cannot pass merely by running too soon.
  await waitFor(() => expect(endings()).toContain('Error: The sign-in was given up'));
  expect(getIsLoggedIn(store.getState())).toBe(false);
  expect((await getToken())?.token.auth_type).not.toBe('registered');
  expect(onResult).not.toHaveBeenCalled();
});

test('closing the terms returns to the form, and closing that tells the opener nothing', async () => {
  const { onResult } = await choose('Sign in');
  await submitCredentials(shopSamples.employee);
  await screen.findByText('WELCOME, EMPLOYEE');

  await pressWhenShown('Close modal');
  // The address is still in the field, so closing the terms uncovers the same form with its values
  // kept.
  await screen.findByDisplayValue(shopSamples.employee.email);
  expect((await getToken())?.token.auth_type).not.toBe('registered');

  await pressWhenShown('Close modal');
  await waitFor(() => expect(screen.queryByLabelText('Password')).not.toBeOnTheScreen());
  expect(onResult).not.toHaveBeenCalled();
});
