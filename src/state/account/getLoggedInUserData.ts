import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import {
  getToken,
  removeBiometricsEmailPassword,
  removeEmailPassword,
  setEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import { mergeGuestCart } from '@/commerce/tokens/mergeGuestCart';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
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

export interface SignIn {
  /** The member's token. Nothing else holds it until the sign-in is complete. */
  userToken: CommerceToken;
  /** Absent after a sign-in at a provider. */
  credentials?: Credentials;
  useBiometrics?: boolean;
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

/** Without an answer, the guest's own bag tells whether its lines have moved: an emptied one cannot be gone back to. */
async function takeBagAlong(userToken: CommerceToken): Promise<void> {
  try {
    await mergeGuestCart(userToken);
  } catch (error) {
    const { items } = await commerceDataSource.fetchCart();
    if (items.length > 0) throw error;
  }
}

/** Signing out fills the biometric store again. */
async function rememberSignIn({ userToken, credentials, useBiometrics }: SignIn): Promise<void> {
  await setToken(userToken);
  await setStorageValue(AsyncStorageKeys.UseBiometrics, credentials && useBiometrics ? 'biometrics' : '');
  await setStorageValue(AsyncStorageKeys.SocialLoginUser, credentials ? '' : 'true');
  // A password that is still there belongs to somebody else.
  if (!credentials) return removeEmailPassword();
  await removeBiometricsEmailPassword();
  await setEmailPassword(credentials.email, credentials.password);
  await setStorageValue(AsyncStorageKeys.SignInEmail, credentials.email);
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
      if (before && !signIn.isBagEmpty?.()) await takeBagAlong(userToken);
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
