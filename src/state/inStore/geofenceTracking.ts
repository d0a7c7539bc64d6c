import type { Dispatch } from 'redux';
import { wrapFailure } from '@/commerce/client/errors';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { RunningApp } from '@/framework/app/types';
import { appState } from '@/platform/appState/appState';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { permissions } from '@/platform/permissions/permissions';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import type { InStoreGeofence, TrackResult } from '@/platform/vendors/geofencing/types';
import { instoreActions } from './instoreActions';

/** Whether this build can tell which store the shopper is in. */
export const canTrack = (): boolean => featureEnabled(Features.IN_STORE_EXPERIENCE) && geofencing.isAvailable;

/** Other geofences, such as a mall's or a campaign's, carry other tags. */
const storeGeofenceOf = ({ user }: TrackResult) =>
  user?.geofences?.find(({ tag }) => tag?.toLowerCase().includes('location'));

/** Checks once which store the shopper is in. With `skipOutside`, staying outside every store reports nothing. */
async function getGeofence(
  dispatch: Dispatch,
  skipOutside: boolean,
  current?: InStoreGeofence,
): Promise<InStoreGeofence | undefined> {
  try {
    const geofence = storeGeofenceOf(await geofencing.trackOnce());
    if (skipOutside && !current?.externalId && !geofence?.externalId) return undefined;
    dispatch({ type: instoreActions.getGeofence.done, value: geofence });
    return geofence;
  } catch (error) {
    dispatch({ type: instoreActions.getGeofence.fail, error });
    throw wrapFailure(error);
  }
}

/** Runs that check, where the build can. Without the shopper's permission the app is in no store. Never rejects. */
export async function startTracking(
  dispatch: Dispatch,
  skipOutside: boolean,
  current?: InStoreGeofence,
): Promise<void> {
  if (!canTrack()) return;
  try {
    if ((await permissions.check('location')) === 'granted')
      await getGeofence(dispatch, skipOutside, current);
    else dispatch({ type: instoreActions.getGeofence.done, value: undefined });
  } catch (error) {
    logError(error);
  }
}

export async function mayTrack(): Promise<boolean> {
  const status = await geofencing.getPermissionsStatus();
  return status === 'GRANTED_FOREGROUND' || status === 'GRANTED_BACKGROUND';
}

let stopListening: Unsubscribe | undefined;

/** Follows the shopper into and out of stores for as long as the app is in front. */
export function startBackgroundTracking(dispatch: Dispatch, app?: Pick<RunningApp, 'store'>): void {
  if (!canTrack()) return;

  const followShopper = (result: TrackResult) => {
    if (appState.current() !== 'active') return geofencing.stopTracking();

    const geofence = storeGeofenceOf(result);
    const held = app?.store?.getState().inStore;
    const isUnchanged = held && (held.data?.externalId ?? '') === (geofence?.externalId ?? '');
    if (!isUnchanged) dispatch({ type: instoreActions.getGeofence.done, value: geofence });
  };

  const onLocation = (result: TrackResult) => {
    try {
      followShopper(result);
    } catch (error) {
      logError(error);
    }
  };

  mayTrack()
    .then((isAllowed) => {
      if (!isAllowed) return;
      stopListening?.();
      stopListening = geofencing.onLocation(onLocation);
      geofencing.startTrackingResponsive();
    })
    .catch(logError);
}
