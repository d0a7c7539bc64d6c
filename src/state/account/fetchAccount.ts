import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { withinSession } from '@/framework/session/session';
import { accountActions } from './accountActions';
import { beginMemberSession } from './beginMemberSession';

async function readAccount(): Promise<CustomerAccount> {
  const account = await commerceDataSource.fetchAccount();
  await commerceDataSource.initSession();
  return account;
}

/** Reads the member's account. For a guest it fails, which is why a failure is not stored. */
export async function fetchAccount(dispatch: Dispatch, quiet = true): Promise<CustomerAccount> {
  if (!quiet) dispatch({ type: accountActions.fetchAccount.start });
  const account = await withinSession(readAccount());
  dispatch({ type: accountActions.fetchAccount.done, value: account });
  await beginMemberSession(dispatch, account);
  return account;
}
