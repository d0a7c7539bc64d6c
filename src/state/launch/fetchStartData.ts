import type { Dispatch } from 'redux';
import { initAppsFlyer } from '@/analytics/attribution/initAppsFlyer';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { initializeOnetrust } from '@/analytics/initializeOnetrust';
import { clearCookies } from '@/commerce/client/cookies';
import { lacksMember } from '@/commerce/client/errors';
import type { CustomerAccount } from '@/commerce/records/customer';
import { migrateSensitiveInfoValues } from '@/commerce/storage/credentials';
import { brandRules } from '@/foundation/brand/brandRules';
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { defaultRootCategory } from '@/foundation/navigation/shopPaths';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { fetchAccount } from '@/state/account/fetchAccount';
import { tellOfRemovedItems } from '@/state/cart/checkBag';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchCategory } from '@/state/category/fetchCategory';
import { fetchShopData } from '@/state/cms/fetchShopData';
import { fetchDiscoverAction, fetchTabsAndCategories } from '@/state/discover/fetchDiscover';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { startBackgroundTracking } from '@/state/inStore/geofenceTracking';
import { fetchPDPReturnDescription, fetchProductContent } from '@/state/product/productContent';
import { getGuestWishlist } from '@/state/productLists/fetchProductLists';

/** Nothing for a guest, whom the backend refuses, and for a member whose account cannot be had. */
async function loadAccount(dispatch: Dispatch): Promise<CustomerAccount | undefined> {
  try {
    await migrateSensitiveInfoValues();
    return await fetchAccount(dispatch, true);
  } catch (error) {
    if (!lacksMember(error)) recordFailure(error);
    return undefined;
  } finally {
    setAccountLoadingDuringAppLaunch(dispatch, false);
  }
}

async function loadBag(dispatch: Dispatch, store?: AppStore): Promise<void> {
  await fetchCart(dispatch, true);
  if (store) await tellOfRemovedItems(store);
}

/**
 * Loads what the first screens need. It resolves once the account is known, while the bag, the content
 * and the member's lists may still be on their way. A load that fails does not hold up the others.
 */
export async function fetchStartData(
  dispatch: Dispatch,
  store?: AppStore,
  app?: Pick<RunningApp, 'store'>,
): Promise<void> {
  const hasShopTab = featureEnabled(Features.SHOP_TAB);

  await clearCookies().catch(logError);
  initializeOnetrust();
  startBackgroundTracking(dispatch, app);

  // No screen waits for these: what shows them follows them, and reads what is missing.
  if (!hasShopTab) fetchCategory(dispatch, defaultRootCategory).catch(recordFailure);
  fetchProductContent(dispatch).catch(recordFailure);
  fetchPDPReturnDescription(dispatch, DEFAULT_RETURN_DESCRIPTION_ASSET_ID).catch(recordFailure);

  const account = await loadAccount(dispatch);
  loadBag(dispatch, store).catch(recordFailure);
  if (hasShopTab) fetchShopData(dispatch).catch(recordFailure);
  void fetchTabsAndCategories(dispatch);
  if (brandRules.opensWithStories) void fetchDiscoverAction(dispatch, account);

  if (!account?.customerId) getGuestWishlist(dispatch).catch(recordFailure);

  BrazeAnalyticsSingleton.createInstance();
  if (store) BrazeAnalyticsSingleton.saveStoreReference(store.getState);
  initAppsFlyer(account?.customerNumber);
}
