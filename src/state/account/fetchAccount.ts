import type { Dispatch } from 'redux';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { createSessionQueue } from '@/framework/session/createSessionQueue';
import { withinSession } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { accountActions } from './accountActions';
import { beginMemberSession } from './beginMemberSession';
import { followAccount } from './followAccount';

/** The account is read and changed one at a time, so that no late answer undoes a newer one. */
export const inAccountTurn = createSessionQueue();

async function readAccount(dispatch: Dispatch): Promise<CustomerAccount> {
  const account = await commerceDataSource.fetchAccount();
  void getSavedStore(dispatch, account.c_mystore);
  commerceDataSource.initSession().catch(recordFailure);
  return account;
}

/** A guest has no account, which is no failure to read it. */
async function reportUnread(dispatch: Dispatch, error: unknown): Promise<never> {
  const isGuest = await getToken().then(isGuestWithToken, recordFailure);
  if (!isGuest) dispatch({ type: accountActions.fetchAccount.fail, error });
  throw error;
}

/** Reads the member's account. For a guest it fails. */
export async function fetchAccount(dispatch: Dispatch, quiet = true): Promise<CustomerAccount> {
  if (!quiet) dispatch({ type: accountActions.fetchAccount.start });
  const read = () =>
    inAccountTurn(async () => {
      const value = await withinSession(readAccount(dispatch));
      dispatch({ type: accountActions.fetchAccount.done, value });
      return value;
    });
  const account = await followAccount(dispatch, read).catch((error) => reportUnread(dispatch, error));
  await beginMemberSession(dispatch, account);
  return account;
}
