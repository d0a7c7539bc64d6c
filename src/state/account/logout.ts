import type { Dispatch } from 'redux';
import { logoutAnalyticsEvent } from '@/analytics/events/signIn';
import { clearCookies } from '@/commerce/client/cookies';
import { commerceDataSource } from '@/commerce/dataSource';
import { isDataSource } from '@/commerce/isDataSource';
import {
  forgetMember,
  getEmailPassword,
  getToken,
  removeBiometricsEmailPassword,
  setBiometricsEmailPassword,
} from '@/commerce/storage/credentials';
import type { CommerceToken } from '@/commerce/tokens/types';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { deleteStorageValue, getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { qmTabIcons } from '@/foundation/theme/images/tabIcons';
import { Notification } from '@/foundation/toast/Notification';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { fetchCart } from '@/state/cart/fetchCart';
import { saveFeedRefinements } from '@/state/discover/feedRefinements';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { getGuestWishlist } from '@/state/productLists/fetchProductLists';
import { accountActions } from './accountActions';
import { identifyShopper } from './identifyShopper';
import { endMemberSession } from './memberSession';

/** A member who chose biometrics signs in with them next time; anyone else leaves no password behind. */
async function keepCredentialsForBiometrics(): Promise<void> {
  if (!(await getStorageValue(AsyncStorageKeys.UseBiometrics))) return removeBiometricsEmailPassword();
  const saved = await getEmailPassword();
  if (saved) await setBiometricsEmailPassword(saved.email, saved.password);
}

async function forgetMemberOnDevice(): Promise<void> {
  await keepCredentialsForBiometrics().catch(logError);
  if (!(await forgetMember())) Notification.showToast(string(keys.account.signOutPending), { type: 'error' });
  await deleteStorageValue(AsyncStorageKeys.IsEmployee);
  await setStorageValue(AsyncStorageKeys.UseBiometrics, '');
  await setStorageValue(AsyncStorageKeys.AlchemerPolls, '');
  await setStorageValue(AsyncStorageKeys.CartReducePackaging, false);
  await setStorageValue(AsyncStorageKeys.SocialLoginUser, '');
}

async function becomeGuest(
  dispatch: Dispatch,
  token: CommerceToken | undefined,
  wasEmployee: boolean,
): Promise<void> {
  if (token?.token.authorization) commerceDataSource.logout(token).catch(logError);

  logoutAnalyticsEvent(wasEmployee);

  // A failure here must not leave the member's bag and messages on screen.
  await clearCookies().catch(logError);

  fetchCart(dispatch).catch(logError);
  fetchStories(dispatch);
  getGuestWishlist(dispatch).catch(logError);
  if (getBrandObject({ vevozadurodu: false, tamsel: true }))
    saveFeedRefinements(dispatch, []).catch(logError);
}

function resetAccountTab(): void {
  Navigation.mergeOptions(ComponentIdKeys.QM_ACCOUNT_TAB, {
    bottomTab: { badge: '', icon: qmTabIcons.account, selectedIcon: qmTabIcons.accountActive },
  });
}

async function signOut(dispatch: Dispatch): Promise<void> {
  const wasEmployee = (await getStorageValue(AsyncStorageKeys.IsEmployee).catch(recordFailure)) === 'true';
  const token = await getToken();
  // The device first: the screens that start afresh ask at once, and the shopper may quit long before the backend answers.
  if (isDataSource(commerceDataSource)) await forgetMemberOnDevice().catch(logError);
  try {
    endMemberSession();
    dispatch({ type: accountActions.logout });
    identifyShopper();
    if (isDataSource(commerceDataSource)) await becomeGuest(dispatch, token, wasEmployee);
    resetAccountTab();
  } catch (error) {
    recordFailure(error);
  }
}

let latest = Promise.resolve();

/** Signs the member out, also when the backend cannot be reached. Never rejects. */
export function logout(dispatch: Dispatch): Promise<void> {
  latest = signOut(dispatch);
  return latest;
}

/** The screens show a guest at once, a little before the device has forgotten the member. */
export const untilSignedOut = (): Promise<void> => latest;
