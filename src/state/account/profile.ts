import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { neverThrowing } from '@/analytics/neverFailing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { AccountChanges } from '@/commerce/types';
import { asyncAction } from '@/state/async/asyncAction';
import { accountActions } from './accountActions';
import { untilSignOut } from './memberSession';

const reportEditFinished = neverThrowing(() => BrazeAnalyticsSingleton.getInstance()?.editAccountFinish());

export async function editAccount(
  dispatch: Dispatch,
  customerId: string,
  changes: AccountChanges,
): Promise<CustomerAccount> {
  // Braze is told what changed by comparing the store's account before and after.
  BrazeAnalyticsSingleton.getInstance()?.editAccountStart();
  const edit = commerceDataSource.editAccountDetails(customerId, changes);
  const account = await asyncAction(edit, accountActions.editAccount, untilSignOut(dispatch));
  reportEditFinished();
  return account;
}

/** Gives true when the change was accepted. */
export function updatePassword(dispatch: Dispatch, currentPassword: string, newPassword: string) {
  const change = commerceDataSource.updatePassword(currentPassword, newPassword);
  return asyncAction(change, accountActions.updatePassword, dispatch);
}
