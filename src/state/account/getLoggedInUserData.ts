import type { Dispatch } from 'redux';
import { setGladlyUser } from '@/analytics/liveChat/gladly';
import type { CustomerAccount } from '@/commerce/records/customer';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { fetchSavedAddresses } from './addresses';
import { fetchAccount } from './fetchAccount';
import { fetchOrders } from './orders';

/** Starts to load what belongs to a member, beside the account and the bag. */
export function loadMemberData(dispatch: Dispatch, account: CustomerAccount): void {
  const { customerId, customerNumber, c_mystore } = account;
  if (customerNumber) fetchOrders(dispatch, customerNumber, true).catch(logError);
  if (c_mystore) getSavedStore(dispatch, c_mystore).catch(logError);
  if (customerId) fetchProductLists(dispatch, customerId).catch(logError);
  if (featureEnabled(Features.SDD)) fetchSavedAddresses(dispatch).catch(logError);
}

/** Starts the loads that a sign-in does not wait for. */
export function getAdditionalAccountData(dispatch: Dispatch, account: CustomerAccount): void {
  fetchStories(dispatch, account);
  loadMemberData(dispatch, account);
}

interface MemberLoadOptions {
  /** For a caller that runs `getAdditionalAccountData` itself, once the shopper is where they wanted to go. */
  skipAdditionalData?: boolean;
  waitForCart?: boolean;
}

/** Loads the member who has just signed in. It fails only when the account cannot be read. */
export async function getLoggedInUserData(
  dispatch: Dispatch,
  { skipAdditionalData, waitForCart }: MemberLoadOptions = {},
): Promise<CustomerAccount> {
  const account = await fetchAccount(dispatch);
  if (account.c_activeEmployee) await setStorageValue(AsyncStorageKeys.IsEmployee, true);
  if (account.email && account.firstName) setGladlyUser(account.email, account.firstName);

  const cartLoad = fetchCart(dispatch).catch(logError);
  if (waitForCart) await cartLoad;

  if (!skipAdditionalData) getAdditionalAccountData(dispatch, account);
  return account;
}
