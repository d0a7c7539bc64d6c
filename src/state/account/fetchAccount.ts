import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { accountActions } from './accountActions';
import { beginMemberSession } from './beginMemberSession';
import { watchForSignOut } from './memberSession';

/** Reads the member's account. For a guest it fails, which is why a failure is not stored. */
export async function fetchAccount(dispatch: Dispatch, quiet = true): Promise<CustomerAccount> {
  const hasSignedOut = watchForSignOut();
  if (!quiet) dispatch({ type: accountActions.fetchAccount.start });
  const account = await commerceDataSource.fetchAccount();
  await commerceDataSource.initSession();
  if (hasSignedOut()) throw new Error('The member has signed out');

  dispatch({ type: accountActions.fetchAccount.done, value: account });
  await beginMemberSession(dispatch, account);
  return account;
}
