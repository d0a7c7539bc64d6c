import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { Braze } from '@/platform/vendors/braze/braze';
import { identifyMember } from './identifyMember';

function reportToBraze({ token }: CommerceToken, email: string): void {
  const braze = BrazeAnalyticsSingleton.getInstance();
  if (braze) {
    braze.logLogin();
    return;
  }
  if (token.customer_no) {
    Braze.setCustomUserAttribute('customer_no', token.customer_no);
    Braze.setCustomUserAttribute('external_id', token.customer_no);
  }
  if (token.first_name) Braze.setFirstName(token.first_name);
  Braze.setEmail(email);
}

/** Tells every vendor of the sign-in to a new account. */
export const reportSignIn = neverThrowing(
  (token: CommerceToken, email: string, joinLocation?: PageLocationType) => {
    const { customer_id: customerId, customer_no: customerNumber } = token.token;
    if (!customerId) return;

    identifyMember(token);
    reportToBraze(token, email);
    successfulLoginAnalyticsEvent(customerId, undefined, joinLocation);
    afLogLogin();
    reportLogin(customerNumber);
  },
);
