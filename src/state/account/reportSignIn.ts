import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { Braze } from '@/platform/vendors/braze/braze';
import { customerNumberOf, identifyMember } from './identifyMember';

function reportToBraze({ email, firstName }: CustomerAccount, customerNumber?: string): void {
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
export const reportSignIn = neverThrowing(
  (token: CommerceToken, account: CustomerAccount, joinLocation?: PageLocationType) => {
    const customerId = token.token.customer_id;
    const customerNumber = customerNumberOf(token, account);
    if (!customerId) return;

    identifyMember(token, account);
    reportToBraze(account, customerNumber);
    successfulLoginAnalyticsEvent(customerId, undefined, joinLocation);
    afLogLogin();
    reportLogin(customerNumber);
  },
);
