/*
 * Spreads one successful sign-in to analytics, attribution, geofencing and monitoring. The token
 * body supplies two identifiers: `customer_id` goes to the sign-in event, geofencing and
 * AppsFlyer, while `customer_no` goes to Braze, Dynatrace and the login report. The two are not
 * interchangeable, so a new vendor call has to pick the right one.
 */
import { afLogLogin } from '@/analytics/attribution/AfLogEvents';
import { setAppsFlyerUserID } from '@/analytics/attribution/initAppsFlyer';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { reportLogin } from '@/analytics/monitoring/reporters';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CommerceToken } from '@/commerce/tokens/types';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { Braze } from '@/platform/vendors/braze/braze';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';

function identifyToBraze({ token }: CommerceToken, email: string): void {
  const braze = BrazeAnalyticsSingleton.getInstance();
  // With an instance, its own `logLogin` does the work and the direct Braze calls below are
  // skipped. They serve the case where there is no instance yet.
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

/** Tells every vendor of a sign-in that has succeeded, and who the shopper now is. */
export const reportSignIn = neverThrowing(
  (
    token: CommerceToken,
    email: string,
    signInLocation?: PageLocationType,
    joinLocation?: PageLocationType,
  ) => {
    const { customer_id: customerId, customer_no: customerNumber } = token.token;
    // Without a `customer_id` nobody is told anything, Braze included.
    if (!customerId) return;

    identifyToBraze(token, email);
    successfulLoginAnalyticsEvent(customerId, signInLocation, joinLocation);
    afLogLogin();

    if (featureEnabled(Features.IN_STORE_EXPERIENCE)) geofencing.setUserId(customerId);
    // `customer_no` may be missing while `customer_id` is there. Dynatrace is then skipped, but
    // `reportLogin` still runs and receives undefined.
    if (customerNumber) Dynatrace.identifyUser(customerNumber);
    reportLogin(customerNumber);
    setAppsFlyerUserID(customerId);
  },
);
