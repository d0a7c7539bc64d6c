/*
 * Offers the app rating for the current platform's store, with the request timed as a Dynatrace
 * action.
 */
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { isIos } from '@/foundation/utils/os';
import { env } from '@/framework/env/env';
import { rateApp } from '@/platform/storeReview/rateApp';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';

const getStoreAppId = () => (isIos ? env.app.rateApp.iosStoreAppId : env.app.rateApp.androidStoreAppId);

/**
 * False for an absent or empty id, the same condition under which handleOpenRate does nothing, so
 * it can decide whether to show a rating control.
 */
export const isRatingAvailable = () => Boolean(getStoreAppId());

export function handleOpenRate(): void {
  const storeAppId = getStoreAppId();
  if (!storeAppId) return;
  const action = Dynatrace.enterManualAction(string(keys.dtCustomActions.rateTheApp));
  rateApp(storeAppId).then(() => action.leaveAction(), logError);
}
