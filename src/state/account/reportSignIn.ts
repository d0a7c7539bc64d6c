/*
 * Passes a sign-in on to Braze, analytics, attribution and monitoring. `login` calls this inside
 * its own try block, hence the `neverThrowing` wrapper: an error thrown here would otherwise turn
 * a sign-in that has succeeded into a failed one.
 */
import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';

/** Tells every vendor of the sign-in to a new account. */
export const reportSignIn = neverThrowing((account: CustomerAccount, joinLocation?: PageLocationType) => {
  BrazeAnalyticsSingleton.getInstance()?.logLogin();
  successfulLoginAnalyticsEvent(account.customerId, undefined, joinLocation);
  afLogLogin();
  reportLogin(account.customerNumber);
});
