import type { Dispatch } from 'redux';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { neverThrowing } from '@/analytics/neverFailing';
import { isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { amendSavedCredentials, getEmailPassword, getToken } from '@/commerce/storage/credentials';
import { signInWithPassword } from '@/commerce/tokens/SLASLogin';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { AccountChanges } from '@/commerce/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { asyncAction } from '@/state/async/asyncAction';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { accountActions } from './accountActions';
import { inAccountTurn } from './fetchAccount';
import { followAccount } from './followAccount';

const reportEditFinished = neverThrowing(() => BrazeAnalyticsSingleton.getInstance()?.editAccountFinish());

async function saveAccount(
  dispatch: Dispatch,
  customerId: string,
  changes: AccountChanges,
): Promise<CustomerAccount> {
  const account = await inAccountTurn(async () => {
    // Braze is told what changed by comparing the store's account before and after.
    BrazeAnalyticsSingleton.getInstance()?.editAccountStart();
    const edit = commerceDataSource.editAccountDetails(customerId, changes);
    const changed = await asyncAction(edit, accountActions.editAccount, dispatch);
    reportEditFinished();
    return changed;
  });
  void getSavedStore(dispatch, account.c_mystore);
  if (account.login) await amendSavedCredentials({ email: account.login });
  return account;
}

export const editAccount = (
  dispatch: Dispatch,
  customerId: string,
  changes: AccountChanges,
): Promise<CustomerAccount> => followAccount(dispatch, () => saveAccount(dispatch, customerId, changes));

/**
 * A password change that seems to fail may only have lost its answer. Then the new password signs in, which
 * is asked when nothing was answered, or when the password that this device signs in with is called wrong.
 */
async function isPasswordChanged(failure: unknown, currentPassword: string, password: string) {
  const [saved, replaces] = await Promise.all([getEmailPassword(), getToken()]);
  if (!saved || !replaces || (isRefusal(failure) && currentPassword !== saved.password)) return false;
  return !isGuestWithToken(await signInWithPassword({ email: saved.email, password }, { replaces }));
}

/** Gives true when the change was accepted. */
export async function updatePassword(dispatch: Dispatch, currentPassword: string, newPassword: string) {
  const change = commerceDataSource.updatePassword(currentPassword, newPassword).catch(async (failure) => {
    if (await isPasswordChanged(failure, currentPassword, newPassword).catch(recordFailure)) return true;
    throw failure;
  });
  const isChanged = await asyncAction(change, accountActions.updatePassword, dispatch);
  if (isChanged) await amendSavedCredentials({ password: newPassword });
  return isChanged;
}
