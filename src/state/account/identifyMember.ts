import { setAppsFlyerUserID } from '@/analytics/attribution/initAppsFlyer';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { Braze } from '@/platform/vendors/braze/braze';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';

/**
 * Tells the vendors whose session begins. Their SDKs keep a user through a sign-out, so this comes before anything
 * is reported, or it would be reported of the member before.
 */
export const identifyMember = neverThrowing(({ customerId, customerNumber }: CustomerAccount) => {
  if (customerNumber) {
    Braze.changeUser(customerNumber);
    Dynatrace.identifyUser(customerNumber);
  }
  setAppsFlyerUserID(customerId);
  if (customerId && featureEnabled(Features.IN_STORE_EXPERIENCE)) {
    geofencing.setUserId(customerId);
    geofencing.setMetadata({ brazeExternalId: customerNumber });
  }
});
