/*
 * Runs the last stage of launch, in which the splash screen goes, listeners are installed and the
 * opening data is fetched. Control runs top to bottom through the exported function: what needs
 * only the app object comes first, and what needs its store comes after a check that there is one.
 * Listeners are in place before the loading begins, so a link or network change that arrives
 * during a slow load is still handled. Some work is started without being awaited, so it cannot
 * hold up the steps after it.
 */
import { initAppsFlyer } from '@/analytics/attribution/initAppsFlyer';
import { overrideDefaultLinkingListener } from '@/app/links/overrideDefaultLinkingListener';
import { startAFDeeplinkListener } from '@/app/links/startAFDeeplinkListener';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { startAppStateListener } from '@/features/appIcon/startAppStateListener';
import { isFirstRun } from '@/features/onboarding/isFirstRun';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { i18n } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { isAndroid } from '@/foundation/utils/os';
import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import type { AppStore } from '@/framework/app/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import { splashScreen } from '@/platform/splashScreen/splashScreen';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { GPCampaignModule } from '@/platform/vendors/installReferrer/GPCampaignModule';
import { GPCampaignConnectionResult } from '@/platform/vendors/installReferrer/types';
import { fetchDiscoverAction } from '@/state/discover/fetchDiscover';
import { setAccountLoadingDuringAppLaunch } from '@/state/global/setters';
import { fetchStartData } from '@/state/launch/fetchStartData';
import { migrateTokenToSLASToken } from '@/state/launch/migrateTokenToSLASToken';
import { followOtherTabs, resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { startNetworkInfoListener } from '@/state/launch/startNetworkInfoListener';
import { startReturnListener } from '@/state/launch/startReturnListener';
import { fetchProductContent } from '@/state/product/productContent';
import { confirmMissedOrders } from './confirmMissedOrders';

/**
 * Turns a stored 'Y' into 'N' and leaves any other value, or none, untouched, so a second launch
 * writes nothing.
 */
async function endFirstSignIn(): Promise<void> {
  const isFirst = (await getStorageValue(AsyncStorageKeys.FirstTimeSignIn)) === 'Y';
  if (isFirst) await setStorageValue(AsyncStorageKeys.FirstTimeSignIn, 'N');
}

async function loadStartData(app: QVAppBeta, store: AppStore): Promise<void> {
  const hasWelcomePages = await isFirstRun();
  // The action spans the token migration and, for a returning shopper, the whole of the start
  // data. On a first run it closes without waiting for the fetches that onboarding sets going.
  const action = Dynatrace.enterAutoAction('For You + Discover');
  // Awaited before the token is read, so that the guest check below judges the token as the
  // migration leaves it.
  await migrateTokenToSLASToken();
  // Only a member has an account to wait for.
  if (await getToken().then(isGuestWithToken, logError))
    setAccountLoadingDuringAppLaunch(store.dispatch, false);

  if (hasWelcomePages) {
    // Onboarding loads the rest when the shopper leaves it.
    fetchProductContent(store.dispatch).catch(recordFailure);
    void fetchDiscoverAction(store.dispatch);
    initAppsFlyer();
  } else {
    // Catching here lets the action below be left, and the launch go on, when the start data
    // fails.
    await fetchStartData(store.dispatch, store, app).catch(logError);
  }
  action.leaveAction();
}

/** Hands the campaign link that led to the install to Android's campaign tracker. */
async function reportInstallReferrer(): Promise<void> {
  const status = await GPCampaignModule.startConnection();
  // The finally block closes the connection after the early return for an unsuccessful status as
  // well as after a failed read.
  try {
    if (status !== GPCampaignConnectionResult.Success) return;
    const { referrerUrl } = await GPCampaignModule.getInstallReferrerData();
    await GPCampaignModule.getTrackerData(referrerUrl);
  } finally {
    GPCampaignModule.closeConnection();
  }
}

/** The last step of start-up: starts the listeners that live for the process, then loads the start data. */
export async function onLaunchApp(app: QVAppBeta): Promise<void> {
  if (featureEnabled(Features.APP_ICONS)) startAppStateListener(app);
  // On a first run initAppsFlyer follows later, inside loadStartData, so this listener is already
  // there by then.
  startAFDeeplinkListener(app);
  splashScreen.hide();
  if (isAndroid) reportInstallReferrer().catch(logError);
  // Awaited, but a storage failure is only logged and does not stop the launch.
  await endFirstSignIn().catch(logError);

  const { store } = app;
  if (!store) return;
  overrideDefaultLinkingListener(app);
  startNetworkInfoListener(store.dispatch, () => void resumeMemberSession(store));
  startReturnListener(store);
  followOtherTabs(store);
  confirmMissedOrders(store, app.router);
  await loadStartData(app, store);
  // The first price loads the locale's data, which takes a frame or two: better now than after a press.
  i18n.currency(0, defaultCurrency);
}
