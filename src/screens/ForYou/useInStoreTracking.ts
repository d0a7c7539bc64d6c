import { useCallback, useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { appState } from '@/platform/appState/appState';
import { geofencing } from '@/platform/vendors/geofencing/geofencing';
import { useAppStore } from '@/state/hooks';
import { canTrack, mayTrack, startTracking } from '@/state/inStore/geofenceTracking';
import { getGeofence } from '@/state/selectors/inStore';

async function trackWhileActive(isActive: boolean): Promise<void> {
  if (!isActive) return geofencing.stopTracking();
  // The app may have left the front again while the SDK was answering.
  if ((await mayTrack()) && appState.current() === 'active') geofencing.startTrackingResponsive();
}

/** Follows the shopper while the app is in front. Gives the check of which store they are in. */
export function useInStoreTracking() {
  const { dispatch, getState } = useAppStore();

  const getInStoreGeofence = useCallback(
    (onlyWhenChanged: boolean) => {
      void startTracking(dispatch, onlyWhenChanged, getGeofence(getState()));
    },
    [dispatch, getState],
  );

  useEffect(() => {
    if (!canTrack()) return;
    let previous = appState.current();
    return appState.onChange((next) => {
      if (next === previous) return;
      if (previous === 'background' && next === 'active') getInStoreGeofence(false);
      trackWhileActive(next === 'active').catch(logError);
      previous = next;
    });
  }, [getInStoreGeofence]);

  return getInStoreGeofence;
}
