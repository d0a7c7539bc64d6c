import { setAppsFlyerUserID } from '@/analytics/attribution/initAppsFlyer';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { CommerceToken } from '@/commerce/tokens/types';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { Braze } from '@/platform/vendors/braze/braze';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';

/** The login service does not promise to send the number with the token. */
export const customerNumberOf = ({ token }: CommerceToken, account: CustomerAccount) =>
  token.customer_no ?? account.customerNumber;

export function identifyCustomer(customerId: string | undefined, customerNumber: string | undefined): void {
  if (customerNumber) Dynatrace.identifyUser(customerNumber);
  setAppsFlyerUserID(customerId);
  if (customerId && featureEnabled(Features.IN_STORE_EXPERIENCE)) {
    geofencing.setUserId(customerId);
    geofencing.setMetadata({ brazeExternalId: customerNumber });
  }
}

/**
 * Tells the vendors who has signed in. Their SDKs keep a user through a sign-out, so every sign-in
 * does this before it reports anything, or it would report to the member before.
 */
export const identifyMember = neverThrowing((token: CommerceToken, account: CustomerAccount) => {
  const customerNumber = customerNumberOf(token, account);
  if (customerNumber) Braze.changeUser(customerNumber);
  identifyCustomer(token.token.customer_id, customerNumber);
});
