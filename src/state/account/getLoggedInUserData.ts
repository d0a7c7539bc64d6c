import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import {
  changeToken,
  getToken,
  removeBiometricsEmailPassword,
  removeEmailPassword,
  setEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import { mergeGuestCart } from '@/commerce/tokens/mergeGuestCart';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { MemberSignIn } from '@/commerce/tokens/types';
import { logError } from '@/foundation/errors/logError';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { takeTurn } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { accountActions } from './accountActions';
import { beginMemberSession, loadMemberData } from './beginMemberSession';
import { logout } from './logout';
import { beginSignIn, watchForSignOut } from './memberSession';

export interface SignIn extends MemberSignIn {
  /** Where the token took time to get, what `beginSignIn` gave before that. */
  isOvertaken?: () => boolean;
  /** Asked when the bag's earlier changes have ended. One that is not known to be empty is merged. */
  isBagEmpty?: () => boolean;
}

interface MemberLoadOptions {
  /** For a caller that runs `getAdditionalAccountData` itself, once the shopper is where they wanted to go. */
  skipAdditionalData?: boolean;
  waitForCart?: boolean;
}

/** Kept with the guest's session while the bag moves, as the app can be quit or cut off before the member's is stored. */
const keepSignIn = (signIn?: MemberSignIn) => changeToken((guest) => guest && { ...guest, signIn });

/** Without an answer, the guest's own bag tells whether its lines have moved: an emptied one cannot be gone back to. */
async function takeBagAlong({ userToken, credentials, useBiometrics }: SignIn): Promise<void> {
  const signIn = { userToken, credentials, useBiometrics };
  await keepSignIn(signIn);
  try {
    await mergeGuestCart(userToken);
  } catch (error) {
    await keepSignIn({ ...signIn, hasFailed: true });
    const { items } = await commerceDataSource.fetchCart();
    if (items.length === 0) return;
    await keepSignIn(undefined);
    throw error;
  }
}

/** Signing out fills the biometric store again. */
async function rememberSignIn({ userToken, credentials, useBiometrics }: MemberSignIn): Promise<void> {
  await setToken(userToken);
  await setStorageValue(AsyncStorageKeys.UseBiometrics, credentials && useBiometrics ? 'biometrics' : '');
  await setStorageValue(AsyncStorageKeys.SocialLoginUser, credentials ? '' : 'true');
  // A password that is still there belongs to somebody else.
  if (!credentials) return removeEmailPassword();
  await removeBiometricsEmailPassword();
  await setEmailPassword(credentials.email, credentials.password);
  await setStorageValue(AsyncStorageKeys.SignInEmail, credentials.email);
}

/**
 * Ends a sign-in that the app was quit in or cut off from. The shopper is the member once the guest's bag has gone over,
 * and else remains the guest who has it. Rejects while there is no telling.
 */
export async function settleSignIn(): Promise<void> {
  if (!(await getToken())?.signIn) return;
  await takeTurn(async () => {
    const signIn = (await getToken())?.signIn;
    if (!signIn) return;
    if (!signIn.hasFailed) await mergeGuestCart(signIn.userToken);
    const { items } = await commerceDataSource.fetchCart();
    await (items.length > 0 ? keepSignIn(undefined) : rememberSignIn(signIn));
  });
}

/** Starts the loads that a sign-in does not wait for. */
export function getAdditionalAccountData(dispatch: Dispatch, account: CustomerAccount): void {
  fetchStories(dispatch, account);
  loadMemberData(dispatch, account);
}

/**
 * Makes the holder of a new token the shopper, in the one order that every sign-in follows: the account is read, the
 * guest's bag is merged, and only then does the device change hands. A step that fails leaves the shopper as before.
 */
export async function getLoggedInUserData(
  dispatch: Dispatch,
  signIn: SignIn,
  { skipAdditionalData, waitForCart }: MemberLoadOptions = {},
): Promise<CustomerAccount> {
  const { userToken, isOvertaken = beginSignIn() } = signIn;
  const account = await commerceDataSource.fetchAccount(userToken);
  const hasSignedOut = await takeTurn(async () => {
    if (isOvertaken()) throw new Error('Another sign-in has begun');
    const before = await getToken();
    if (isGuestWithToken(before)) {
      if (before && !signIn.isBagEmpty?.()) await takeBagAlong(signIn);
    } else if (before?.token.customer_id !== account.customerId) await logout(dispatch);
    await rememberSignIn(signIn);
    return watchForSignOut();
  });
  await commerceDataSource.initSession();
  if (hasSignedOut()) throw new Error('The member has signed out');
  dispatch({ type: accountActions.fetchAccount.done, value: account });
  await beginMemberSession(dispatch, account, { isSignIn: true });

  const cartLoad = fetchCart(dispatch).catch(logError);
  if (waitForCart) await cartLoad;

  if (!skipAdditionalData) getAdditionalAccountData(dispatch, account);
  return account;
}
