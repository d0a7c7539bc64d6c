import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { Braze } from '@/platform/vendors/braze/braze';

function reportToBraze({ email, firstName, customerNumber }: CustomerAccount): void {
  const braze = BrazeAnalyticsSingleton.getInstance();
  if (braze) {
    braze.logLogin();
    return;
  }
  if (customerNumber) {
    Braze.setCustomUserAttribute('customer_no', customerNumber);
    Braze.setCustomUserAttribute('external_id', customerNumber);
  }
  if (firstName) Braze.setFirstName(firstName);
  if (email) Braze.setEmail(email);
}

/** Tells every vendor of the sign-in to a new account. */
export const reportSignIn = neverThrowing((account: CustomerAccount, joinLocation?: PageLocationType) => {
  reportToBraze(account);
  successfulLoginAnalyticsEvent(account.customerId, undefined, joinLocation);
  afLogLogin();
  reportLogin(account.customerNumber);
});
