import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import {
  changeToken,
  forgetThoseBefore,
  getToken,
  removeBiometricsEmailPassword,
  removeEmailPassword,
  setEmailPassword,
} from '@/commerce/storage/credentials';
import { withToken } from '@/commerce/tokens/sessionChanges';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken, Credentials } from '@/commerce/tokens/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { Notification } from '@/foundation/toast/Notification';
import { ToastId } from '@/foundation/toast/types';
import { holdSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { setSigningInProgress } from '@/state/global/setters';
import { accountActions } from './accountActions';
import { beginMemberSession, loadMemberData } from './beginMemberSession';
import { logout } from './logout';
import { beginSignIn } from './memberSession';

export interface SignIn {
  userToken: CommerceToken;
  /** Absent after a sign-in at a provider. */
  credentials?: Credentials;
  useBiometrics?: boolean;
  /** Whether the attempt has been given up, or another one has begun. */
  isOvertaken?: () => boolean;
  /** The account has just been made. */
  isNew?: boolean;
}

const SIGNING_IN_LINGERS_MS = 1200;

export interface MemberLoadOptions {
  /** For a caller that runs `getAdditionalAccountData` itself, once the shopper is where they wanted to go. */
  skipAdditionalData?: boolean;
  /** For a caller that goes on with the bag. */
  waitForCart?: boolean;
}

/**
 * From here on the phone is the member's, and owes them the guest's bag, which may need the password to come over: that
 * goes first. Signing out fills the biometric store again.
 */
async function becomeMember({ userToken, credentials, useBiometrics, isNew }: SignIn): Promise<void> {
  await Promise.all([
    // A password that is still there belongs to somebody else.
    credentials ? setEmailPassword(credentials.email, credentials.password) : removeEmailPassword(),
    changeToken((before) => withToken(before, userToken)),
  ]);
  await forgetThoseBefore(userToken);
  await setStorageValue(AsyncStorageKeys.FirstTimeSignIn, isNew ? 'Y' : 'N');
  await setStorageValue(AsyncStorageKeys.UseBiometrics, credentials && useBiometrics ? 'biometrics' : '');
  await setStorageValue(AsyncStorageKeys.SocialLoginUser, credentials ? '' : 'true');
  if (!credentials) return;
  await removeBiometricsEmailPassword();
  await setStorageValue(AsyncStorageKeys.SignInEmail, credentials.email);
}

/** Starts the loads that a sign-in does not wait for. */
export function getAdditionalAccountData(dispatch: Dispatch, account: CustomerAccount): void {
  void fetchStories(dispatch, account);
  loadMemberData(dispatch, account);
}

/**
 * Makes the holder of a new token the shopper, as soon as their account has been read. Until then a failure, or giving
 * up, leaves the shopper as before. From then on nothing undoes or delays the sign-in: the guest's bag follows with the
 * next read of it.
 */
export async function getLoggedInUserData(
  dispatch: Dispatch,
  signIn: SignIn,
  { skipAdditionalData, waitForCart }: MemberLoadOptions = {},
): Promise<CustomerAccount> {
  const { userToken, isOvertaken = beginSignIn() } = signIn;
  const account = await commerceDataSource.fetchAccount(userToken);
  const before = await getToken();
  if (isOvertaken()) throw new Error('The sign-in was given up');
  if (!isGuestWithToken(before) && before?.token.customer_id !== account.customerId) await logout(dispatch);
  const checkSession = holdSession();
  await becomeMember(signIn);
  checkSession();
  // Until the screens have settled, nothing is recommended to anybody.
  setSigningInProgress(dispatch, true);
  setTimeout(() => setSigningInProgress(dispatch, false), SIGNING_IN_LINGERS_MS);
  dispatch({ type: accountActions.fetchAccount.done, value: account });
  void getSavedStore(dispatch, account.c_mystore);
  void commerceDataSource.initSession();
  Notification.close(ToastId.SignedOut);
  await beginMemberSession(dispatch, account, { isSignIn: true });

  const cartLoad = fetchCart(dispatch).catch(recordFailure);
  if (waitForCart) await cartLoad;

  if (!skipAdditionalData) getAdditionalAccountData(dispatch, account);
  return account;
}
