import { setAppsFlyerUserID } from '@/analytics/attribution/initAppsFlyer';
import { logoutGladly, setGladlyUser } from '@/analytics/liveChat/gladly';
import { dismissGladlyNotification } from '@/analytics/liveChat/gladlyNotifications';
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { randomUUID } from '@/platform/random/random';
import { Braze } from '@/platform/vendors/braze/braze';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';

/** Without an account, the shopper is nobody that the vendor knows. */
type Identify = (account?: CustomerAccount) => void;

const vendors: Identify[] = [
  // Braze has no way back to nobody, so a guest after a member is somebody new.
  (account) => Braze.changeUser(account?.customerNumber ?? randomUUID()),
  (account) => Dynatrace.identifyUser(account?.customerNumber ?? ''),
  (account) => setAppsFlyerUserID(account?.customerId, account?.customerNumber),
  (account) => {
    if (!featureEnabled(Features.IN_STORE_EXPERIENCE)) return;
    geofencing.setUserId(account?.customerId ?? '');
    geofencing.setMetadata({ brazeExternalId: account?.customerNumber });
  },
  (account) => {
    if (account?.email && account.firstName) return setGladlyUser(account.email, account.firstName);
    logoutGladly();
    dismissGladlyNotification();
  },
];

/**
 * Tells every vendor whose session begins: a member's, or that of a guest after a member. Their SDKs keep a user until
 * they are told of the next, so this comes before anything is reported.
 */
export const identifyShopper: Identify = (account) => {
  for (const identify of vendors) neverThrowing(identify)(account);
};
