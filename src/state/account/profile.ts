import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { neverThrowing } from '@/analytics/neverFailing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { amendSavedCredentials } from '@/commerce/storage/credentials';
import type { AccountChanges } from '@/commerce/types';
import { asyncAction } from '@/state/async/asyncAction';
import { accountActions } from './accountActions';
import { untilSignOut, watchForSignOut } from './memberSession';

const reportEditFinished = neverThrowing(() => BrazeAnalyticsSingleton.getInstance()?.editAccountFinish());

export async function editAccount(
  dispatch: Dispatch,
  customerId: string,
  changes: AccountChanges,
): Promise<CustomerAccount> {
  const hasSignedOut = watchForSignOut();
  // Braze is told what changed by comparing the store's account before and after.
  BrazeAnalyticsSingleton.getInstance()?.editAccountStart();
  const edit = commerceDataSource.editAccountDetails(customerId, changes);
  const account = await asyncAction(edit, accountActions.editAccount, untilSignOut(dispatch));
  reportEditFinished();
  if (account.login && !hasSignedOut()) await amendSavedCredentials({ email: account.login });
  return account;
}

/** Gives true when the change was accepted. */
export async function updatePassword(dispatch: Dispatch, currentPassword: string, newPassword: string) {
  const hasSignedOut = watchForSignOut();
  const change = commerceDataSource.updatePassword(currentPassword, newPassword);
  const isChanged = await asyncAction(change, accountActions.updatePassword, dispatch);
  if (isChanged && !hasSignedOut()) await amendSavedCredentials({ password: newPassword });
  return isChanged;
}
