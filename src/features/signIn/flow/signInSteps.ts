import takeRightWhile from 'lodash/takeRightWhile';
import type { Dispatch } from 'redux';
import type { CustomerAccount } from '@/commerce/records/customer';
import {
  removeBiometricsEmailPassword,
  removeEmailPassword,
  removeToken,
  setEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import { monitored } from '@/features/signIn/monitoring';
import type { SignInOrigin } from '@/features/signIn/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toHome } from '@/foundation/destinations/browsing';
import { SIGN_IN_PATH } from '@/foundation/destinations/signIn';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import type { Navigator } from '@/framework/navigator/types';
import { getAdditionalAccountData, getLoggedInUserData } from '@/state/account/getLoggedInUserData';
import { watchForSignOut } from '@/state/account/memberSession';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { setShowStyleQuizModal, setSigningInProgress } from '@/state/global/setters';

const SIGNING_IN_LINGERS_MS = 1200;
const FURTHER_DATA_DELAY_MS = 1000;

/** Keeps the signing-in flag up during the steps, and until the screens behind them have settled. */
export async function whileSigningIn(dispatch: Dispatch, steps: () => Promise<void>): Promise<void> {
  setSigningInProgress(dispatch, true);
  try {
    await steps();
  } finally {
    setTimeout(() => setSigningInProgress(dispatch, false), SIGNING_IN_LINGERS_MS);
  }
}

/** Saves what an accepted sign-in leaves on the device. Signing out fills the biometric store again. */
export async function rememberSignIn(
  { email, password }: Credentials,
  useBiometrics: boolean,
): Promise<void> {
  await setStorageValue(AsyncStorageKeys.UseBiometrics, useBiometrics ? 'biometrics' : '');
  await removeBiometricsEmailPassword();
  await setEmailPassword(email, password);
  await setStorageValue(AsyncStorageKeys.SignInEmail, email);
}

/** Loads the account alone; `loadFurtherData` brings the rest. */
export const loadAccount = (dispatch: Dispatch, { fromCheckout, fromFilterModal }: SignInOrigin) =>
  getLoggedInUserData(dispatch, {
    skipAdditionalData: true,
    waitForCart: Boolean(fromCheckout || fromFilterModal),
  });

/**
 * A sign-in whose account cannot be loaded is shown as failed, so the device must not stay signed in
 * behind the shopper's back.
 */
export async function loadAccountOrStayGuest(
  dispatch: Dispatch,
  origin: SignInOrigin,
  guestToken?: CommerceToken,
): Promise<CustomerAccount> {
  try {
    return await loadAccount(dispatch, origin);
  } catch (error) {
    await (guestToken ? setToken(guestToken) : removeToken());
    await removeEmailPassword();
    await setStorageValue(AsyncStorageKeys.UseBiometrics, '');
    await setStorageValue(AsyncStorageKeys.SocialLoginUser, '');
    // The guest's lines have moved into the account, where the next sign-in finds them.
    void catchUpWithBasket(dispatch);
    throw error;
  }
}

/** Orders, lists and stories wait for the transition, which they would make stutter. */
export function loadFurtherData(
  dispatch: Dispatch,
  account: CustomerAccount,
  delay = FURTHER_DATA_DELAY_MS,
): void {
  const hasSignedOut = watchForSignOut();
  setTimeout(() => {
    if (!hasSignedOut()) getAdditionalAccountData(dispatch, account);
  }, delay);
}

export function shouldRaiseStyleQuiz(origin: SignInOrigin, account: CustomerAccount): boolean {
  if (origin.fromCheckout || origin.disableOpeningStyleQuizModal) return false;
  return Boolean(origin.openStyleQuizModal) || !account.c_vorerozivoroStyleQuiz;
}

export function raiseStyleQuiz(dispatch: Dispatch): void {
  monitored('Take Style Quiz', () => setShowStyleQuizModal(dispatch, true));
}

/** Closes the sign-in's screens and opens the brand's landing route. */
export async function redirectAfterSignIn(navigator: Navigator, redirectTo?: string): Promise<void> {
  // After a password reset its steps and the first form are still on the stack.
  const stack = navigator.stacks[navigator.activeStack ?? 0]?.children ?? [];
  const earlierSteps = takeRightWhile(stack.slice(0, -1), ({ pathname }) =>
    pathname.startsWith(SIGN_IN_PATH),
  );
  for (let open = earlierSteps.length + 1; open > 0; open -= 1) await navigator.pop();

  const [home] = toHome();
  await navigator.open(getBrandObject({ vevozadurodu: home, tamsel: redirectTo || home }));
}
