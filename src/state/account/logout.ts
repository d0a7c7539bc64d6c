/*
 * Turns a member's app back into a guest's. `logout` first reads from storage what its later steps
 * need, then clears the device and the screens together, and tells the backend last.
 * `leaveScreens` does the part that concerns the store, the vendors and the tab bar, and then
 * loads a guest's content without waiting for it.
 */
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
import { brandRules } from '@/foundation/brand/brandRules';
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
  // `forgetOnDevice` resets this flag, so the member's choice has to be read before that runs.
  if (!(await getStorageValue(AsyncStorageKeys.UseBiometrics))) return removeBiometricsEmailPassword();
  const saved = await getEmailPassword();
  if (saved) await setBiometricsEmailPassword(saved.email, saved.password);
}

/** Leaves on the device nothing of the member but what signs them in with biometrics. */
async function forgetOnDevice(): Promise<void> {
  // All of these start at once. Only the answer of `forgetMember` is looked at; if one of them
  // rejects, the whole rejects and the toast below is not reached.
  const [isForgotten] = await Promise.all([
    forgetMember(),
    deleteStorageValue(AsyncStorageKeys.IsEmployee),
    deleteStorageValue(AsyncStorageKeys.CheckedItems),
    deleteStorageValue(AsyncStorageKeys.Preferences),
    setStorageValue(AsyncStorageKeys.UseBiometrics, ''),
    setStorageValue(AsyncStorageKeys.AlchemerPolls, ''),
    setStorageValue(AsyncStorageKeys.SocialLoginUser, ''),
  ]);
  if (!isForgotten) Notification.showToast(string(keys.account.signOutPending), { type: 'error' });
}

/** Shows a guest. */
export function leaveScreens(dispatch: Dispatch): void {
  // The session ends before the store is cleared: `asyncAction` drops answers to a session that is
  // over, so a member's late answer cannot fill the emptied store again. The guest's requests
  // further down then belong to the new session.
  endMemberSession();
  dispatch({ type: accountActions.logout });
  identifyShopper();
  Navigation.mergeOptions(ComponentIdKeys.QM_ACCOUNT_TAB, {
    bottomTab: { badge: '', icon: qmTabIcons.account, selectedIcon: qmTabIcons.accountActive },
  });
  if (!isDataSource(commerceDataSource)) return;

  fetchCart(dispatch).catch(recordFailure);
  void fetchStories(dispatch);
  getGuestWishlist(dispatch).catch(recordFailure);
  if (brandRules.hasFeed) saveFeedRefinements(dispatch, []).catch(logError);
}

/** Signs the member out, also when the backend cannot be reached. Never rejects. */
export async function logout(dispatch: Dispatch): Promise<void> {
  if (!isDataSource(commerceDataSource)) return leaveScreens(dispatch);

  const wasEmployee = (await getStorageValue(AsyncStorageKeys.IsEmployee).catch(recordFailure)) === 'true';
  // Read before `forgetMember` runs, because the backend call at the end needs this token to name
  // the session it closes.
  const session = await getToken().catch(recordFailure);
  await keepCredentialsForBiometrics().catch(logError);
  await clearCookies().catch(logError);
  logoutAnalyticsEvent(wasEmployee);
  // Device and screens leave the member at one moment, or a press between the two would be the next shopper's.
  const forgetting = forgetOnDevice().catch(logError);
  leaveScreens(dispatch);
  // Awaited only after the screens have changed, so slow storage does not keep the member's
  // content in view.
  await forgetting;
  // Nobody waits for this call, so an unreachable backend delays nothing. Without an authorization
  // there is no session to close, and it is left out.
  if (session?.token.authorization) commerceDataSource.logout(session).catch(logError);
}
