import type { Dispatch } from 'redux';
import { setAppsFlyerUserID } from '@/analytics/attribution/initAppsFlyer';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { successfulLoginAnalyticsEvent } from '@/analytics/events/signIn';
import { setGladlyUser } from '@/analytics/liveChat/gladly';
import type { CustomerAccount } from '@/commerce/records/customer';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import { fetchSavedAddresses } from '@/state/account/addresses';
import { fetchOrders } from '@/state/account/orders';
import { getSavedStore } from '@/state/bopis/getSavedStore';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';

/** Tells the vendors who has come back, and starts to load what belongs to them. */
export function startMemberSession(dispatch: Dispatch, account: CustomerAccount): void {
  const { customerId, customerNumber, email, firstName, c_mystore: savedStoreId } = account;

  if (customerNumber) {
    Dynatrace.identifyUser(customerNumber);
    BrazeHelper.monthlyBrazeChecker().catch(logError);
  }
  setAppsFlyerUserID(customerId);
  if (customerId && featureEnabled(Features.IN_STORE_EXPERIENCE)) {
    geofencing.setUserId(customerId);
    geofencing.setMetadata({ brazeExternalId: customerNumber });
  }
  successfulLoginAnalyticsEvent(customerId);

  fetchOrders(dispatch, customerNumber, true).catch(logError);
  fetchProductLists(dispatch, customerId).catch(logError);
  if (featureEnabled(Features.SDD)) fetchSavedAddresses(dispatch).catch(logError);
  if (email && firstName) setGladlyUser(email, firstName);
  if (savedStoreId) getSavedStore(dispatch, savedStoreId).catch(logError);
}
