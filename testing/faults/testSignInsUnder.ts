/*
 * Signs a guest with two polos in the bag in by each route and checks that screen, device and shop
 * agree on who is shopping. `begin` rebuilds the world and opens a form, which yields a list of
 * presses, and `signInBy` or `giveUpAt` then carries them out. An unbroken run finds the requests
 * that a route needs. One set of tests breaks each of those, and the other closes the form while
 * each of them hangs. After every run `expectOneShopper` compares the three sides and the bag, and
 * says whether the shopper is a member.
 */
import { act } from '@testing-library/react-native';
import { useState } from 'react';
import { getEmailPassword, getToken, setBiometricsEmailPassword } from '@/commerce/storage/credentials';
import { LoginType } from '@/commerce/tokens/types';
import { useEmployeeAgreement } from '@/features/signIn/employee/useEmployeeAgreement';
import { useJoinForm } from '@/features/signIn/join/useJoinForm';
import { useBiometricSignIn } from '@/features/signIn/password/useBiometricSignIn';
import { type LoginAttempt, useLogin } from '@/features/signIn/password/useLogin';
import { useSocialLogin } from '@/features/signIn/social/useSocialLogin';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { Notification } from '@/foundation/toast/Notification';
import { samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { createAccount, type RegistrationForm } from '@/state/account/createAccount';
import { addToCart } from '@/state/cart/addToCart';
import { getCustomerId, getEmail } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { quantitiesOf } from '@/testing/commerce';
import { fakeDevice, resetDevice } from '@/testing/device';
import { acceptSignIn } from '@/testing/providerPages';
import { sandbox } from '@/testing/sandbox';
import { sentTo } from '@/testing/vendors';
import { expectNextReadTrue, expectNothingLoading } from './invariants';
import { Phone } from './Phone';
import { launch } from './poloRoad';
import { settle } from './settle';
import { breakTarget, type Target, targetsSince, withBroken } from './targets';

const TIMEOUT_MS = 180_000;
/**
 * Both the shop's basket and the cart in the store must match this exactly. A bag merged twice
 * would hold 4 polos and fail.
 */
const BAG = { [samples.polo.variantId]: 2 };
const { member, employee, providerAccounts } = shopSamples;
const newcomer = { email: 'noor@example.com', password: 'Newcomer#12', firstName: 'Noor' };
const phone = new Phone();

/** What the shopper presses, one after the other. */
type SignIn = (() => Promise<unknown>)[];

async function signInWithPassword(attempt: LoginAttempt): Promise<SignIn> {
  const form = await phone.open(() => useLogin({}));
  return [() => form.state().login(attempt)];
}

async function signInAt(provider: LoginType): Promise<SignIn> {
  // Has to be set on every opening, because `begin` resets the device before it calls `open`.
  fakeDevice.signIn = acceptSignIn;
  const section = await phone.open(() => useSocialLogin({}));
  return [() => section.state().handleLogin(provider)];
}

/** Each opens its form, and gives the presses that sign in. */
const SIGN_INS: Record<string, [email: string, open: () => Promise<SignIn>]> = {
  'a password': [member.email, () => signInWithPassword({ credentials: member, useBiometrics: false })],
  biometrics: [
    member.email,
    async () => {
      // The stored pair is what this route signs in with, as the typed password is left blank. It
      // goes in before the form opens.
      await setBiometricsEmailPassword(member.email, member.password);
      const typed = { email: member.email, password: '' };
      const form = await phone.open(() =>
        useBiometricSignIn({ biometricEmail: member.email, typed, login: useLogin({}).login }),
      );
      return [() => form.state().onUseBiometrics('FaceID', true)];
    },
  ],
  Google: [providerAccounts.google.email, () => signInAt(LoginType.Google)],
  Apple: [providerAccounts.apple.email, () => signInAt(LoginType.Apple)],
  'an employee': [
    employee.email,
    async () => {
      // Joins two hooks on one screen: `login` hands its route data to `setData`, and the next
      // render passes that to the agreement. Until then the agreement gets an empty object.
      const form = await phone.open(() => {
        const [data, setData] = useState<EmployeeSignInRouteData>();
        return { ...useLogin({ overrideEmployeeLogin: setData }), ...useEmployeeAgreement(data ?? {}) };
      });
      // Both presses call `form.state()` when they run, so the second one sees the agreement with
      // the data that the first one brought.
      return [
        () => form.state().login({ credentials: employee, useBiometrics: false }),
        () => {
          // The terms take longer to read than the login service's second.
          sandbox().shop.logins.latestLogins.clear();
          return form.state().agree();
        },
      ];
    },
  ],
  joining: [
    newcomer.email,
    async () => {
      const { dispatch } = phone.store;
      const join = (form: RegistrationForm) => createAccount(dispatch, form, { skipAdditionalData: true });
      const { state } = await phone.open(() => useJoinForm({ createAccount: join }).form);
      // Fields that the newcomer doesn't set keep the form's own values. The change is settled
      // first so that `submitForm` finds the filled form.
      await settle(async () => void state().setValues({ ...state().values, ...newcomer }));
      return [() => state().submitForm()];
    },
  ],
};

/**
 * The order matters: the bag is filled while the shopper is still a guest, and the form opens
 * last, so that the sign-in has a guest's bag to carry over.
 */
async function begin(open: () => Promise<SignIn>) {
  phone.quit();
  resetDevice();
  globalThis.__TEST__.resetSandbox();
  await launch(phone);
  await settle(() => addToCart(phone.store.dispatch, samples.polo.variantId, 2));
  return open();
}

/** Whom the screen, the device and the shop take the shopper for, with the bag that is theirs. */
async function expectOneShopper(): Promise<boolean> {
  const state = phone.store.getState();
  const { token } = (await getToken()) ?? { token: undefined };
  const { shop } = sandbox();
  // The shop is asked whom the device's token belongs to, which catches a token that is stored on
  // the device but means someone else at the shop.
  const atShop = shop.logins.accessTokens.get(token?.access_token ?? '')?.customerId;
  const isMember = token?.auth_type === 'registered';
  // A guest also has a customer id on the device and at the shop, but the store must show none.
  // For a member all three must be the same.
  expect({ onScreen: getCustomerId(state), onDevice: token?.customer_id }).toEqual({
    onScreen: isMember ? atShop : undefined,
    onDevice: atShop,
  });

  expectNothingLoading(phone, { showsSuccess: isMember });
  await expectNextReadTrue(phone);
  expect(shop.readBasket(atShop)?.quantities).toEqual(BAG);
  // Just one filled basket may be left in the whole shop, so a guest's basket that stays behind
  // after a merge fails here.
  expect([...shop.baskets.values()].filter(({ lines }) => lines.length > 0)).toHaveLength(1);
  const cart = getCart(phone.store.getState());
  expect(cart && quantitiesOf(cart)).toEqual(BAG);
  return isMember;
}

/** Gives the number of requests after which the shopper saw the outcome. What loads behind it is broken on the other roads. */
async function signInBy(presses: SignIn): Promise<number> {
  // A running total that each press overwrites, so the value after the last press is what counts.
  // Callers subtract what had been sent before.
  let sent = 0;
  for (const press of presses) {
    await settle(async () => {
      await press();
      // Read as soon as the press resolves, inside `settle`, so requests that follow while all
      // goes quiet are not counted.
      sent = sandbox().requests.length;
    });
  }
  return sent;
}

/** Signs a guest with a filled bag in, in every way, once for each request that the way needs, breaking that one. */
export function testSignInsUnder(failure: Failure): void {
  describe('signing in', () => {
    test.each(Object.entries(SIGN_INS))(
      'with %s holds whichever of its requests is broken',
      async (_name, [email, open]) => {
        const unbroken = await begin(open);
        const earlier = sandbox().requests.length;
        const sent = (await signInBy(unbroken)) - earlier;
        expect(await expectOneShopper()).toBe(true);

        // With 12 requests before the presses and 17 when the last one resolves, `sent` is 5 and
        // only the first five targets are kept. Each is broken once and then without end, which
        // makes ten sign-ins.
        const targets = targetsSince(earlier).slice(0, sent);
        // A request that is sent again at once meets the fault again in an outage.
        for (const [target, times] of targets.flatMap((each) => [
          [each, 1] as const,
          [each, Infinity] as const,
        ])) {
          const signIn = await begin(open);
          await withBroken(target, failure, () => signInBy(signIn), times);
          const isSignedIn = await expectOneShopper();
          // The bag can make no sign-in fail. Else the shopper who is still a guest tries again.
          if (target.kind.includes('basket'))
            expect({ ...target, isSignedIn }).toEqual({ ...target, isSignedIn: true });
          // Repeats the same presses on the form that is still open, now outside `withBroken`. A
          // shopper who is already signed in must not press again.
          if (!isSignedIn) await signInBy(signIn);
          expect({
            ...target,
            isSignedIn: await expectOneShopper(),
            email: getEmail(phone.store.getState()),
          }).toEqual({ ...target, isSignedIn: true, email });
        }
      },
      TIMEOUT_MS,
    );
  });
}

const isMemberOnDevice = async () => (await getToken())?.token.auth_type === 'registered';

/** Closes the form while the target is slow. Tells whether the member's session had been stored by then. */
async function giveUpAt(target: Target, presses: SignIn): Promise<boolean> {
  // The stall is set before the first press, because the target may belong to any of the presses.
  const slow = breakTarget(target, 'stall');
  for (const press of presses) {
    let pressed: Promise<unknown> = Promise.resolve();
    await act(async () => {
      // Started but not awaited: `act` would otherwise wait for a press that hangs on the stalled
      // request.
      pressed = press();
    });
    // Whichever comes first decides: the request is reached, or the press ends without it. In the
    // second case the target belongs to a later press, as when an employee's first press is over
    // and the terms are still to be agreed to.
    const isSlow = await act(() => Promise.race([slow.reached.then(() => true), pressed.then(() => false)]));
    if (!isSlow) continue;

    // Must be read before the form closes and the request goes on, since it records how far the
    // sign-in had come at that moment.
    const wasMember = await isMemberOnDevice();
    phone.closeScreens();
    slow.mend();
    // The abandoned press still runs to its end, so anything it does after the form has closed is
    // there for the caller to check.
    await settle(() => pressed);
    return wasMember;
  }
  // Reached when every press has ended without sending the target. Failing here keeps such a run
  // from passing as a form that was closed in time.
  throw new Error('The sign-in never came so far');
}

/** Signs in, in every way, and closes the form during each of the requests that this takes. */
export function testGivenUpSignIns(): void {
  describe('a form that is closed', () => {
    test.each(Object.entries(SIGN_INS))(
      'while it signs in with %s leaves whoever shopped, and says nothing',
      async (_name, [, open]) => {
        const signIn = await begin(open);
        const earlier = sandbox().requests.length;
        const sent = await signInBy(signIn);

        for (const target of targetsSince(earlier).slice(0, sent - earlier)) {
          const givenUp = await begin(open);
          // Cleared after `begin`, because spying again on a method returns the same spy with its
          // earlier calls.
          const tell = jest.spyOn(Notification, 'showToast').mockClear();
          const isMember = await giveUpAt(target, givenUp);
          // Giving up may not change the outcome in either direction: a stored session stays a
          // member's, and a guest stays a guest.
          expect({ ...target, isMember: await expectOneShopper() }).toEqual({ ...target, isMember });
          expect(tell).not.toHaveBeenCalled();
          // The checks below are for a guest. A member whose session was stored before the form
          // closed has rightly left traces.
          if (isMember) continue;

          expect(await getEmailPassword()).toBeUndefined();
          expect(sentTo('braze', 'changeUser')).toEqual([]);
          // Whichever route was given up, a plain password sign-in must still work afterwards on
          // the same phone and with the same bag.
          await signInBy(await signInWithPassword({ credentials: member, useBiometrics: false }));
          expect(await expectOneShopper()).toBe(true);
        }
      },
      TIMEOUT_MS,
    );
  });
}
