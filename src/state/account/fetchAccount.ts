import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { accountActions } from './accountActions';
import { untilSignOut } from './memberSession';

/** Reads the member's account. For a guest it fails, which is why a failure is not stored. */
export async function fetchAccount(dispatch: Dispatch, quiet = true): Promise<CustomerAccount> {
  const report = untilSignOut(dispatch);
  if (!quiet) report({ type: accountActions.fetchAccount.start });
  const account = await commerceDataSource.fetchAccount();
  await commerceDataSource.initSession();
  report({ type: accountActions.fetchAccount.done, value: account });
  return account;
}
