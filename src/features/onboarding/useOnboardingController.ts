/*
 * Links the onboarding pages to the store: tracking gets its dispatch, and a report reads the
 * customer id at the moment it is sent.
 */
import { generalScreenViewEvent } from '@/analytics/events/screenViews';
import { useAppStore } from '@/state/hooks';
import { startTracking } from '@/state/inStore/geofenceTracking';
import { getPermissions } from '@/state/inStore/getPermissions';
import { getCustomerId } from '@/state/selectors/account';

type OptIn = 'welcomeoptin' | 'notificationsoptin' | 'locationoptin';

/** What both brands' pages need: the location request and the report of an opt-in page. Neither rejects. */
export function useOnboardingController(currentScreenRoutePath: string) {
  const store = useAppStore();
  const pathOf = (page: OptIn) => `${currentScreenRoutePath}/${page}`;

  return {
    async requestLocationPermission(): Promise<void> {
      // Tracking has to wait for the permissions, but the page does not wait for tracking.
      await getPermissions();
      void startTracking(store.dispatch, false);
    },

    reportOptIn(page: OptIn, previous?: OptIn): void {
      const customerId = getCustomerId(store.getState());
      // From "/home", the location page reports "/home/locationoptin". Without a previous page
      // that path is empty.
      void generalScreenViewEvent(page, 'optin', pathOf(page), previous ? pathOf(previous) : '', customerId);
    },
  };
}
