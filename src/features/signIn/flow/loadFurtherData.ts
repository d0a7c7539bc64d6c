import type { AppStore } from '@/framework/app/types';
import { getAdditionalAccountData } from '@/state/account/getLoggedInUserData';
import { getAccount } from '@/state/selectors/account';

const FURTHER_DATA_DELAY_MS = 1000;

/** Orders, lists and stories wait for the transition, which they would make stutter. They follow the account as it is then. */
export function loadFurtherData({ dispatch, getState }: AppStore, delay = FURTHER_DATA_DELAY_MS): void {
  setTimeout(() => {
    const account = getAccount(getState());
    if (account) getAdditionalAccountData(dispatch, account);
  }, delay);
}
