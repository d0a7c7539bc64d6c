import type { Dispatch } from 'redux';
import type { CustomerAccount } from '@/commerce/records/customer';
import { getAdditionalAccountData } from '@/state/account/getLoggedInUserData';
import { watchForSignOut } from '@/state/account/memberSession';

const FURTHER_DATA_DELAY_MS = 1000;

/** Orders, lists and stories wait for the transition, which they would make stutter. */
export function loadFurtherData(
  dispatch: Dispatch,
  account: CustomerAccount,
  delay = FURTHER_DATA_DELAY_MS,
): void {
  const hasSignedOut = watchForSignOut();
  setTimeout(() => {
    if (!hasSignedOut()) getAdditionalAccountData(dispatch, account);
  }, delay);
}
