import type { Dispatch } from 'redux';
import { uploadBrazeProfile } from '@/analytics/braze/accountAttributes';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import type { CustomerAccount } from '@/commerce/records/customer';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { recordFailure } from '@/platform/failures/recordFailure';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { fetchSavedAddresses } from './addresses';
import { identifyShopper } from './identifyShopper';
import { takeUpSession } from './memberSession';
import { fetchOrders } from './orders';

/** Starts to load what belongs to a member, beside the account and the bag. */
export function loadMemberData(dispatch: Dispatch, account: CustomerAccount): void {
  const { customerId, customerNumber } = account;
  if (customerNumber) fetchOrders(dispatch, customerNumber, true).catch(recordFailure);
  if (customerId) fetchProductLists(dispatch, customerId).catch(recordFailure);
  if (featureEnabled(Features.SDD)) fetchSavedAddresses(dispatch).catch(recordFailure);
}

/**
 * Everything that an account's arrival sets off, wherever it comes from: the device and the vendors learn who shops,
 * and the member's orders and lists begin to load. The same member's next arrival sets off nothing more.
 * A sign-in reports itself, and loads the rest when its screen has gone.
 */
export async function beginMemberSession(
  dispatch: Dispatch,
  account: CustomerAccount,
  { isSignIn = false } = {},
): Promise<void> {
  const { customerId, customerNumber } = account;
  if (!customerId || !takeUpSession(customerId)) return;

  identifyShopper(account);
  // Before the next request, whose prices depend on it.
  await setStorageValue(AsyncStorageKeys.IsEmployee, Boolean(account.c_activeEmployee));
  if (isSignIn) return uploadBrazeProfile(account);

  if (customerNumber) BrazeHelper.monthlyBrazeChecker().catch(recordFailure);
  successfulLoginAnalyticsEvent(customerId);
  loadMemberData(dispatch, account);
}
