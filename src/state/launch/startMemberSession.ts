/*
 * Takes an account that has been read, names the customer to analytics, reports the login and last
 * starts loading the member's data. The steps begin in this order, but none is awaited, so the
 * caller goes on before requests have finished.
 */
import type { Dispatch } from 'redux';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { setGladlyUser } from '@/analytics/liveChat/gladly';
import type { CustomerAccount } from '@/commerce/records/customer';
import { logError } from '@/foundation/errors/logError';
import { loadMemberData } from '@/state/account/getLoggedInUserData';
import { identifyCustomer } from '@/state/account/identifyMember';

/** Tells the vendors who has come back, and starts to load what belongs to them. */
export function startMemberSession(dispatch: Dispatch, account: CustomerAccount): void {
  const { customerId, customerNumber, email, firstName } = account;
  identifyCustomer(customerId, customerNumber);
  // An account without a customer number skips this check. A rejection is only logged.
  if (customerNumber) BrazeHelper.monthlyBrazeChecker().catch(logError);
  successfulLoginAnalyticsEvent(customerId);
  if (email && firstName) setGladlyUser(email, firstName);
  loadMemberData(dispatch, account);
}
